/*
 * Builds the widget configuration that asks for a single row of alert counts, one column for each
 * alert type. The chosen types become the select map, which pairs a column to count with the alias
 * the count comes back under. Time range, account and vehicles stay placeholders in angle
 * brackets, named after the filters that fill them.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { SHARED_FILTERS } from './sharedFilters';
import { COUNTS_WIDGET } from './widgetIds';

/** In the order of their chips. */
const ORDINARY_TYPES = [
  'idling',
  'overspeed',
  'stoppage',
  'freerun',
  'unscheduled_driving',
  'engine_over_running',
  'harsh_acceleration',
  'slow_running',
  'regen_inhibit_switch',
  'overacc',
  'continuous_driving',
  'hard_brake',
  'geofence',
];

/** Counted only where a preset names them. */
const CAMERA_TYPES = [
  'unverified_driver',
  'lane_departure_warning',
  'tailgating',
  'drowsiness',
  'mobile_phone',
  'no_driver_detected',
  'distracted_driving',
  'emergency_recording',
  'seatbelt_violation',
  'sd_card_tampered',
  'pcw',
  'fcw',
  'lens_covered',
];

/**
 * Exceptions to the naming pattern in `countedColumn`, which looks here first.
 */
const ODD_COLUMNS: Readonly<Partial<Record<string, string>>> = {
  geofence: 'alert_geofence.fence_id',
  emergency_recording: 'alert_emergency_recording.id',
};

/**
 * "idling" gives "alert_idling.id" and "fcw" gives "alert_log_fcw.id".
 */
const countedColumn = (type: string) =>
  ODD_COLUMNS[type] ?? `${CAMERA_TYPES.includes(type) ? 'alert_log' : 'alert'}_${type}.id`;

/**
 * An empty preset counts as none: the ordinary types are counted, and only then is `user_show`
 * filtered on.
 */
export function getQuery(presetTypes: readonly string[] = []): QueryTemplate {
  const hasPreset = presetTypes.length > 0;
  // Filtering the fixed lists, not the preset, keeps the order of the chips and drops repeated or
  // unknown names.
  const types = hasPreset
    ? [...ORDINARY_TYPES, ...CAMERA_TYPES].filter((type) => presetTypes.includes(type))
    : ORDINARY_TYPES;
  return {
    category: 'timeseries',
    report: 'default',
    filter: [
      { timestamp: '<timeRange>' },
      { 'vehicle.accounts_with_access': '<currentAccountId>' },
      { 'vehicle.id': '<vehicleIds>' },
      ...(hasPreset ? [] : [{ user_show: '<user_show>' }]),
    ],
    select: Object.fromEntries(types.map((type) => [countedColumn(type), { count: true, as: type }])),
    limit: 1,
  };
}

export const getCountConfig = (presetTypes?: readonly string[]): WidgetConfig => ({
  widgetId: COUNTS_WIDGET,
  query: getQuery(presetTypes),
  chartType: 'custom',
  globalFilters: [],
  localFilters: SHARED_FILTERS,
  // The alerts have a period of their own.
  current: true,
  raw: true,
});
