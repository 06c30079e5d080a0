/*
 * Picks the rows of a result for a list and, when a column is named, orders them by it through
 * compareCells.
 */
import type { WidgetResult } from '@/features/shared/widgets/types';
import { cellOf } from './cells';

/** Rising, and what has no value last. */
function compareCells(one: unknown, other: unknown): number {
  const [isOneMissing, isOtherMissing] = [one, other].map((cell) => cell === null || cell === undefined);
  if (isOneMissing || isOtherMissing) return Number(isOneMissing) - Number(isOtherMissing);
  if (typeof one === 'number' && typeof other === 'number') return one - other;
  // Text against a number compares as text: 10 comes before "9".
  return Number(String(one) > String(other)) - Number(String(one) < String(other));
}

export function translateDataForList<Row extends object>(
  data: WidgetResult<Row> | undefined,
  orderBy?: string,
): { data: Row[] } {
  const rows = data?.fields && data.output ? data.output : [];
  if (!orderBy) return { data: rows };
  // `sort` works in place, so it gets a copy.
  return { data: [...rows].sort((one, other) => compareCells(cellOf(one, orderBy), cellOf(other, orderBy))) };
}
