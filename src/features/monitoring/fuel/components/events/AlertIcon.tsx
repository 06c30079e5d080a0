import type { AlertLog } from '@/core/records/alert';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import type { ColorRole } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The lists of a tank take their events by type, so these are all that can occur. */
const LOOKS: Partial<Record<string, [glyph: GlyphName, color: ColorRole]>> = {
  fuel_bhara: ['fuel_filling', 'primary'],
  fuel_chori: ['fuel_theft', 'error'],
  unauthorised_fuel_filling: ['unauthorised_filling', 'primary'],
  fuel_low_level: ['low_fuel_level', 'error'],
  venting: ['venting', 'venting'],
  fuel_sensor_open: ['level-sensor-malfunction', 'malfunction'],
  def_bhara: ['def_filling', 'primary'],
  def_chori: ['def_filling', 'error'],
  def_low_level: ['def_low_level', 'primary'],
};

/** The bare glyph of a tank's event. */
export function AlertIcon({ data, iconSize = 30 }: { data: AlertLog; iconSize?: number }) {
  const { colors } = useAppTheme();
  const [name, color = 'primary'] = LOOKS[data.alert_type || data.type || ''] ?? [];
  return <AppIcon name={name} size={iconSize} color={colors[color]} />;
}
