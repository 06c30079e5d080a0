/*
 * Defines the queries for utilization: the list in the tab, its export and the daily rows of one
 * vehicle. All spread the same TOTALS and add their own grouping, and each names the trip duration
 * and the tag for its own reader. Mileage is taken as a value while distance, fuel and hours are
 * summed, so it does not add up like the others.
 */
import type { DashboardQuery, QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { Period } from '../types';

/** One selection for the tab, its sheet and the days behind a card, so that they tell the same figures. */
const TOTALS = {
  'trip.mileage': { value: true, as: 'mileage' },
  'trip.distance': { sum: true, div: 1000, as: 'distance' },
  'trip.fuel': { sum: true, as: 'fuel_consumed' },
  'trip.calibrated_kwh_consumed': { sum: true, as: 'calibrated_kwh_consumed' },
  'trip.calibrated_charge_consumed': { sum: true, as: 'calibrated_charge_consumed' },
  'trip.engine_hours': { sum: true, as: 'engine_hours' },
  'alert_idling.idletime': { sum: true, as: 'idle_time' },
  'alert_idling.fuel_consumed': { sum: true, as: 'fuel_consumed_on_idle' },
  'vehicle.id': { value: true, as: 'vehicle_id' },
};

/**
 * Gives one row per vehicle. The tag's name is a parameter because the list reads it as plate and
 * the export as vehicle_tag.
 */
const byVehicle = (tagAs: string) => ({
  group_by: ['vehicle.id'],
  select: {
    ...TOTALS,
    'trip.duration': { sum: true, as: 'running_time' },
    'vehicle.tag': { value: true, as: tagAs },
    'vehicle.spec_id': { value: true, as: 'spec_id' },
  },
  timeseries: true,
});

/**
 * A template with placeholders and a limit of 20 rows, unlike the export below, which gets real
 * values and sets no limit.
 */
export const UTILIZATION_QUERY: QueryTemplate = {
  filter: [
    { timestamp: '<timeRange>' },
    { 'vehicle.accounts_with_access': '<currentAccountId>' },
    { 'vehicle.id': '<vehicleIds>' },
  ],
  ...byVehicle('plate'),
  limit: 20,
};

/**
 * Without vehicle ids, or with an empty list, the last filter is an empty object and the account
 * alone narrows the rows. The single account id is wrapped in an array here.
 */
export const getUtilizationQueryForExport = ({
  startTime,
  endTime,
  currentAccountId,
  vehicleIds,
}: Period & { currentAccountId: string; vehicleIds?: readonly string[] }): DashboardQuery => ({
  filter: [
    { timestamp: { gt: startTime, lt: endTime } },
    { 'vehicle.accounts_with_access': [currentAccountId] },
    vehicleIds?.length ? { 'vehicle.id': vehicleIds } : {},
  ],
  ...byVehicle('vehicle_tag'),
});

/** Days without a trip have their row too. */
export const DAILY_DETAILS_QUERY: QueryTemplate = {
  filter: [{ timestamp: '<timeRange>' }, { 'vehicle.id': '<currentVehicleId>' }],
  select: {
    ...TOTALS,
    'trip.duration': { sum: true, as: 'total_moving_time' },
    timestamp: { per_time: 'day', fill_gap: true, as: 'day' },
  },
  group_by: ['day', 'vehicle.id'],
  order_by: { day: 1 },
  timeseries: true,
  limit: 10,
};
