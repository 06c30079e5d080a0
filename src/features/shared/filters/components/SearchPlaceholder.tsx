/*
 * Draws ten grey rows of two lines each while a search is loading.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';

const ROW_KEYS = Array.from({ length: 10 }, (_, row) => `list-search-placeholder-${row}`);

/** Stands in for the results of a search. */
export function SearchPlaceholder() {
  return (
    <Placeholder style={styles.list}>
      {ROW_KEYS.map((key) => (
        <View key={key} style={styles.row}>
          <PlaceholderLine width="60%" height={20} />
          <PlaceholderLine width="40%" />
        </View>
      ))}
    </Placeholder>
  );
}

/**
 * The padding equals that of the default result row, so texts appear where the lines were. Rows
 * that don't fit the screen are cut off.
 */
const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden' },
  row: { gap: 8, paddingHorizontal: 20, paddingVertical: 14 },
});
