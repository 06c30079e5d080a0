/*
 * Turns grouped rows into one or several pies. The rows are split by the pie column, findShares
 * reduces those of each pie to labels with amounts, and labels and slices are both mapped from
 * that one list, so a label and its slice have the same index. Amounts stay exact until they are
 * shown: percentages come from the unrounded numbers.
 */
import { sum } from 'd3-array';
import { roundAsWritten } from '@/core/format/numbers';
import { getShowableString } from '@/core/format/text';
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { PieConfig, WidgetResult } from '@/features/shared/widgets/types';
import type { Slice } from '@/ui/charts/DonutChart';
import { startCase } from '@/ui/text/textCase';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { cellOf, groupRows, toNumber } from './cells';
import { abbreviate } from './formatNumber';
import { getGroupColumns, getValueKeyFromSelect } from './getValueKeyFromSelect';

const DEFAULT_COLORS = [
  '#3fb8af',
  '#7fc7af',
  '#dad8a7',
  '#ff9e9d',
  '#ff3d7f',
  '#490a3d',
  '#bd1550',
  '#e97f02',
  '#f8ca00',
  '#8a9b0f',
];
const FURTHER_COLORS = ['#2ecc71', '#3498db', '#95a5a6', '#9b59b6', '#f1c40f', '#e74c3c', '#34495e'];

export interface Pie {
  /** The value of the pie column; nothing when the rows aren't grouped into several pies. */
  key?: string;
  /** One for each slice. */
  labels: string[];
  legendColors: string[];
  slices: Slice[];
}

interface Share {
  label: string;
  amount: number;
}

/**
 * Without a start value `reduce` takes the first word as it is and begins at index 1, so the
 * breaks come before the words at 4, 8 and so on: "a b c d e" becomes "a b c d\ne".
 */
export const appendNewLineAfterEveryFourWords = (text = '') =>
  text.split(' ').reduce((lines, word, index) => lines + (index % 4 === 0 ? '\n' : ' ') + word);

/** The rows that hold a number; of those with the same label the first. */
function findShares(rows: readonly object[], labelColumn: string | undefined, valueColumn: string): Share[] {
  const seen = new Set<string>();
  return rows.flatMap((row) => {
    const cell = cellOf(row, labelColumn);
    const label = getShowableString(cell) ?? '';
    const amount = toNumber(cellOf(row, valueColumn));
    // A label counts as seen only once its row has been taken, so a row without a number doesn't
    // block a later one. Cells that are null, empty or 0 skip the check for repeats: two rows
    // labelled null give two slices.
    if (!Number.isFinite(amount) || (cell && seen.has(label))) return [];
    seen.add(label);
    return { label, amount };
  });
}

function markSlice({ label, amount }: Share, { nFormatMarker, percentEnabled }: PieConfig): string {
  const value = nFormatMarker ? abbreviate(Math.round(amount)) : Math.round(amount);
  // `percentEnabled` only puts a sign behind the rounded amount; the share of the total is worked
  // out in toPie. An empty label drops the colon too.
  return appendNewLineAfterEveryFourWords(`${label && `${label}: `}${value}${percentEnabled ? '%' : ''}`);
}

/** The last grouping column names the slices, the one before it the pies. */
export function translateDataForPie(
  data: WidgetResult<object> | undefined,
  query: QueryTemplate | undefined,
  props: PieConfig,
): { data: Pie[] } {
  if (!data?.fields) return { data: [] };
  // Grouped by day and label, the reversed order gives "label" and then "day". With a single
  // column pieColumn stays undefined.
  const [labelColumn, pieColumn] = getGroupColumns(data, query).reverse();
  const field = data.fields.find((name) => name !== labelColumn && name !== pieColumn);
  const valueColumn = data.valueKey || getValueKeyFromSelect(query?.select, field).valueKey;

  const legendColors = [...(props.chartProps?.colors ?? DEFAULT_COLORS), ...FURTHER_COLORS];
  // With the default colours this makes 10 + 7 + 7 = 24 entries; the slice at index 24 starts
  // again with the first.
  const colors = [...legendColors.map((color) => hexToRgbA(color, 1)), ...FURTHER_COLORS];

  const toPie = ([key, rows]: [string, object[]]): Pie => {
    const shares = findShares(rows, labelColumn, valueColumn);
    const total = sum(shares, ({ amount }) => amount);
    // A total of 0 is written as 0% instead of dividing by it.
    const percentOf = (amount: number) =>
      props.percentOnLegend ? ` ${total && roundAsWritten((amount / total) * 100, 1)}%` : '';
    return {
      key: pieColumn === undefined ? undefined : key,
      legendColors,
      labels: shares.map(({ label, amount }) => startCase(label) + percentOf(amount) || 'Null'),
      slices: shares.map((share, index) => ({
        value: Math.round(share.amount),
        marker: markSlice(share, props),
        color: colors[index % colors.length] ?? '',
      })),
    };
  };
  return { data: groupRows(data.output ?? [], pieColumn).map(toPie) };
}
