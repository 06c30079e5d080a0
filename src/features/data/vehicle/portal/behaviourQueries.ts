/*
 * Builds the dashboard queries that sum up one vehicle's alerts over a span of time. For each
 * alert type, FIGURES says which fields are aggregated and how; behaviourQuery turns that into a
 * query on the type's own table. countQueryCreator takes another way, through the time series
 * report, and gives just a count.
 */
import type { DashboardQuery } from '@/features/services/dashboardQuery/types';

export const BEHAVIOUR_ALERTS = [
  'stoppage',
  'idling',
  'overspeed',
  'freerun',
  'unscheduled_driving',
  'harsh_acceleration',
  'slow_running',
  'continuous_driving',
  'hard_brake',
  'geofence',
];
export const FUEL_ALERTS = ['fuel_theft', 'fuel_filling'];
export const ADBLUE_ALERTS = ['def_theft', 'def_filling', 'def_low_level'];

/** The output is named after the alert type and the suffix. */
type Figure = readonly [field: string, aggregate: 'count' | 'sum' | 'max', suffix: string];

/**
 * Counting ids counts the alerts, as "stoppage_count" for stoppage.
 */
const COUNT: Figure = ['id', 'count', 'count'];
const COUNT_AND_DURATION: Figure[] = [COUNT, ['duration', 'sum', 'duration']];
const COUNT_AND_AMOUNT: Figure[] = [COUNT, ['amount', 'sum', 'amount']];

/**
 * Holds the types that differ from a count and a summed duration. Idling is here because its
 * duration comes from the field idletime.
 */
const FIGURES: Readonly<Record<string, readonly Figure[]>> = {
  idling: [COUNT, ['fuel_consumed', 'sum', 'fuel_consumed'], ['idletime', 'sum', 'duration']],
  geofence: [['motion', 'count', 'motion_count']],
  overspeed: [COUNT, ['max_speed', 'max', 'max_speed']],
  harsh_acceleration: [COUNT],
  hard_brake: [COUNT],
  ...Object.fromEntries([...FUEL_ALERTS, ...ADBLUE_ALERTS].map((type) => [type, COUNT_AND_AMOUNT])),
};

interface Span {
  start: number;
  end: number;
}

function behaviourQuery(type: string, { start, end }: Span, vehicleId: string): DashboardQuery {
  const table = `alert_${type}`;
  // For overspeed this gives alert_overspeed.id counted as "overspeed_count" and
  // alert_overspeed.max_speed as "overspeed_max_speed". The pairs become object keys below, so a
  // type can't list the same field twice.
  const figures = (FIGURES[type] ?? COUNT_AND_DURATION).map(([field, aggregate, suffix]) => [
    `${table}.${field}`,
    { [aggregate]: true, as: `${type}_${suffix}` },
  ]);
  // Both bounds are exclusive: an alert exactly at start or end isn't counted.
  return {
    filter: [{ [`${table}.timestamp`]: { gt: start, lt: end } }, { [`${table}.vehicle_id`]: vehicleId }],
    select: { [`${table}.vehicle_id`]: true, ...Object.fromEntries(figures) },
    group_by: [`${table}.vehicle_id`],
  };
}

export const createRequiredBodyForBehaviourData = (
  types: readonly string[],
  span: Span,
  vehicleId: string,
) => ({
  queries: types.map((type) => behaviourQuery(type, span, vehicleId)),
});

/**
 * The output is plainly "count" whatever the type, so the caller must remember which type it asked
 * for.
 */
export const countQueryCreator = (type: string, { start, end }: Span, vehicleId: string): DashboardQuery => ({
  category: 'timeseries',
  report: 'default',
  filter: [{ timestamp: { gt: start, lt: end } }, { 'vehicle.id': vehicleId }],
  select: {
    'vehicle.id': { value: true, as: 'vehicle_id' },
    [`alert_${type}.vehicle_id`]: { count: true, as: 'count' },
  },
  group_by: ['vehicle.id'],
});
