import type { AlertLog } from '@/core/records/alert';
import type { GlyphName } from '@/ui/icons/AppIcon';
import { alertTypeKey, algorithmColor, faultCodeColor, geofenceGlyph } from '@/ui/icons/alertRecord';
import type { AppTheme, ColorRole } from '@/ui/theme/appTheme';
import { toTypeKey } from './getHeaderTitleKey';

type Look = [
  glyph: GlyphName | ((alert: AlertLog) => GlyphName),
  color: ColorRole | ((alert: AlertLog, theme: AppTheme) => string),
  size?: number,
];

const ALGORITHM_GLYPHS = new Map<unknown, GlyphName>([
  ['bat', 'battery'],
  ['ect', 'car-temperature'],
]);
const algorithmGlyph = ({ alerts_meta }: AlertLog) =>
  ALGORITHM_GLYPHS.get(alerts_meta?.[0]?.name) ?? 'check-engine-light';
const chargeColor = ({ charging_type }: AlertLog) => (charging_type === 'slow' ? '#304FFE' : '#FF794A');

/** By alert type. These are the large icons of the details; lists and maps have a table of their own in `ui/icons`. */
const LOOKS: Readonly<Partial<Record<string, Look>>> = {
  device_disconnected: ['device_disconnected', 'error'],
  dev_disconn: ['device_disconnected', 'error'],
  device_connected: ['device_connected', 'primary'],
  device_reconnected: ['device_connected', 'primary'],
  dtc: ['check_engine', faultCodeColor, 40],
  idling_start: ['idling', 'error'],
  idling: ['idling', 'error'],
  unauthorized_stoppage_start: ['unauthorised_stoppage', 'primary'],
  panick: ['panic', 'error'],
  fuel_bhara: ['fuel_filling', 'primary', 45],
  fuel_chori: ['fuel_theft', 'error', 45],
  fuel_low_level: ['low_fuel_level', 'error'],
  unauthorised_fuel_filling: ['unauthorised_filling', 'primary'],
  speeding: ['alt-overspeed-3', 'error', 40],
  over_speed: ['alt-overspeed-3', 'error'],
  freerun: ['freerunning', 'error'],
  def_low_level: ['def_low_level', 'primary'],
  def_bhara: ['def_filling', 'primary'],
  def_chori: ['def_filling', 'error'],
  harsh_acceleration: ['harsh_acceleration', 'error'],
  over_acc: ['harsh_acceleration', 'error'],
  overacc: ['harsh_acceleration', 'error'],
  engine_over_running: ['check_engine', 'error'],
  regen_inhibit_switch: ['diesel_particulate_filter', 'primary'],
  unscheduled_driving: ['unschedules_driving_outlined', 'error'],
  health_change: ['check-engine-light', 'primary', 45],
  trip_not_started: ['trip_not_started', 'error'],
  vehicle_maybe_late_for_trip: ['trip_not_started', 'error'],
  hard_brake: ['hard_brake', 'error', 40],
  stoppage: ['stoppage', 'error', 40],
  slow_running: ['multimodes_Time', 'error'],
  continuous_driving: ['driver-icon', 'error'],
  geofence: [geofenceGlyph, 'primary'],
  fuel_sensor_open: ['level-sensor-malfunction', 'malfunction', 60],
  algo_output: [algorithmGlyph, algorithmColor, 45],
  ev_charged: ['soc-charge-alert', chargeColor, 60],
  venting: ['venting', 'venting'],
  device_tamper: ['device-tamper', 'primary'],
  sd_card_tampered: ['device-tamper', 'primary'],
  lens_covered: ['device-tamper', 'primary'],
  lane_departure_warning: ['lane_departure_warning', 'error'],
  seatbelt_violation: ['seatbelt_violation', 'error'],
  tailgating: ['tailgating', 'error'],
  emergency_recording: ['emergency_recording', 'primary'],
  fcw: ['forward-collision', 'error'],
  pcw: ['pcw', 'error'],
  mobile_phone: ['mobile_phone', 'error'],
  drowsiness: ['driver-drowsiness', 'error'],
  driver_not_detected: ['driver-not-detected', 'primary'],
  distracted_driving: ['distracted-driver', 'error'],
  unverified_driver: ['unverified-driver', 'error'],
  no_driver_detected: ['no-driver-detected', 'error'],
  breath_test: ['breath_test', 'primary'],
};

const lookOf = (alert: AlertLog) => LOOKS[toTypeKey(alertTypeKey(alert) ?? '')];

export function getIconName(alert: AlertLog): GlyphName | undefined {
  const glyph = lookOf(alert)?.[0];
  return typeof glyph === 'function' ? glyph(alert) : glyph;
}

export const getIconSize = (alert: AlertLog) => lookOf(alert)?.[2] ?? 50;

export function getIconColor(alert: AlertLog, theme: AppTheme): string {
  const color = lookOf(alert)?.[1] ?? (alertTypeKey(alert) === undefined ? 'error' : 'primary');
  return typeof color === 'function' ? color(alert, theme) : theme.colors[color];
}
