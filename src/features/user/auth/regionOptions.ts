import type { CountryCode } from 'libphonenumber-js/min';
import { BASE_URLS, getRegionOfUrl, guessRegionByClock, type Region } from '@/core/env/regions';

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
  baseUrl: BASE_URLS.in,
  country: 'IN',
  countryNumber: '+91',
};
const USA: RegionOption = {
  id: '1',
  label: 'USA',
  value: 'us',
  baseUrl: BASE_URLS.us,
  country: 'US',
  countryNumber: '+1',
};
const EU: RegionOption = {
  id: '2',
  label: 'EU',
  value: 'eu',
  baseUrl: BASE_URLS.eu,
  country: 'GB',
  countryNumber: '+44',
};

export const REGION_OPTIONS: readonly RegionOption[] = [INDIA, USA, EU];

export const getRegion = (baseUrl: string | undefined) =>
  REGION_OPTIONS.find(({ value }) => value === getRegionOfUrl(baseUrl)) ?? INDIA;

/** Nothing where the time zone doesn't speak against the region at hand. */
export const getRegionOfTimeZone = () => REGION_OPTIONS.find(({ value }) => value === guessRegionByClock());
