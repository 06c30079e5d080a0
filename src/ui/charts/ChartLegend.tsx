import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

export interface LegendEntry {
  color?: string;
  label?: string;
}

export interface LegendLook {
  textSize?: number;
  isCentred?: boolean;
  form?: 'circle' | 'square';
}

/** Entries without a label are left out. */
export function ChartLegend({
  entries,
  textSize = 11,
  isCentred,
  form = 'circle',
}: LegendLook & { entries: LegendEntry[] }) {
  return (
    <View style={[styles.legend, isCentred && styles.centred]}>
      {entries
        .filter(({ label }) => label)
        .map(({ color, label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
          <View key={index} style={styles.entry}>
            <View style={[styles.symbol, form === 'circle' && styles.circle, { backgroundColor: color }]} />
            <Typography size={textSize} semiBold style={styles.label}>
              {label}
            </Typography>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 2, marginBottom: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  centred: { justifyContent: 'center' },
  label: { flexShrink: 1 },
  symbol: { width: 8, height: 8 },
  circle: { borderRadius: 4 },
});
