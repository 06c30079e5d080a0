import { getShowableString } from '@/core/format/text';
import type { XAxis } from '@/ui/charts/axis';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { cellOf, toNumber } from './cells';

/** In milliseconds this is 1973; no distance or amount of a fleet is as large. */
const EARLIEST_TIME = 1e11;

export interface Placement {
  xAxis: XAxis;
  xOf: (row: object) => number;
  /** What a marker calls the place. */
  nameOf: (x: number) => string;
}

/** Rows without a grouping stand in their order. */
function placeInOrder(rows: readonly object[]): Placement {
  const places = new Map(rows.map((row, index) => [row, index]));
  return {
    xAxis: rows.map((_, index) => String(index + 1)),
    xOf: (row) => places.get(row) ?? 0,
    nameOf: () => '',
  };
}

function placeByLabel(rows: readonly object[], column: string): Placement {
  const labelOf = (row: object) => getShowableString(cellOf(row, column), false) || '--';
  const labels = [...new Set(rows.map(labelOf))];
  const places = new Map(labels.map((label, index) => [label, index]));
  return { xAxis: labels, xOf: (row) => places.get(labelOf(row)) ?? 0, nameOf: (x) => labels[x] ?? '' };
}

/**
 * Where rows stand along x, by what their grouping column holds: times on a time axis, other numbers on an axis of
 * numbers where lines join them, and all else side by side under its label.
 */
export function placeOnAxis(
  rows: readonly object[],
  column: string | undefined,
  hasBars: boolean,
): Placement {
  if (column === undefined) return placeInOrder(rows);
  const xOf = (row: object) => toNumber(cellOf(row, column) ?? undefined);
  const places = rows.filter((row) => (cellOf(row, column) ?? null) !== null).map(xOf);
  const areNumbers = places.length > 0 && places.every(Number.isFinite);
  // Ids are texts of digits, and longer than any time.
  if (areNumbers && places.every((x) => x > EARLIEST_TIME && x < 100 * EARLIEST_TIME)) {
    return { xAxis: hasBars ? 'time' : 'dateTime', xOf, nameOf: (x) => getStandardDateString(x) };
  }
  return areNumbers && !hasBars ? { xAxis: 'number', xOf, nameOf: String } : placeByLabel(rows, column);
}
