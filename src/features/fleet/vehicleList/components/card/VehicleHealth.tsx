import { StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';
import { getHealthScoreRole, getHealthText } from '@/ui/theme/healthScore';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The strip along the card's left edge, for a vehicle that reports engine data. */
export function ConnectedVehicleHealth({ vehicleId }: { vehicleId: string }) {
  const { colors } = useAppTheme();
  const isObd = useVehicleValue('is_obd', vehicleId);
  const score = useVehicleValue('health_info.score', vehicleId);
  if (!isObd) return null;
  return (
    <View style={[styles.strip, { backgroundColor: colors[getHealthScoreRole(score)] }]}>
      <Typography translatable lowerBeforeTranslate toUpper bold size={11} color="white" style={styles.text}>
        {getHealthText(score)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: 20, alignItems: 'center', justifyContent: 'center' },
  // Laid out lying, wider than the strip, and then turned upright.
  text: { width: 120, textAlign: 'center', letterSpacing: 4, transform: [{ rotate: '-90deg' }] },
});
