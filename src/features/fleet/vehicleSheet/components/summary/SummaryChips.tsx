/*
 * Draws a pressable chip for a due subscription and another that words and colours the health
 * score. Both follow the vehicle in focus, whose id is read here and handed to the value hooks, so
 * no props are needed. A press on the due chip opens the modal through useSubsModalVisible.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSubsModalVisible } from '@/features/customers/subscriptions/hooks/useSubsModalVisible';
import { useSubStatus } from '@/features/data/vehicle/hooks/useSubStatus';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { getHealthScoreRole, getHealthText } from '@/ui/theme/healthScore';
import { useAppTheme } from '@/ui/theme/useAppTheme';

function Chip({ text, color }: { text: string; color: ColorRole }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.chip, { backgroundColor: colors[color] }]}>
      <Typography translatable lowerBeforeTranslate toUpper bold size={13} color="white">
        {text}
      </Typography>
    </View>
  );
}

/** Whether the subscription of the vehicle in focus is due, and how healthy it is. */
export function SummaryChips() {
  const vehicleId = useCurrentVehicleId();
  // Not checked for absence: the health chip is drawn even without a score, so both helpers must
  // cope with undefined.
  const score = useVehicleValue('health_info.score', vehicleId);
  const isDue = useSubStatus('due', vehicleId);
  // Changes the feedback alone: an opacity of 1 means no fade at the touch, while the press opens
  // the modal either way.
  const hasStrip = useStateAtPath('appUtils.subscriptions.subscriptionStripVisbile');
  const { setModalVisible } = useSubsModalVisible();
  return (
    <View style={styles.row}>
      {isDue && (
        <TouchableOpacity activeOpacity={hasStrip ? 0.2 : 1} onPress={() => setModalVisible(true)}>
          <Chip text="Due" color="major" />
        </TouchableOpacity>
      )}
      <Chip text={getHealthText(score)} color={getHealthScoreRole(score)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginLeft: 'auto' },
  chip: { height: 24, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12 },
});
