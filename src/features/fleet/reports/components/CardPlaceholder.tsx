import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { ReportCard } from './ReportCard';

/** A row of shapes: their height, and the width of each in percent. */
type Outline = readonly (readonly [height: number, ...widths: number[]])[];

/** Stands in for a card that is on its way, in that card's outline. */
export function CardPlaceholder({ outline }: { outline: Outline }) {
  return (
    <ReportCard>
      <Placeholder style={styles.rows}>
        {outline.map(([height, ...widths], row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an outline never changes
          <View key={row} style={styles.row}>
            {widths.map((width, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: an outline never changes
              <PlaceholderLine key={column} width={`${width}%`} height={height} />
            ))}
          </View>
        ))}
      </Placeholder>
    </ReportCard>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
