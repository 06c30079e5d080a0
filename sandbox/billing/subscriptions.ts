import { type Account, accountNamed, accountsWithAccess } from '../world/accounts';
import type { Clock } from '../world/clock';
import { trackerOf } from '../world/devices';
import { DAY } from '../world/fleet/calendar';
import type { Subscription } from '../world/fleet/circumstances';
import type { Vehicle } from '../world/fleet/vehicles';
import type { RegionId } from '../world/regions';
import {
  MONTHS_OF,
  type Plan,
  type Sample,
  sampleAt,
  USUAL_PLAN,
  WITHOUT_TARGET,
} from './sampleSubscriptions';

/** The subscription of one device. It is also its vehicle's `subscription`, so whatever tells of the vehicle agrees. */
export interface SubscriptionItem extends Subscription {
  id: string;
  /** The last day that is paid, counted since 1970. */
  lastDay: number;
  /** Follows from it, and so runs down with the clock. */
  readonly daysLeft: number;
  owner: Account;
  vehicle?: Vehicle;
  imei: string;
  plan: Plan;
  /** Length of the paid period. */
  days: number;
  /** A due subscription that is to end with its period. */
  isCancelled: boolean;
  /** Numbers of its last documents; an estimate counts until it has been paid. */
  estimateNumber?: string;
  invoiceNumber?: string;
}

/** Days as "YYYY-MM-DD". */
export interface Period {
  start: string;
  end: string;
}

export const isRenewable = ({ status }: Subscription) => status === 'due' || status === 'overdue';

/** The changeable subscriptions of a region. */
export class Subscriptions {
  readonly items: SubscriptionItem[] = [];
  /** Ids of the accounts whose renewal has been paid and is still being processed. */
  readonly paymentsUnderWay = new Set<string>();

  constructor(
    region: RegionId,
    vehicles: readonly Vehicle[],
    private readonly clock: Clock,
  ) {
    const places = new Map<string, number>();
    for (const vehicle of vehicles) {
      const place = places.get(vehicle.owner.id) ?? 0;
      places.set(vehicle.owner.id, place + 1);
      const sample = sampleAt(vehicle.owner.id, place) ?? vehicle.subscription;
      vehicle.subscription = this.add(vehicle.owner, sample, vehicle);
    }
    for (const [name, sample] of WITHOUT_TARGET) {
      if (accountNamed(name).region === region) this.add(accountNamed(name), sample);
    }
  }

  private add(owner: Account, sample: Sample, vehicle?: Vehicle): SubscriptionItem {
    const { status, daysLeft, plan = USUAL_PLAN, isCancelled = false } = sample;
    const serial = String(this.items.length + 1).padStart(5, '0');
    const today = () => this.today;
    const item = {
      id: `sub-${vehicle?.id ?? serial}`,
      owner,
      vehicle,
      imei: vehicle ? trackerOf(vehicle).imei : `8699000000${serial}`,
      status,
      lastDay: this.today + daysLeft,
      get daysLeft() {
        return this.lastDay - today();
      },
      days: Math.round((MONTHS_OF[plan.subscription_frequency] * 365) / 12),
      plan,
      isCancelled,
      estimateNumber: isRenewable(sample) ? `EST-${serial}` : undefined,
      invoiceNumber: status === 'ready' ? undefined : `INV-${serial}`,
    };
    this.items.push(item);
    return item;
  }

  private get today(): number {
    return Math.floor(this.clock.now() / DAY);
  }

  byId(id: string): SubscriptionItem | undefined {
    return this.items.find((item) => item.id === id);
  }

  /** Those of an account and of the accounts below it. */
  below(accountId: string): SubscriptionItem[] {
    return this.items.filter(({ owner }) => accountsWithAccess(owner).includes(accountId));
  }

  periodOf({ lastDay, days }: SubscriptionItem): Period {
    const textOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);
    return { start: textOf(lastDay - days + 1), end: textOf(lastDay) };
  }

  /** A due subscription runs on to the end of its period; an overdue one goes to safe custody at once. */
  cancel(item: SubscriptionItem): void {
    if (item.status === 'due') item.isCancelled = true;
    if (item.status === 'overdue') item.status = 'inactive';
  }

  /** Makes it active for a period that has been paid. */
  renew(item: SubscriptionItem, { start, end }: Period, invoiceNumber: string): void {
    const dayOf = (text: string) => Math.floor(Date.parse(text) / DAY);
    item.status = 'active';
    item.lastDay = dayOf(end);
    item.days = dayOf(end) - dayOf(start) + 1;
    item.isCancelled = false;
    item.estimateNumber = undefined;
    item.invoiceNumber = invoiceNumber;
  }
}
