import type { Model } from './data/models';

export interface Subscription {
  status: 'active' | 'due' | 'overdue' | 'inactive' | 'suspended' | 'orphan' | 'ready';
  /** Until the paid period ends; below zero once it has. */
  daysLeft: number;
}

/** What sets a vehicle apart from others of its model. */
export interface Circumstances {
  /** In a running sandbox, the changeable item of the region's subscriptions. */
  subscription: Subscription;
  /** Once it has been disabled, only the subscriptions tell of it. */
  isEnabled: boolean;
  /** Without one of the operator's, its maker's own unit reports for it. */
  hasTracker: boolean;
  hadTrackerSwapped: boolean;
  /** Its tracker runs on its own battery. */
  lacksExternalPower: boolean;
  hasBadFuelSensor: boolean;
  hasCargoSensor: boolean;
  /** Its owner plans its tours as trips. */
  hasPlannedTrips: boolean;
  driverCount: number;
}

/** They go by a vehicle's place in its fleet and not by chance, so that sixty vehicles show them all. */
const ROUND = 60;

const UNPAID: Record<number, Subscription> = {
  10: { status: 'due', daysLeft: 6 },
  13: { status: 'overdue', daysLeft: -3 },
  31: { status: 'inactive', daysLeft: -24 },
  49: { status: 'suspended', daysLeft: -112 },
};

const FREIGHT = ['truck', 'tractor_trailer'];

export const carriesFreight = ({ spec }: Model): boolean => FREIGHT.includes(spec.vehicle_type);

/** Its work at a standstill is told by modes. */
export const hasWorkModes = ({ spec }: Model): boolean => spec.vehicle_type === 'backhoe_loader';

export function circumstancesOf(model: Model, index: number): Circumstances {
  const place = index % ROUND;
  return {
    subscription: UNPAID[place] ?? { status: 'active', daysLeft: 40 + 5 * place },
    isEnabled: true,
    hasTracker: place !== 44,
    hadTrackerSwapped: place % 20 === 0,
    lacksExternalPower: place === 7,
    hasBadFuelSensor: place === 20 && model.spec.fuel.type !== 'ev',
    hasCargoSensor: carriesFreight(model) && place % 5 === 0,
    hasPlannedTrips: carriesFreight(model) && place % 3 !== 1,
    driverCount: place % 6 === 5 ? 0 : 2 - (place % 2),
  };
}
