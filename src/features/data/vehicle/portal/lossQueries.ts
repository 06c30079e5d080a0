/*
 * Describes the fuel loss queries as templates and completes them with the values of one request.
 * The idling and theft totals have their second condition, the period, replaced by
 * `queryMutationForIdling` and `queryMutationForTheft`. The bad health queries have no conditions
 * until `queryMutationForBadHealth` adds them, while the idling and theft detail queries are
 * complete as they stand. The fillers return new objects, so the templates, shared by all
 * requests, stay unchanged.
 */
import type { ConditionGroup, QueryTemplate } from '@/features/services/dashboardQuery/types';

export type LossParameters = {
  startTime: number;
  endTime: number;
  vehicleId: string;
  accountId: string | null;
  /**
   * Zero, empty or missing means no lower bound in the bad health queries.
   */
  minThresholdForFuelInLtr?: unknown;
  /**
   * Twice the highway mileage, so 30 for a highway mileage of 15; null leaves both mileage
   * conditions out.
   */
  doubleHighwayMileage: number | null;
};

/** The executor leaves placeholders inside bounds and lists alone; the fillers below set those entries. */
export interface LossQuery extends QueryTemplate {
  filter: readonly ConditionGroup[];
}

const WITH_ACCESS = { 'vehicle.accounts_with_access': '<accountId>' };
const FIRST_PAGE = { pnum: 1, limit: 10, pagination: true };

/** Plain values by column, each under its output name. */
const values = (names: Record<string, string>) =>
  Object.fromEntries(Object.entries(names).map(([column, as]) => [column, { value: true, as }]));

const TIME_AND_VEHICLE = {
  timestamp: { value: true, as: 'timestamp', time_format: 'epoch' },
  ...values({ 'vehicle.id': 'vehicle_id' }),
};

/**
 * The period must stay second in `filter`: `withPeriod` finds it by its position, not by its
 * column.
 */
export const VEHICLE_FUEL_LOSS_IDLING_QUERY: LossQuery = {
  filter: [
    { 'alert_idling.account_id': '<accountId>' },
    { 'alert_idling.timestamp': { gte: '<startTime>', lte: '<endTime>' } },
    { 'alert_idling.vehicle_id': '<vehicleId>' },
    { 'alert_idling.engine': 'ON' },
    WITH_ACCESS,
  ],
  select: {
    'alert_idling.idletime': { sum: true, as: 'idle_time' },
    'alert_idling.fuel_consumed': { sum: true, as: 'fuel_consumed' },
  },
  group_by: ['alert_idling.vehicle_id'],
};

/**
 * A second name for the same object, not a copy.
 */
export const VEHICLE_FUEL_LOSS_QUERIES = VEHICLE_FUEL_LOSS_IDLING_QUERY;

export const VEHICLE_FUEL_LOSS_THEFT_QUERY: LossQuery = {
  filter: [
    { 'alert_fuel_theft.account_id': '<accountId>' },
    { 'alert_fuel_theft.timestamp': { gt: '<startTime>', lt: '<endTime>' } },
    { 'alert_fuel_theft.vehicle_id': '<vehicleId>' },
    WITH_ACCESS,
  ],
  select: {
    'alert_fuel_theft.amount': { sum: true, as: 'amount' },
    'alert_fuel_theft.id': { count: true, as: 'count' },
  },
  group_by: ['alert_fuel_theft.vehicle_id'],
};

/**
 * Sent without `queryMutationForBadHealth`, it would have no condition for vehicle or period.
 */
export const VEHICLE_BAD_HEALTH_TOTAL_LOSS_DETAILS_QUERY: QueryTemplate = {
  report: 'default',
  select: { 'loss_calcs_alert.excess_fuel_consumed': { sum: true, as: 'excess_fuel_consumed' } },
};

export const VEHICLE_BAD_HEALTH_LOSS_DETAILS_QUERY: QueryTemplate = {
  report: 'default',
  select: values({
    'loss_calcs_alert.id': 'id',
    'loss_calcs_alert.start_time': 'start_time',
    'loss_calcs_alert.end_time': 'endTime',
    'loss_calcs_alert.distance': 'distance',
    'loss_calcs_alert.excess_fuel_consumed': 'excess_fuel_consumed',
    'loss_calcs_alert.expected_mileage': 'expectedMileage',
    'loss_calcs_alert.observed_mileage': 'observedMileage',
  }),
  order_by: { start_time: -1 },
  ...FIRST_PAGE,
};

const eventsOf = (table: string, type: string) => ({
  category: 'timeseries',
  report: 'default',
  filter: [
    { [`${table}.vehicle_id`]: '<vehicleId>' },
    { timestamp: '<timeRange>' },
    { 'alert_log.type': [type] },
    WITH_ACCESS,
  ],
  ...FIRST_PAGE,
});

export const VEHICLE_IDLING_LOSS_DETAILS_QUERY: QueryTemplate = {
  ...eventsOf('alert_idling', 'idling'),
  select: {
    ...values({
      'alert_idling.id': 'id',
      'alert_idling.idletime': 'duration',
      'alert_idling.address': 'address',
      'alert_idling.fuel_consumed': 'fuel_consumed',
      'alert_idling.location': 'location',
    }),
    ...TIME_AND_VEHICLE,
  },
  order_by: { 'alert_idling.idletime': -1 },
};

export const VEHICLE_THEFT_LOSS_DETAILS_QUERY: QueryTemplate = {
  ...eventsOf('alert_fuel_theft', 'theft'),
  select: {
    ...TIME_AND_VEHICLE,
    ...values({
      'alert_fuel_theft.address': 'address',
      'alert_fuel_theft.id': 'id',
      'alert_fuel_theft.location': 'alert_location',
      'alert_fuel_theft.amount': 'theft',
    }),
  },
  order_by: { 'alert_fuel_theft.amount': -1 },
};

/**
 * Replaces the entry at index 1 and keeps the others in place. A query with fewer than two
 * conditions comes back without the period.
 */
const withPeriod = (query: LossQuery, period: ConditionGroup): LossQuery => ({
  ...query,
  filter: query.filter.map((group, index) => (index === 1 ? period : group)),
});

/**
 * `inclusive` decides the edges: with a period from 100 to 200, an event at exactly 100 counts
 * when it is true and not otherwise.
 */
export const queryMutationForIdling = (
  query: LossQuery,
  { startTime, endTime }: LossParameters,
  inclusive = false,
) =>
  withPeriod(query, {
    'alert_idling.timestamp': inclusive ? { gte: startTime, lte: endTime } : { gt: startTime, lt: endTime },
  });

/**
 * The edges stay outside here: an event exactly at `startTime` or `endTime` isn't counted.
 */
export const queryMutationForTheft = (query: LossQuery, { startTime, endTime }: LossParameters) =>
  withPeriod(query, { 'alert_fuel_theft.timestamp': { gt: startTime, lt: endTime } });

/** Sets all conditions. A mileage beyond twice the highway's is a measuring fault, not a period to count. */
export function queryMutationForBadHealth(query: QueryTemplate, parameters: LossParameters): LossQuery {
  const {
    vehicleId,
    startTime,
    endTime,
    minThresholdForFuelInLtr: least,
    doubleHighwayMileage: most,
  } = parameters;
  // Unused conditions become empty groups. With a threshold of 5 and a limit of 30, a row needs at
  // least 5 litres of excess fuel and both mileages at 30 or below; with neither, vehicle and
  // period alone decide.
  return {
    ...query,
    filter: [
      { 'loss_calcs_alert.vehicle_id': [vehicleId] },
      { 'loss_calcs_alert.start_time': { gte: startTime, lte: endTime } },
      least ? { 'loss_calcs_alert.excess_fuel_consumed': { gte: Number(least) } } : {},
      most ? { 'loss_calcs_alert.expected_mileage': { lte: most } } : {},
      most ? { 'loss_calcs_alert.observed_mileage': { lte: most } } : {},
    ],
  };
}
