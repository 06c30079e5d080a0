import { isAmericanApi } from '@/core/env/regions';

/** Rounds the number that the machine holds: 1.005 is a little less than it looks and becomes 1. */
export function roundToDecimals(value: number | string, digits: number): number {
  const power = 10 ** digits;
  return Math.round(Number(value) * power) / power;
}

/** Rounds the number that is written: 1.005 becomes 1.01. */
export function roundAsWritten(value: number, digits: number): number {
  const [mantissa, exponent = 0] = String(value).split('e');
  return Math.round(Number(`${mantissa}e${Number(exponent) + digits}`)) / 10 ** digits;
}

const LAST_DIGITS_OF_GROUPS = {
  /** 3,600,000 */
  american: /\d(?=(\d{3})+$)/g,
  /** 36,00,000 */
  indian: /\d(?=(\d\d)+\d$)/g,
};

/** Commas in the whole part of a number. */
export function groupDigits(value: number | string, system: keyof typeof LAST_DIGITS_OF_GROUPS): string {
  const [whole = '', ...fraction] = String(value).split('.');
  return [whole.replace(LAST_DIGITS_OF_GROUPS[system], '$&,'), ...fraction].join('.');
}

/** Four digits, and a fraction of four, stay together. */
function convertToAmericanNumber(value: number | string): string {
  const [whole = '', ...fraction] = String(value).split('.');
  return [
    whole.length < 5 ? whole : groupDigits(whole, 'american'),
    ...fraction.map((digits) => (digits.length < 5 ? digits : digits.replace(/\d{3}/g, '$& '))),
  ].join('.');
}

/** Groups digits as the region does. The Indian way raises to the next whole number unless told not to. */
export function convertToLocaleString(value: number | string, isAmerican = false, isRaised = true): string {
  if (isAmerican || isAmericanApi()) return convertToAmericanNumber(value);
  return groupDigits(isRaised ? Math.ceil(Number(value)) : value, 'indian');
}
