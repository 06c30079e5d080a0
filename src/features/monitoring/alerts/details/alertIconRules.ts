/*
 * Chooses the glyph, the size and the colour of an alert's large icon. The getters reduce the
 * record to the same type key and look it up; a look comes from the details' own table first and
 * from the shared one otherwise. A look holds either fixed values or functions of the alert, which
 * the getters call once the entry is found.
 */
import type { AlertLog } from '@/core/records/alert';
import type { GlyphName } from '@/ui/icons/AppIcon';
import { ALERT_LOOKS } from '@/ui/icons/alertLooks';
import { alertTypeKey, algorithmColor, faultCodeColor, geofenceGlyph } from '@/ui/icons/alertRecord';
import type { AppTheme, ColorRole } from '@/ui/theme/appTheme';
import { toTypeKey } from './getHeaderTitleKey';

type Look = [
  glyph: GlyphName | ((alert: AlertLog) => GlyphName),
  color: ColorRole | ((alert: AlertLog, theme: AppTheme) => string),
];

const ALGORITHM_GLYPHS = new Map<unknown, GlyphName>([
  ['bat', 'battery'],
  ['ect', 'car-temperature'],
]);
/**
 * Only the first entry of alerts_meta decides: 'ect' gives 'car-temperature', and another name or
 * absent meta gives 'check-engine-light'.
 */
const algorithmGlyph = ({ alerts_meta }: AlertLog) =>
  ALGORITHM_GLYPHS.get(alerts_meta?.[0]?.name) ?? 'check-engine-light';
const chargeColor = ({ charging_type }: AlertLog) => (charging_type === 'slow' ? '#304FFE' : '#FF794A');

/** Where the large icons of the details look other than those of lists and maps. */
const OWN_LOOKS: Readonly<Partial<Record<string, Look>>> = {
  algo_output: [algorithmGlyph, algorithmColor],
  breath_test: ['breath_test', 'primary'],
  dtc: ['check_engine', faultCodeColor],
  ev_charged: ['soc-charge-alert', chargeColor],
  fuel_chori: ['fuel_theft', 'error'],
  fuel_sensor_open: ['level-sensor-malfunction', 'malfunction'],
  geofence: [geofenceGlyph, 'primary'],
  venting: ['venting', 'venting'],
};

const USUAL_SIZE = 50;
const SIZES: Readonly<Partial<Record<string, number>>> = {
  algo_output: 45,
  dtc: 40,
  ev_charged: 60,
  fuel_bhara: 45,
  fuel_chori: 45,
  fuel_sensor_open: 60,
  hard_brake: 40,
  health_change: 45,
  speeding: 40,
  stoppage: 40,
};

const typeOf = (alert: AlertLog) => toTypeKey(alertTypeKey(alert) ?? '');
/**
 * An own look replaces the shared one whole, so glyph and colour come from the same table.
 */
const lookOf = (alert: AlertLog) => OWN_LOOKS[typeOf(alert)] ?? ALERT_LOOKS[typeOf(alert)];

export function getIconName(alert: AlertLog): GlyphName | undefined {
  const glyph = lookOf(alert)?.[0];
  return typeof glyph === 'function' ? glyph(alert) : glyph;
}

export const getIconSize = (alert: AlertLog) => SIZES[typeOf(alert)] ?? USUAL_SIZE;

export function getIconColor(alert: AlertLog, theme: AppTheme): string {
  // Without a look, a record that has a type key is 'primary' and one that has none is 'error'.
  const color = lookOf(alert)?.[1] ?? (alertTypeKey(alert) === undefined ? 'error' : 'primary');
  return typeof color === 'function' ? color(alert, theme) : theme.colors[color];
}
