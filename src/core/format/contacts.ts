// The smaller tables check little but a number's length.
import { type CountryCode, isValidPhoneNumber } from 'libphonenumber-js/max';

/** One or more digits and nothing else. */
export const isNumberOnly = (value: unknown) => /^\d+$/.test(String(value));

/** A number without a calling code is read as one of the country's own. */
export const isValidNumber = (text: string, country: CountryCode) => isValidPhoneNumber(text, country);

export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);
