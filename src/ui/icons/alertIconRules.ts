import type { AppTheme } from '@/ui/theme/appTheme';
import type { GlyphName } from './AppIcon';
import { type AlertRecord, alertTypeKey, algorithmColor, faultCodeColor, geofenceGlyph } from './alertRecord';
import type { AlgoIconName } from './algoIcons';

export type IconSize = 'large' | 'small';
type Sizes = Record<IconSize, number>;
type Look = [glyph: GlyphName, color: 'error' | 'primary', sizes?: Sizes];

const USUAL_SIZES: Sizes = { large: 35, small: 30 };

/** By alert type. The back end writes some types in two ways. */
const LOOKS: Readonly<Partial<Record<string, Look>>> = {
  device_disconnected: ['device_disconnected', 'error'],
  dev_disconn: ['device_disconnected', 'error'],
  device_connected: ['device_connected', 'primary'],
  device_reconnected: ['device_connected', 'primary'],
  dtc: ['check_engine', 'primary', { large: 30, small: 20 }],
  idling_start: ['idling', 'error'],
  idling: ['idling', 'error'],
  unauthorized_stoppage_start: ['unauthorised_stoppage', 'primary'],
  panick: ['panic', 'error'],
  fuel_bhara: ['fuel_filling', 'primary', { large: 30, small: 22 }],
  fuel_chori: ['alt-fuel-theft', 'error', { large: 30, small: 28 }],
  fuel_low_level: ['low_fuel_level', 'error'],
  unauthorised_fuel_filling: ['unauthorised_filling', 'primary'],
  speeding: ['alt-overspeed-3', 'error', { large: 30, small: 26 }],
  over_speed: ['alt-overspeed-3', 'error', { large: 30, small: 26 }],
  'over speed': ['alt-overspeed-3', 'error', { large: 30, small: 26 }],
  freerun: ['freerunning', 'error'],
  def_low_level: ['def_low_level', 'primary'],
  def_bhara: ['def_filling', 'primary'],
  def_chori: ['def_filling', 'error'],
  harsh_acceleration: ['harsh_acceleration', 'error'],
  engine_over_running: ['check_engine', 'error', { large: 30, small: 20 }],
  regen_inhibit_switch: ['diesel_particulate_filter', 'primary', { large: 30, small: 25 }],
  overacc: ['harsh_acceleration', 'error'],
  over_acc: ['harsh_acceleration', 'error'],
  'over acc': ['harsh_acceleration', 'error'],
  unscheduled_driving: ['unschedules_driving_outlined', 'error'],
  'unscheduled driving': ['unschedules_driving_outlined', 'error'],
  health_change: ['check-engine-light', 'primary', { large: 30, small: 25 }],
  trip_not_started: ['trip_not_started', 'error'],
  vehicle_maybe_late_for_trip: ['trip_not_started', 'error'],
  hard_brake: ['hard_brake', 'error', { large: 22, small: 18 }],
  'hard brake': ['hard_brake', 'error', { large: 22, small: 18 }],
  stoppage: ['stoppage', 'error', { large: 40, small: 32 }],
  slow_running: ['multimodes_Time', 'error'],
  'slow running': ['multimodes_Time', 'error'],
  continuous_driving: ['driver-icon', 'error'],
  'continuous driving': ['driver-icon', 'error'],
  diesel_particulate_filter: ['diesel_particulate_filter', 'primary', { large: 30, small: 25 }],
  'diesel particulate filter': ['diesel_particulate_filter', 'primary'],
  venting: ['venting', 'primary'],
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
  breath_test: ['breath_test', 'error'],
};

const FUEL_TRIM_IMAGES: Readonly<Partial<Record<string, AlgoIconName>>> = {
  'engine running lean': 'minor_lean',
  'engine running critically lean': 'major_lean',
  'engine running rich': 'minor_rich',
  'engine running critically rich': 'major_rich',
};

const FUEL_TRIM = 'fuel_trim_analysis';

/** An alert without any type shows as idling. */
const typeOf = (alert: AlertRecord | null | undefined) => alertTypeKey(alert) ?? 'idling';

/** The alert's glyph or, for an engine that burns lean or rich, the name of its image. */
export function getIconName(alert?: AlertRecord | null): GlyphName | AlgoIconName | undefined {
  const type = typeOf(alert);
  if (alert && type === 'geofence') return geofenceGlyph(alert);
  if (alert && type === 'algo_output') return algorithmIcon(alert);
  return LOOKS[type]?.[0];
}

function algorithmIcon({ alerts_meta }: AlertRecord): GlyphName | AlgoIconName {
  const { name, alert_msg: message } = alerts_meta?.[0] ?? {};
  if (name === FUEL_TRIM) return FUEL_TRIM_IMAGES[message?.toLowerCase() ?? ''] ?? 'check-engine-light';
  if (message?.includes('Boost pressure')) return 'air-intake';
  if (name === 'bat') return 'alt-voltage';
  if (name === 'ect') return 'alt-algo-output';
  return 'check-engine-light';
}

/** In px. Any size but "small" is large. */
export function getIconSize(alert?: AlertRecord | null, size: string = 'large'): number {
  const type = typeOf(alert);
  const sizes = type === 'algo_output' ? algorithmSizes(alert) : LOOKS[type]?.[2];
  return (sizes ?? USUAL_SIZES)[size === 'small' ? 'small' : 'large'];
}

function algorithmSizes(alert: AlertRecord | null | undefined): Sizes {
  const first = alert?.alerts_meta?.[0];
  const isWide = first?.name === FUEL_TRIM || first?.alert_msg?.includes('Boost pressure');
  return isWide ? USUAL_SIZES : { large: 30, small: 25 };
}

/** Always a colour that can be tinted. */
export function getIconColor(alert: AlertRecord | null | undefined, theme: AppTheme): string {
  const type = typeOf(alert);
  if (alert && type === 'dtc') return faultCodeColor(alert, theme);
  if (alert && type === 'algo_output') return algorithmColor(alert, theme);
  return theme.colors[LOOKS[type]?.[1] ?? 'primary'];
}

/** Whether any output, not only the first, is about the fuel mixture: such alerts show an image. */
export function isFuelTrimAlert(alert?: AlertRecord | null): boolean {
  const isAlgorithm = [alert?.alert_type, alert?.type].some(
    (type) => typeof type === 'string' && type.toLowerCase() === 'algo_output',
  );
  return isAlgorithm && (alert?.alerts_meta?.some((output) => output?.name === FUEL_TRIM) ?? false);
}
