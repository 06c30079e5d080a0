// The smaller tables check little but a number's length.
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** One or more digits and nothing else. */
export const isNumberOnly = (value: unknown) => /^\d+$/.test(String(value));

/** The whole text must be the number. */
const parse = (text: string, defaultCountry: CountryCode) =>
  parsePhoneNumberFromString(text, { defaultCountry, extract: false });

/** A number without a calling code is read as one of the country's own. */
export const isValidNumber = (text: string, country: CountryCode) => parse(text, country)?.isValid() ?? false;

/** The number in international form ("+919822012345"), if it is a valid one of that very country. */
export function toInternationalNumber(text: string, country: CountryCode): string | undefined {
  const parsed = parse(text, country);
  return parsed?.country === country && parsed.isValid() ? parsed.number : undefined;
}

/** Unlike `isValidNumber`, refuses a foreign number that is typed with its own calling code. */
export const isValidPhoneNumber = (text: string, country: CountryCode) =>
  toInternationalNumber(text, country) !== undefined;

export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);
