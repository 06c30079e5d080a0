/*
 * Draws a generic table from column definitions and rows: the titles come first, then one line per
 * row, where each column's draw callback makes the cell. Headers and cells line up because both
 * take the same flex from their column.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Column<Row> {
  /** A translation key. */
  title: string;
  /** Its share of the width. */
  flex: number;
  /**
   * Gets the whole row, so one column may combine several of its fields.
   */
  draw: (row: Row) => ReactNode;
}

/**
 * Titles serve as React keys for columns and names for rows, so each must be unique within its
 * list.
 */
interface FlatTableProps<Row> {
  columns: readonly Column<Row>[];
  rows: readonly Row[];
}

/** A few centred rows under their titles. */
export function FlatTable<Row extends { name: string }>({ columns, rows }: FlatTableProps<Row>) {
  const styles = useStyles();
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.row}>
        {columns.map(({ title, flex }) => (
          <View key={title} role="columnheader" style={[styles.cell, { flex }]}>
            <Typography translatable startCase semiBold size={12} color="colorBlack">
              {title}
            </Typography>
          </View>
        ))}
      </View>
      {rows.map((row) => (
        <View key={row.name} role="row" style={[styles.row, styles.ruled]}>
          {columns.map(({ title, flex, draw }) => (
            <View key={title} role="cell" style={[styles.cell, { flex }]}>
              {draw(row)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The ruled style goes on the data rows alone, so the hairlines fall between lines and none
 * doubles the table's top border.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  table: { borderRadius: 8, borderWidth: 1, borderColor: colors.border_color, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border_color },
  cell: { alignItems: 'center', paddingHorizontal: 4 },
}));
