import { getShowableString } from '@/core/format/text';
import type { WidgetResult } from '@/features/shared/widgets/types';

/** Column names hold dots, so this is no path. */
export const cellOf = (row: object | undefined, column: string | undefined): unknown =>
  row && column !== undefined ? Reflect.get(row, column) : undefined;

const DECIMAL = /^([+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?)?$/i;

/** The back end sends many numbers as texts. Null and an empty text are 0; a missing value is no number. */
export function toNumber(value: unknown): number {
  if (typeof value === 'string') return DECIMAL.test(value.trim()) ? Number(value) : Number.NaN;
  return value === null || typeof value === 'number' || typeof value === 'boolean'
    ? Number(value)
    : Number.NaN;
}

/** The rows by the text of a column's value: whole numbers first and rising, then the others as they came. */
export function groupRows<Row extends object>(
  rows: readonly Row[],
  column: string | undefined,
): [string, Row[]][] {
  const groups: Record<string, Row[]> = Object.create(null);
  for (const row of rows) {
    const key = String(cellOf(row, column) ?? '');
    groups[key] ??= [];
    groups[key].push(row);
  }
  return Object.entries(groups);
}

/** A group's value as a title. */
export const nameGroup = (key: string) => getShowableString(key) || '--';

export const titleOf = ({ titles }: WidgetResult<object>, field: string) =>
  getShowableString(titles?.[field] ?? field);
