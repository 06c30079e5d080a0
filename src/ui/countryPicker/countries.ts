import type { CountryCode } from 'libphonenumber-js/min';
import { COUNTRY_FACTS } from './countryFacts';

export interface Country {
  country: CountryCode;
  name: string;
  /** With its "+". */
  callingCode: string;
  /** Under which it stands in the alphabet. */
  letter: string;
}

const withoutAccents = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');

const codes = Object.keys(COUNTRY_FACTS) as CountryCode[];

export const COUNTRIES: readonly Country[] = codes.map((country) => {
  const [name, callingCode] = COUNTRY_FACTS[country];
  return { country, name, callingCode, letter: withoutAccents(name).charAt(0) };
});

export const LETTERS = [...new Set(COUNTRIES.map(({ letter }) => letter))];

/** By the beginning of a word of the name, or by the calling code with or without its "+". */
export function findCountries(search: string): readonly Country[] {
  const needle = withoutAccents(search.trim().toLowerCase());
  if (!needle) return COUNTRIES;
  return COUNTRIES.filter(
    ({ name, callingCode }) =>
      ` ${withoutAccents(name.toLowerCase())}`.includes(` ${needle}`) ||
      callingCode.replace(/^\+/, '').startsWith(needle.replace(/^\+/, '')),
  );
}
