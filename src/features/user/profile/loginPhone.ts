import type { CountryCode } from 'libphonenumber-js/min';
import { getConfig } from '@/core/config/configStore';
import { getRegionOfUrl, guessRegionByClock, type Region } from '@/core/env/regions';
import type { UserRecord } from '@/core/records/user';

/** Where this phone is at home: by the session's region or, failing that, by its clock. */
export function getHomeRegion(): Region {
  const region = getRegionOfUrl(getConfig().baseUrl);
  return region === 'in' ? (guessRegionByClock() ?? region) : region;
}

const CALLING_CODES: Record<Region, string> = { us: '+1', eu: '+44', in: '+91' };
const COUNTRIES: Record<string, CountryCode | undefined> = { '+91': 'IN', '+44': 'GB' };

/** The phone that a person signs in with, and the country that it is entered under. */
export function getLoginPhone(user: UserRecord, region: Region) {
  const { country_code: callingCode, ...given } = user.phone_obj ?? {};
  const phone = String(given.phone ?? '');
  const countryCode = phone && callingCode ? `+${callingCode}` : CALLING_CODES[region];
  return {
    phone,
    isVerified: Boolean(given.is_verified),
    countryCode,
    country: COUNTRIES[countryCode] ?? 'US',
  };
}
