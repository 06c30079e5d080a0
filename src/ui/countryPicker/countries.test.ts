import { getCountryCallingCode } from 'libphonenumber-js/min';
import { COUNTRIES, findCountries } from './countries';

test("every country has the numbering plan's calling code", () => {
  const codes = COUNTRIES.map(({ country, callingCode }) => [country, callingCode]);
  expect(codes).toEqual(COUNTRIES.map(({ country }) => [country, `+${getCountryCallingCode(country)}`]));
});

test.each([
  ['aland', 'AX'],
  ['+971', 'AE'],
  ['kingdom', 'GB'],
])('"%s" finds %s first', (search, country) => {
  expect(findCountries(search)[0]?.country).toBe(country);
});
