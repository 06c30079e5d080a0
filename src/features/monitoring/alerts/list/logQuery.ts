/*
 * Holds the fixed query for the alert log: newest first, one page of rows at a time. Its select
 * and its filter values are placeholders in angle brackets, so the query itself never changes with
 * the user's choices.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

/**
 * `findMissingPage` measures by this too: with one page loaded, fewer than 20 rows mean the log
 * has ended, and fewer than 10 listed ones among a full page ask for the next.
 */
export const PAGE_SIZE = 20;

/** Each column with the filter that restricts it. One without a value goes out as an empty entry. */
const FILTERS = {
  timestamp: 'timeRange',
  'vehicle.accounts_with_access': 'currentAccountId',
  'alert_log.type': 'selected_alert_types',
  'vehicle.id': 'vehicleIds',
  'alert_overspeed.max_speed': 'overspeed_speed',
  'alert_freerun.max_speed': 'freerun_speed',
  'alert_hard_brake.high_speed': 'hard_brake_speed',
  'alert_hard_brake.stsp': 'hard_brake_start_speed',
  'alert_hard_brake.ensp': 'hard_brake_end_speed',
  'alert_hard_brake.dur': 'hard_brake_duration',
  'alert_harsh_acceleration.high_speed': 'harsh_acceleration_speed',
  'alert_harsh_acceleration.stsp': 'harsh_acceleration_start_speed',
  'alert_harsh_acceleration.ensp': 'harsh_acceleration_end_speed',
  'alert_harsh_acceleration.duration': 'harsh_acceleration_duration',
  'alert_freerun.distance': 'freerun_distance',
  'alert_overspeed.distance_covered': 'overspeed_distance',
  'alert_stoppage.duration': 'stoppage_duration',
  'alert_stoppage.stoppage_going_on': 'stoppage_going_on',
  'alert_freerun.duration': 'freerun_duration',
  'alert_overspeed.duration': 'overspeed_duration',
  'alert_unscheduled_driving.duration': 'unscheduled_driving_duration',
  'alert_slow_running.duration': 'slow_running_duration',
  'alert_continuous_driving.duration': 'continuous_driving_duration',
  'alert_idling.idletime': 'idling_duration',
  'alert_idling.fuel_consumed': 'fuel',
};

/**
 * Each pair of `FILTERS` becomes an object of its own, such as { 'vehicle.id': '<vehicleIds>' }.
 */
export const logQuery: QueryTemplate = {
  category: 'timeseries',
  report: 'default',
  filter: Object.entries(FILTERS).map(([column, filter]) => ({ [column]: `<${filter}>` })),
  select: '<selectionQuery>',
  group_by: [],
  order_by: { timestamp: -1 },
  limit: PAGE_SIZE,
};
