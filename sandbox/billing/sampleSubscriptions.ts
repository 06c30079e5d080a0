import { type AccountName, accountNamed } from '../world/accounts';
import type { Subscription } from '../world/fleet/circumstances';

export const MONTHS_OF = {
  monthly: 1,
  quaterly: 3,
  half_yearly: 6,
  yearly: 12,
  two_yearly: 24,
  three_yearly: 36,
};

export interface Plan {
  /** Rupees a period, before tax. */
  subscription_rate: number;
  subscription_frequency: keyof typeof MONTHS_OF;
  is_vendor_plan?: true;
  is_custom_plan?: true;
}

export interface Sample extends Subscription {
  plan?: Plan;
  isCancelled?: true;
}

const plan = (subscription_rate: number, subscription_frequency: Plan['subscription_frequency']): Plan => ({
  subscription_rate,
  subscription_frequency,
});

export const USUAL_PLAN = plan(4200, 'yearly');
const VENDOR_PLAN: Plan = { ...USUAL_PLAN, is_vendor_plan: true };
const CUSTOM_PLAN: Plan = { ...plan(3600, 'yearly'), is_custom_plan: true };

const DUE_AND_OVERDUE: Record<number, Sample> = {
  0: { status: 'due', daysLeft: 5 },
  2: { status: 'overdue', daysLeft: -2 },
};

/** By a vehicle's place in its owner's fleet. All others have what their circumstances give them, on the usual plan. */
const OF_VEHICLES: Partial<Record<AccountName, Record<number, Sample>>> = {
  sahyadri: {
    2: { status: 'active', daysLeft: 50, plan: plan(2300, 'half_yearly') },
    4: { status: 'active', daysLeft: 60, plan: VENDOR_PLAN },
    40: { status: 'due', daysLeft: 11, plan: plan(1150, 'quaterly') },
    52: { status: 'due', daysLeft: 9, isCancelled: true },
    55: { status: 'overdue', daysLeft: -9 },
    57: { status: 'inactive', daysLeft: -51 },
  },
  deccanNorth: { 3: { status: 'due', daysLeft: 12 } },
  konkan: {
    0: { status: 'due', daysLeft: 4, plan: plan(999, 'yearly') },
    1: { status: 'overdue', daysLeft: -3, plan: plan(349.9, 'monthly') },
    2: { status: 'due', daysLeft: 8, plan: plan(2100, 'half_yearly') },
    3: { status: 'active', daysLeft: 120, plan: CUSTOM_PLAN },
    4: { status: 'active', daysLeft: 200, plan: VENDOR_PLAN },
    6: { status: 'inactive', daysLeft: -30 },
    7: { status: 'suspended', daysLeft: -120 },
  },
  godavari: DUE_AND_OVERDUE,
  malwa: DUE_AND_OVERDUE,
  // Together these are more than may be paid online.
  vidarbha: {
    ...Array.from(
      { length: 48 },
      (_, place): Sample => ({
        status: 'due',
        daysLeft: 3 + (place % 10),
        plan: plan(11_400, 'three_yearly'),
      }),
    ),
    1: { status: 'due', daysLeft: 7, plan: CUSTOM_PLAN },
  },
  urja: {
    ...DUE_AND_OVERDUE,
    3: { status: 'inactive', daysLeft: -40 },
    4: { status: 'suspended', daysLeft: -130 },
  },
};

const byOwnerId = new Map(
  (Object.keys(OF_VEHICLES) as AccountName[]).map((name) => [accountNamed(name).id, OF_VEHICLES[name]]),
);

export const sampleAt = (ownerId: string, place: number) => byOwnerId.get(ownerId)?.[place];

/** Subscriptions of devices that are in no vehicle. */
export const WITHOUT_TARGET: [AccountName, Sample][] = [
  ['sahyadri', { status: 'orphan', daysLeft: -15 }],
  ['sahyadri', { status: 'ready', daysLeft: 364 }],
  ['sahyadri', { status: 'suspended', daysLeft: -160 }],
];
