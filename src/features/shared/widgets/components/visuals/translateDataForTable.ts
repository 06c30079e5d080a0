/*
 * Builds a table in one of three shapes, depending on the grouping columns: a row for each record,
 * a row for each group, or a pivot. Titles and value keys are mapped from the same filtered
 * fields, so each title stands over its own value.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { cellOf, groupRows, nameGroup, titleOf } from './cells';
import { getGroupColumns, getValueKeyFromSelect } from './getValueKeyFromSelect';

interface TableRecord {
  /** The titles over the values. */
  columns: string[];
  /** Rows of a grouped table have a title. */
  data: { title?: string; cells: unknown[] }[];
}

/** One grouping column gives a row for each group, of its first row; two give the second one's values as columns. */
export function translateDataForTable(
  data: WidgetResult<object> | undefined,
  query: QueryTemplate | undefined,
): TableRecord {
  if (!data?.fields) return { columns: [], data: [] };
  const { output = [] } = data;
  const grouping = getGroupColumns(data, query);
  const [first, second] = grouping;
  const fields = data.fields.filter((field) => field !== first && field !== second);
  const keys = fields.map((field) => getValueKeyFromSelect(query?.select, field).valueKey);
  const columns = fields.map((field) => titleOf(data, field));
  const cellsOf = (row: object | undefined) => keys.map((key) => cellOf(row, key));

  if (first === undefined) return { columns, data: output.map((row) => ({ cells: cellsOf(row) })) };
  const groups = groupRows(output, first);
  if (second === undefined) {
    return {
      columns,
      data: groups.map(([key, rows]) => ({ title: nameGroup(key), cells: cellsOf(rows[0]) })),
    };
  }

  // This text must equal the key that groupRows gives the cell, because byPivot is searched with
  // it.
  const pivotOf = (row: object) => String(cellOf(row, second) ?? '');
  // The set keeps the order of first appearance across all groups.
  const pivots = [...new Set(groups.flatMap(([, rows]) => rows.map(pivotOf)))];
  const rows = groups.map(([key, own]) => {
    const byPivot = new Map(groupRows(own, second));
    // Only the first value column is shown, and a group without the pivot value gets undefined
    // there.
    return { title: nameGroup(key), cells: pivots.map((pivot) => cellOf(byPivot.get(pivot)?.[0], keys[0])) };
  });
  // With more than two grouping columns the titles remain but there are no rows.
  return { columns: pivots.map(nameGroup), data: grouping.length === 2 ? rows : [] };
}
