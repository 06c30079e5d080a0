import { StyleSheet, View } from 'react-native';
import { AlertBox } from '@/ui/controls/AlertBox';

interface Refill {
  FTC_refill_pending?: unknown;
  prev_lost_refill?: unknown;
  [field: string]: unknown;
}

function getRefillText({ FTC_refill_pending, prev_lost_refill }: Refill) {
  if (FTC_refill_pending) return 'Full tank top up pending for calibration';
  return prev_lost_refill ? 'Plausible missed refill added' : undefined;
}

/** Says why the amount of a filling isn't simply what the sensor saw. */
export function RefillText({ data }: { data: Refill }) {
  return (
    <View style={styles.line}>
      <AlertBox type="info" text={getRefillText(data)} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { marginBottom: 5 } });
