import { roundToDecimals } from '@/core/format/numbers';
import type { Figure } from '../types';

/** A plain decimal, as a number or as a text. */
export const isNumber = (value: unknown) => /^-?\d+(\.\d+)?$/.test(String(value));

/** By value: "0" is zero too. */
export const isNonZero = (value: unknown) => Boolean(Number(value));

const perWhole = (scale: number) => (part: Figure, whole: Figure) =>
  isNumber(part) && isNonZero(whole) ? (Number(part) / Number(whole)) * scale : null;

export const getPercentage = perWhole(100);
export const getPermille = perWhole(1000);

/** What is no number stays as it came. A share so tiny that it prints with an exponent is a number all the same. */
export const fixDecimal = <Value>(value: Value, decimals = 2): Value | number =>
  Number.isFinite(value) || isNumber(value) ? roundToDecimals(Number(value), decimals) : value;

/** Rounds every number in a record and in the records inside it, in place. */
export function fixDecimalObject<Fields extends object>(record: Fields, decimals = 2): Fields {
  for (const [key, value] of Object.entries(record)) {
    if (typeof value === 'object' && value !== null) fixDecimalObject(value, decimals);
    else Object.assign(record, { [key]: fixDecimal(value, decimals) });
  }
  return record;
}

/** What is no number adds nothing. */
export const getSum = (figures: readonly Figure[]) =>
  figures.reduce<number>((sum, figure) => sum + (Number(figure) || 0), 0);

/** What is missing adds nothing, but an unreadable figure makes the total unreadable too. */
export const getTotal = (figures: readonly Figure[]) =>
  figures.reduce<number>((sum, figure) => sum + Number(figure ?? 0), 0);

const dividedBy = (divisor: number) => (value: Figure) => Number(value ?? 0) / divisor;

export const secondsToHr = dividedBy(3600);
export const secondsToMin = dividedBy(60);
export const milisecondsToMin = dividedBy(60_000);

/** "5 Min", "2 Hr" or "2 Hr 5 Min", from milliseconds unless told otherwise. */
export function getHrMins(duration: Figure, inSeconds = false): string | null {
  if (!isNumber(duration)) return null;
  const seconds = Number(duration) / (inSeconds ? 1 : 1000);
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  if (hours === 0) return `${minutes} Min`;
  return minutes === 0 ? `${hours} Hr` : `${hours} Hr ${minutes} Min`;
}
