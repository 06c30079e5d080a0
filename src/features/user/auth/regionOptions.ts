import type { CountryCode } from 'libphonenumber-js/min';
import { buildConfig } from '@/core/env/buildConfig';
import {
  EU_API_BASE_URL,
  getRegionOfUrl,
  guessRegionByClock,
  type Region,
  US_BASE_URL,
} from '@/core/env/regions';

/** Where a person's data lies, with the country whose phone numbers are expected there. */
export interface RegionOption {
  id: string;
  /** Shown untranslated. */
  label: string;
  value: Region;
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
  REGION_OPTIONS.find(({ value }) => value === getRegionOfUrl(baseUrl)) ?? INDIA;

/** Nothing where the time zone doesn't speak against the region at hand. */
export const getRegionOfTimeZone = () => REGION_OPTIONS.find(({ value }) => value === guessRegionByClock());
