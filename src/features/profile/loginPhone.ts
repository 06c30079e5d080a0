import type { CountryCode } from 'libphonenumber-js/min';
import { isAmericanApi, isEuropeanApi } from '@/core/env/regions';
import { isEuropeanUnionTimezones, isNorthAmericanTimezone } from '@/core/env/timeZones';
import type { UserRecord } from '@/core/records/user';

export type Region = 'us' | 'eu' | 'in';

/** Where this phone is at home: by the session's region or, failing that, by its clock. */
export function getHomeRegion(): Region {
  if (isAmericanApi() || isNorthAmericanTimezone()) return 'us';
  return isEuropeanApi() || isEuropeanUnionTimezones() ? 'eu' : 'in';
}

const CALLING_CODES: Record<Region, string> = { us: '+1', eu: '+44', in: '+91' };
const COUNTRIES: Record<string, CountryCode | undefined> = { '+91': 'IN', '+44': 'GB' };

/** The phone that a person signs in with, and the country that it is entered under. */
export function getLoginPhone(user: UserRecord, region: Region) {
  const { phone = '', country_code: callingCode, is_verified: isVerified = false } = user.phone_obj ?? {};
  const countryCode = phone && callingCode ? `+${callingCode}` : CALLING_CODES[region];
  return { phone, isVerified, countryCode, country: COUNTRIES[countryCode] ?? 'US' };
}
