/*
 * Takes name, size and colour of an alert's glyph from the rules in alertIconRules; the colour
 * also depends on the theme.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { AlertLog } from '@/core/records/alert';
import { getIconColor, getIconName, getIconSize } from '@/features/monitoring/alerts/details/alertIconRules';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The large glyph of an alert's type. */
export function AlertIcon({ data, style }: { data: AlertLog; style?: StyleProp<TextStyle> }) {
  const theme = useAppTheme();
  // The caller's style stands last in the array, so it wins over the centring and the margin.
  return (
    <AppIcon
      name={getIconName(data)}
      size={getIconSize(data)}
      color={getIconColor(data, theme)}
      style={[styles.icon, style]}
    />
  );
}

const styles = StyleSheet.create({ icon: { alignSelf: 'center', marginRight: 15 } });
