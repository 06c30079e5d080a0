// biome-ignore-all lint/suspicious/noArrayIndexKey: nothing but its place tells a row or cell apart
import { ScrollView, View } from 'react-native';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import type { VisualProps } from '@/features/shared/widgets/types';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { translateDataForTable } from './translateDataForTable';

/**
 * Null and undefined leave the cell empty, whereas 0 and false are written out. Objects and arrays
 * appear as JSON.
 */
const showCell = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value ?? '');

/**
 * Takes the query from its props, where the charts read it from the widget's record.
 */
export function Table<Row, Extra>({ widgetId, query }: VisualProps<Row, Extra>) {
  const styles = useStyles();
  const result = useWidgetData({ widgetId });
  // Nothing is drawn until the result names its fields. The hooks stand above this return because
  // they must run on each render.
  if (!result?.fields) return null;
  const { columns, data } = translateDataForTable(result, query);
  // Grouped rows start with a title cell, so the header needs a blank cell over it. Two columns
  // then give three header cells, matching a title and two values.
  const header = result.group_by?.length ? ['', ...columns] : columns;

  // The outer view scrolls down and the inner one sideways; `nestedScrollEnabled` lets Android
  // scroll them inside other scrolling views. Header titles break at each space, which keeps them
  // narrow.
  return (
    <ScrollView style={styles.box} nestedScrollEnabled>
      <ScrollView horizontal nestedScrollEnabled contentContainerStyle={styles.content}>
        <View role="table" style={styles.table}>
          <View role="row" style={styles.row}>
            {header.map((title, column) => (
              <Typography
                key={column}
                role="columnheader"
                semiBold
                size={12}
                color="muted_text"
                style={styles.cell}
              >
                {title.replaceAll(' ', '\n')}
              </Typography>
            ))}
          </View>
          {data.map(({ title, cells }, index) => (
            <View key={index} role="row" style={styles.row}>
              {title !== undefined && (
                <Typography role="rowheader" toUpper semiBold size={12} numberOfLines={4} style={styles.cell}>
                  {title}
                </Typography>
              )}
              {cells.map((cell, column) => (
                <Typography key={column} role="cell" size={13} numberOfLines={4} style={styles.cell}>
                  {showCell(cell)}
                </Typography>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </ScrollView>
  );
}

/**
 * Rows are laid out separately, so columns line up only because all cells share the same width and
 * growth. Three columns need 3 × 80 plus two gaps of 8 and 20 of padding, 276 in all; a wider box
 * stretches them, a narrower one scrolls.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  box: { maxHeight: 250 },
  content: { flexGrow: 1, paddingHorizontal: 10 },
  table: { flexGrow: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: colors.border_color,
  },
  // Columns share what room is left.
  cell: { width: 80, flexGrow: 1 },
}));
