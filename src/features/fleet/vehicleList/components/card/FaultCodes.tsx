/*
 * Shows up to two pressable counts in the card's foot, one for fault codes and one for health
 * issues. ConnectedFaultCodes reads the store and chooses number and colour, while CountBubble
 * only draws them and reports presses to the callbacks that the card passes in.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { getHealthLevel } from '@/ui/theme/healthScore';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * The status a code must have to be counted: codes with statuses 1, 0 and 1 give a count of 2.
 */
const LIVE_CODE = 1;
/**
 * Widens the touch area beyond the small bubble. The sides get 5 each, which just fills the row's
 * gap of 10 without overlapping the neighbour.
 */
const REACH = { top: 10, bottom: 10, left: 5, right: 5 };

interface CountBubbleProps {
  label: string;
  count: number;
  color: ColorRole;
  onPress: () => void;
}

/**
 * Counts below ten get a leading zero, so 3 reads "03", while 120 stays "120".
 */
function CountBubble({ label, count, color, onPress }: CountBubbleProps) {
  const { colors } = useAppTheme();
  return (
    <Pressable role="button" hitSlop={REACH} onPress={onPress} style={styles.count}>
      <Typography translatable toUpper semiBold size={11} color="muted_text">
        {label}
      </Typography>
      <View style={[styles.bubble, { backgroundColor: colors[color] }]}>
        <Typography bold size={12} color="background">
          {String(count).padStart(2, '0')}
        </Typography>
      </View>
    </Pressable>
  );
}

interface FaultCodesProps {
  vehicleId: string;
  openFaults: () => void;
  openIssues: () => void;
}

/** The live fault codes and the health algorithms' findings, of a vehicle that reports both. */
export function ConnectedFaultCodes({ vehicleId, openFaults, openIssues }: FaultCodesProps) {
  // All five values are selected before the early return, because hooks must run in the same order
  // on every render.
  const isObd = useVehicleValue('is_obd', vehicleId);
  const algorithms = useVehicleValue('health_algos', vehicleId);
  const health = useVehicleValue('health_info', vehicleId) || undefined;
  const summary = useVehicleValue('healthSummary', vehicleId) || undefined;
  const codes = useVehicleValue('dtcs_new', vehicleId) || [];
  // From here on a missing code list counts as zero faults, and a missing health_info hides only
  // the issues bubble. Without a level the faults bubble falls back to critical and the issues
  // bubble to good.
  if (!isObd || !algorithms) return null;

  return (
    <View style={styles.row}>
      <CountBubble
        label="faults"
        count={codes.filter(({ status }) => status === LIVE_CODE).length}
        color={getHealthLevel(health?.score) ?? 'critical'}
        onPress={openFaults}
      />
      {health && (
        <CountBubble
          label="issues"
          count={summary?.healthCount ?? 0}
          color={getHealthLevel(summary?.maxHealthStatus) ?? 'good'}
          onPress={openIssues}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginLeft: 'auto' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  bubble: { width: 23, height: 23, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
