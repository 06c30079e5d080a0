// The smaller tables check little but a number's length.
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** Copied from an iPhone's contacts, a number stands between unseen marks. */
export const dropUnseenMarks = (text: string) => text.replace(/\p{Cf}/gu, '');

/** The whole text must be the number. */
const parse = (text: string, defaultCountry: CountryCode) =>
  parsePhoneNumberFromString(dropUnseenMarks(text), { defaultCountry, extract: false });

export interface PhoneParts {
  /** With its "+". */
  callingCode: string;
  /** What is dialled after it. */
  number: string;
}

/** Reads a valid number, of whatever country; one without a calling code is taken for the given country's own. */
export function splitNumber(text: string, country: CountryCode): PhoneParts | undefined {
  const parsed = parse(text, country);
  if (!parsed?.isValid()) return undefined;
  const callingCode = `+${parsed.countryCallingCode}`;
  return { callingCode, number: parsed.number.slice(callingCode.length) };
}

export const isValidNumber = (text: string, country: CountryCode) => splitNumber(text, country) !== undefined;

/** The number in international form ("+919822012345"), if it is a valid one of that very country. */
export function toInternationalNumber(text: string, country: CountryCode): string | undefined {
  const parsed = parse(text, country);
  return parsed?.country === country && parsed.isValid() ? parsed.number : undefined;
}

/** Unlike `isValidNumber`, refuses a foreign number that is typed with its own calling code. */
export const isValidPhoneNumber = (text: string, country: CountryCode) =>
  toInternationalNumber(text, country) !== undefined;

export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);
