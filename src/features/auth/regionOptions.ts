import type { CountryCode } from 'libphonenumber-js/min';
import { buildConfig } from '@/core/env/buildConfig';
import { EU_API_BASE_URL, US_BASE_URL } from '@/core/env/regions';
import { isEuropeanUnionTimezones, isNorthAmericanTimezone } from '@/core/env/timeZones';

/** Where a person's data lies, with the country whose phone numbers are expected there. */
export interface RegionOption {
  id: string;
  /** Shown untranslated. */
  label: string;
  value: 'in' | 'us' | 'eu';
  baseUrl: string;
  country: CountryCode;
  countryNumber: string;
}

const INDIA: RegionOption = {
  id: '0',
  label: 'India',
  value: 'in',
  baseUrl: buildConfig.BASE_URL,
  country: 'IN',
  countryNumber: '+91',
};
const USA: RegionOption = {
  id: '1',
  label: 'USA',
  value: 'us',
  baseUrl: US_BASE_URL,
  country: 'US',
  countryNumber: '+1',
};
const EU: RegionOption = {
  id: '2',
  label: 'EU',
  value: 'eu',
  baseUrl: EU_API_BASE_URL,
  country: 'GB',
  countryNumber: '+44',
};

export const REGION_OPTIONS: readonly RegionOption[] = [INDIA, USA, EU];

export const getRegion = (baseUrl: string | undefined) =>
  REGION_OPTIONS.find((option) => option.baseUrl === baseUrl) ?? INDIA;

/** Nothing where the time zone doesn't speak against the region at hand. */
export function getRegionOfTimeZone(): RegionOption | undefined {
  // One offset belongs to both continents.
  if (isEuropeanUnionTimezones()) return EU;
  return isNorthAmericanTimezone() ? USA : undefined;
}

/** What the closed list reads before anything was chosen in it. At the shared offset it names the other continent. */
export const getFirstRegionLabel = (baseUrl: string | undefined) =>
  (isNorthAmericanTimezone() ? USA : (getRegionOfTimeZone() ?? getRegion(baseUrl))).label;
