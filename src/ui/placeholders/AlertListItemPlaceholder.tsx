import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { PlaceholderLine } from './PlaceholderLine';

/** Stands in for the card of an alert. */
export function AlertListItemPlaceholder() {
  return (
    <View style={styles.card}>
      <Placeholder style={styles.row}>
        <PlaceholderLine round width={40} height={40} />
        <View style={styles.lines}>
          <View style={styles.firstLine}>
            <PlaceholderLine width={100} />
            <PlaceholderLine width={100} />
          </View>
          <PlaceholderLine width={200} height={20} />
          <PlaceholderLine width="80%" />
          <PlaceholderLine width={200} />
        </View>
      </Placeholder>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 12, borderRadius: 10, backgroundColor: 'white' },
  row: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, gap: 7 },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between' },
});
