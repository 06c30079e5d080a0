import { getShowableString } from '@/core/format/text';
import type { XAxis } from '@/ui/charts/axis';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { cellOf, toNumber } from './cells';

/** The years 1973 to 2286 in milliseconds: a fleet's distances and amounts are smaller, its ids larger. */
const [EARLIEST_TIME, LATEST_TIME] = [1e11, 1e13];
const ISO_TIME = /^\d{4}-\d\d-\d\dT/;

/** Times come as ISO texts unless the query asks for milliseconds. */
function toTime(cell: unknown): number {
  const time = typeof cell === 'string' && ISO_TIME.test(cell) ? Date.parse(cell) : toNumber(cell);
  return time > EARLIEST_TIME && time < LATEST_TIME ? time : Number.NaN;
}

/** The day on which the clocks go forward. */
const SHORTEST_DAY = 23 * 3_600_000;

/** Bars that stand for whole days have no hours to tell, and a lone bar takes the room of one. */
function getBarAxis(times: readonly number[]): XAxis {
  const sorted = [...new Set(times)].sort((one, other) => one - other);
  const gaps = sorted.slice(1).map((time, index) => time - (sorted[index] ?? time));
  return gaps.every((gap) => gap >= SHORTEST_DAY) ? 'day' : 'time';
}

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
  const cells = rows.flatMap((row) => cellOf(row, column) ?? []);
  const readsAll = (read: (cell: unknown) => number) =>
    cells.length > 0 && cells.map(read).every(Number.isFinite);
  if (readsAll(toTime)) {
    const xOf = (row: object) => toTime(cellOf(row, column));
    const xAxis = hasBars ? getBarAxis(cells.map(toTime)) : 'dateTime';
    return { xAxis, xOf, nameOf: (x) => getStandardDateString(x, xAxis === 'day' ? 'date' : undefined) };
  }
  if (hasBars || !readsAll(toNumber)) return placeByLabel(rows, column);
  return { xAxis: 'number', xOf: (row) => toNumber(cellOf(row, column) ?? undefined), nameOf: String };
}
