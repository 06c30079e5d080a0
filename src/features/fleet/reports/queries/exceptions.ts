/*
 * Holds the query for one vehicle's recent exceptions, with strings in angle brackets as
 * placeholders for the period, account and vehicle. Each alert type has its own columns in one
 * flat row, so the names given by `as` must stay distinct between types, as in idling_location and
 * over_speed_location. The column named type tells which kind of alert a row holds.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

/**
 * A missing divisor adds no `div` key at all: value('idle_time', 60) carries div 60, value('type')
 * has none. Divisors are set column by column: the durations of idling and freerun have one, those
 * of overspeed and stoppage do not, so a reader must not treat them alike.
 */
const value = (as: string, div?: number) => ({ value: true, as, ...(div && { div }) });
/**
 * Marks a column as geography instead of a plain value, so it takes no divisor.
 */
const place = (as: string) => ({ geography: true, as });

/** The ten newest of one vehicle. */
export const EXCEPTIONS_QUERY: QueryTemplate = {
  category: 'timeseries',
  report: 'default',
  filter: [
    { timestamp: '<timeRange>' },
    { 'vehicle.accounts_with_access': '<currentAccountId>', 'vehicle.account_id': '<currentAccountId>' },
    { 'alert_log.type': ['idling', 'overspeed', 'hard_brake', 'stoppage', 'freerun', 'harsh_acceleration'] },
    { 'vehicle.id': '<currentVehicleId>' },
  ],
  select: {
    timestamp: value('timestamp'),
    'alert_log.type': value('type'),
    'alert_log.address': value('address'),
    'alert_idling.fuel_consumed': value('idling_fuel_consumed'),
    'alert_idling.location': place('idling_location'),
    'alert_idling.idletime': value('idle_time', 60),
    'alert_idling.start_time': value('idle_start_time'),
    'alert_idling.end_time': value('idle_end_time'),
    'alert_overspeed.duration': value('over_speed_duration'),
    'alert_overspeed.location': place('over_speed_location'),
    'alert_overspeed.max_speed': value('over_speed_max'),
    'alert_overspeed.distance_covered': value('overspeed_distance_covered'),
    'alert_hard_brake.id': { value: true },
    'alert_hard_brake.location': place('hard_brake_location'),
    'alert_stoppage.duration': value('stoppage_duration'),
    'alert_stoppage.location': place('stoppage_location'),
    'alert_freerun.duration': value('freerun_duration', 60),
    'alert_freerun.location': place('freerun_location'),
    'alert_freerun.max_speed': value('freerun_max_speed'),
    'alert_freerun.distance': value('freerun_distance', 1000),
    'alert_harsh_acceleration.id': { value: true },
    'alert_harsh_acceleration.location': place('harsh_acceleration_location'),
  },
  group_by: [],
  order_by: { timestamp: -1 },
  limit: 10,
};
