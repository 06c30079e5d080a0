/*
 * Stands in for the battery card while its data loads: a title line, two equal blocks for the
 * ranges and two label-and-text lines for the facts.
 */
import { View } from 'react-native';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export function BctPlaceholder() {
  const styles = useStyles();
  // The widths 40% and 55% double as React keys, so they must differ. The as const keeps them as
  // literal types instead of plain strings.
  return (
    <View style={styles.card}>
      <Placeholder style={styles.lines}>
        <PlaceholderLine width="75%" height={10} />
        <View style={styles.row}>
          <PlaceholderLine width="auto" height={50} style={styles.half} />
          <PlaceholderLine width="auto" height={50} style={styles.half} />
        </View>
        {(['40%', '55%'] as const).map((width) => (
          <View key={width} style={styles.row}>
            <PlaceholderLine width="25%" height={10} />
            <PlaceholderLine width={width} height={10} />
          </View>
        ))}
      </Placeholder>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { padding: 15, borderRadius: 10, backgroundColor: colors.white },
  lines: { gap: 15 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
}));
