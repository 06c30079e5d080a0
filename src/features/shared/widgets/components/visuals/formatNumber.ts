import { convertToLocaleString, roundAsWritten } from '@/core/format/numbers';

const SUFFIXES = ['', 'K', 'M', 'B', 'T'];

/** 12,345 is "12K", or "12.3K" with one decimal. */
export function abbreviate(value: number, decimals = 0): string {
  const scaled = SUFFIXES.map((_, power) => roundAsWritten(value / 1000 ** power, decimals));
  const fitting = scaled.findIndex((one) => Math.abs(one) < 1000);
  return `${scaled.at(fitting)}${SUFFIXES.at(fitting)}`;
}

const SPECIFIER = /^(,)?(?:\.(\d+))?~?([fs%])?$/;

/** Writes a number as a specifier says: "," groups digits, ".2" gives decimals, "s" abbreviates, "%" gives per cent. */
export function formatNumber(value: number, specifier: string): string {
  const [, grouped, decimals, kind] = SPECIFIER.exec(specifier) ?? [];
  if (kind === 's') return abbreviate(value, Number(decimals ?? 1));
  const shown = kind === '%' ? roundAsWritten(value * 100, 10) : value;
  const digits = decimals ? shown.toFixed(Number(decimals)) : String(shown);
  return (grouped ? convertToLocaleString(digits, false, false) : digits) + (kind === '%' ? '%' : '');
}
