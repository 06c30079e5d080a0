import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getIncidentIcon, isFuelFilling } from '@/features/maps/tripHistory/incidentTypes';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function useIncidentMapColor(type: string): string {
  const { colors } = useAppTheme();
  return isFuelFilling(type) ? colors.primary : 'red';
}

interface Props {
  type: string;
  hasSmallGlyph?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An incident's glyph on its colour, as the map shows it. */
export function IncidentBadge({ type, hasSmallGlyph, style }: Props) {
  const backgroundColor = useIncidentMapColor(type);
  const { energy } = useVehicleFuel({ vehicleId: useCurrentVehicleId() });
  const glyph = getIncidentIcon(type, energy);
  return (
    <View style={[styles.badge, { backgroundColor }, style]}>
      <AppIcon name={glyph} size={hasSmallGlyph || isFuelFilling(type) ? 17 : 20} color="#fff" />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
});
