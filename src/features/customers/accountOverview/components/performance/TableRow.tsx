/*
 * Lays out tables as rows of flexible columns, for headings and data alike. TableHeader passes its
 * headings through TableRow, so a header and its rows line up as long as they get the same widths.
 * TABLE_ROWS holds the list props for such a table, with NoRows as the text for an empty one.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** `widths` are the columns' shares of the row; each child is a cell. */
export function TableRow({ widths, children }: { widths: readonly number[]; children: ReactNode }) {
  const styles = useStyles();
  // Children.map flattens an array of children, so each heading gets a cell of its own. A null
  // child still takes up an index and keeps its column. With widths 1.1, 1, 1 and 0.65, the first
  // column gets 1.1 / 3.75, about 29% of the space that the gaps leave.
  return (
    <View role="row" style={styles.row}>
      {Children.map(children, (cell, index) => (
        <View role="cell" style={[{ flex: widths[index] }, index > 0 && styles.figure]}>
          {cell}
        </View>
      ))}
    </View>
  );
}

/** `headings` are translation keys. */
export function TableHeader({
  widths,
  headings,
}: {
  widths: readonly number[];
  headings: readonly string[];
}) {
  const styles = useStyles();
  // The heading serves as the key, so the headings of a row must differ.
  return (
    <TableRow widths={widths}>
      {headings.map((heading, index) => (
        <Typography
          key={heading}
          translatable
          semiBold
          size={11}
          color="muted_text"
          style={index > 0 && styles.heading}
        >
          {heading}
        </Typography>
      ))}
    </TableRow>
  );
}

/** The list neither scrolls nor pages by itself. */
export const TABLE_ROWS = { scrollEnabled: false, ListEmptyComponent: NoRows };

function NoRows() {
  const styles = useStyles();
  // Before the first answer, none is known to be missing.
  const isAnswered = useWidgetData() !== undefined;
  return isAnswered ? (
    <Typography translatable capitalize color="muted_text" style={styles.empty}>
      no data found
    </Typography>
  ) : null;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border_color,
  },
  figure: { alignItems: 'flex-end' },
  heading: { textAlign: 'right' },
  empty: { paddingVertical: 16, textAlign: 'center' },
}));
