/*
 * Draws the outline of a subscription's card out of grey lines while the real one isn't there. The
 * left side stands for the texts and the right side for the status, with the same rounded frame in
 * both variants. `minimal` leaves out two of the lines on the left, which makes the card lower.
 */
import { View } from 'react-native';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Stands in for a subscription's card; `minimal` for one without device and invoice. */
export function SubsCardPlaceholder({ minimal = false }: { minimal?: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Placeholder style={styles.row}>
        <View style={styles.lines}>
          <PlaceholderLine width="40%" />
          <PlaceholderLine width="32%" height={18} />
          {!minimal && <PlaceholderLine width="28%" />}
          {!minimal && <PlaceholderLine width="45%" />}
          <View style={styles.row}>
            <PlaceholderLine width="30%" height={10} />
            <PlaceholderLine width="30%" height={10} />
          </View>
        </View>
        <View style={styles.status}>
          <PlaceholderLine round width="75%" height={22} />
          <PlaceholderLine width="60%" height={10} />
        </View>
      </Placeholder>
    </View>
  );
}

/**
 * `row` is used twice, for the card as a whole and for the pair of short lines inside it, so a
 * change to it shows in both. `lines` and `status` share the width two to one, after the gap of
 * 10.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: 10,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  row: { flexDirection: 'row', gap: 10 },
  lines: { flex: 2, gap: 9 },
  status: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
}));
