import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { PlaceholderLine } from './PlaceholderLine';

const CHIPS = [1, 2, 3, 4, 5, 6];

/** Stands in for a row of chips with counts. */
export function CountPlaceholderList() {
  return (
    <View style={styles.bar}>
      <Placeholder style={styles.row}>
        {CHIPS.map((chip) => (
          <PlaceholderLine key={chip} round width={100} height={35} />
        ))}
      </Placeholder>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: 7, overflow: 'hidden', backgroundColor: 'white' },
  row: { flexDirection: 'row', gap: 5, paddingHorizontal: 12 },
});
