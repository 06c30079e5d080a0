import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { PlaceholderLine } from './PlaceholderLine';

/** Stands in for a row of a list: a title and two lines, with `hasIcon` beside a round badge. */
export function RowSkeleton({ hasIcon = false }: { hasIcon?: boolean }) {
  return (
    <Placeholder style={styles.row}>
      {hasIcon && <PlaceholderLine round width={40} height={40} />}
      <View style={styles.lines}>
        <PlaceholderLine width="45%" height={16} />
        <PlaceholderLine width="90%" />
        <PlaceholderLine width="65%" />
      </View>
    </Placeholder>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14, padding: 16, marginBottom: 1, backgroundColor: 'white' },
  lines: { flex: 1, gap: 9 },
});
