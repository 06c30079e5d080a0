import type { AppTheme } from '@/ui/theme/appTheme';
import type { GlyphName } from './AppIcon';
import { ALERT_LOOKS, type Sizes } from './alertLooks';
import { type AlertRecord, alertTypeKey, algorithmColor, faultCodeColor, geofenceGlyph } from './alertRecord';
import type { AlgoIconName } from './algoIcons';

export type IconSize = 'large' | 'small';
const USUAL_SIZES: Sizes = { large: 35, small: 30 };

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
  return ALERT_LOOKS[type]?.[0];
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
  const sizes = type === 'algo_output' ? algorithmSizes(alert) : ALERT_LOOKS[type]?.[2];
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
  return theme.colors[ALERT_LOOKS[type]?.[1] ?? 'primary'];
}

/** Whether any output, not only the first, is about the fuel mixture: such alerts show an image. */
export function isFuelTrimAlert(alert?: AlertRecord | null): boolean {
  const isAlgorithm = [alert?.alert_type, alert?.type].some(
    (type) => typeof type === 'string' && type.toLowerCase() === 'algo_output',
  );
  return isAlgorithm && (alert?.alerts_meta?.some((output) => output?.name === FUEL_TRIM) ?? false);
}
