import { isRecord } from '@/core/shared/isRecord';
import { type ComparisonItem, type FormatterName, NULL_EMPTY_STRING_LIST } from './sections';

const NOT_AVAILABLE = 'NA';

/** The counts of incidents stand in an item whose unit is "%". */
const COUNTS = ['freeRunning', 'overSpeeding', 'hardBreaking', 'harshAcceleration'];

type Formatters = Record<FormatterName, (value: number) => string>;

/** A text, or a text for each part of a breakdown that has a figure. */
export type FormattedValue = string | Partial<Record<string, string>>;

export const isFigure = (value: unknown): value is number => Number.isFinite(value);

const withUnit = (value: number, unit: string) => `${value} ${unit}`.trimEnd();

function getValueWithUnitWithoutSubValue(
  entry: unknown,
  formatters: Formatters,
  formatterName: ComparisonItem['unitConverter'],
  unit: string,
): FormattedValue {
  if (NULL_EMPTY_STRING_LIST.includes(entry)) return NOT_AVAILABLE;
  if (formatterName === 'overrideUnitConverter') return String(entry);

  const format = (value: number, isCount = false) =>
    formatterName
      ? formatters[formatterName](value)
      : withUnit(value, isCount ? unit.replace('%', '') : unit);
  if (isFigure(entry)) return format(entry);
  if (!isRecord(entry)) return NOT_AVAILABLE;

  const parts = Object.entries(entry).flatMap(([key, part]) =>
    isFigure(part) ? [[key, format(part, COUNTS.includes(key))]] : [],
  );
  return parts.length > 0 ? Object.fromEntries(parts) : NOT_AVAILABLE;
}

/** An entry as its column shows it, with a second entry in brackets behind it: "12 L (5.2 %)". */
export function getValueWithUnit(
  entry: unknown,
  formatters: Formatters,
  formatterName: ComparisonItem['unitConverter'],
  defaultUnit: string,
  secondEntry?: unknown,
  secondUnit = '',
): FormattedValue {
  const value = getValueWithUnitWithoutSubValue(entry, formatters, formatterName, defaultUnit);
  const hasSecond = typeof value === 'string' && isFigure(secondEntry) && secondEntry !== 0;
  return hasSecond ? `${value} (${withUnit(secondEntry, secondUnit)})` : value;
}
