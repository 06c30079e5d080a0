import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { PlaceholderLine } from './PlaceholderLine';

const HEIGHT = 140;

/** Stands in for a vehicle's card. */
export function CardSkeleton() {
  return (
    <View style={styles.card}>
      <Placeholder style={styles.row}>
        <PlaceholderLine width={20} height={HEIGHT} style={styles.strip} />
        <View style={styles.lines}>
          <PlaceholderLine width="60%" height={10} />
          <PlaceholderLine width="85%" height={18} />
          <PlaceholderLine width="55%" />
          <PlaceholderLine width="75%" />
          <PlaceholderLine width="65%" />
        </View>
        <PlaceholderLine width="34%" height={66} style={styles.state} />
      </Placeholder>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row' },
  strip: { borderRadius: 0 },
  lines: { flex: 1, justifyContent: 'space-between', padding: 14 },
  state: { margin: 12, borderRadius: 10 },
});
