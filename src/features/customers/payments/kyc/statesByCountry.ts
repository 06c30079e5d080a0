import { allCountries } from 'country-region-data';
import { countryNames } from './countries';

/** The billing system knows some of them by their older names. */
const STATES_OF_INDIA = [
  'Andaman and Nicobar Islands',
  'Andhra Pradesh',
  'Arunachal Pradesh',
  'Assam',
  'Bihar',
  'Chandigarh',
  'Chhattisgarh',
  'Dadra and Nagar Haveli',
  'Daman and Diu',
  'Delhi',
  'Goa',
  'Gujarat',
  'Haryana',
  'Himachal Pradesh',
  'Jammu and Kashmir',
  'Jharkhand',
  'Karnataka',
  'Kerala',
  'Ladakh',
  'Lakshadweep',
  'Madhya Pradesh',
  'Maharashtra',
  'Manipur',
  'Meghalaya',
  'Mizoram',
  'Nagaland',
  'Orissa',
  'Pondicherry',
  'Punjab',
  'Rajasthan',
  'Sikkim',
  'Tamil Nadu',
  'Telangana',
  'Tripura',
  'Uttaranchal',
  'Uttar Pradesh',
  'West Bengal',
];

/** The library's codes of the countries that it names differently. */
const CODES: Record<string, string | undefined> = {
  Brunei: 'BN',
  'Congo, Democratic Republic': 'CD',
  'Congo, Republic of the': 'CG',
  "Cote d'Ivoire": 'CI',
  'East Timor': 'TL',
  Gambia: 'GM',
  Iran: 'IR',
  Macedonia: 'MK',
  Micronesia: 'FM',
  'North Korea': 'KP',
  Russia: 'RU',
  'Sao Tome': 'ST',
  'South Korea': 'KR',
  Swaziland: 'SZ',
  Syria: 'SY',
  Tanzania: 'TZ',
  Venezuela: 'VE',
};

function findStates(country: string): string[] {
  if (country === 'India') return STATES_OF_INDIA;
  const [, , regions = []] =
    allCountries.find(([name, code]) => name === country || code === CODES[country]) ?? [];
  return regions.map(([name]) => name);
}

export const statesByCountry: Readonly<Record<string, readonly string[] | undefined>> = Object.fromEntries(
  countryNames.map((country) => [country, findStates(country)]),
);
