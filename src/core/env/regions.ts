import { getConfig } from '@/core/config/configStore';
import { buildConfig } from './buildConfig';
import { runtimeEnvironment } from './runtimeEnvironment';
import { isEuropeanUnionTimezones, isNorthAmericanTimezone } from './timeZones';

export const { US_BASE_URL, EU_API_BASE_URL, US_MQTT_URL, EU_MQTT_URL } = buildConfig;

/** Every text contains the empty one, so a region without an address matches nothing. */
function belongsTo(baseUrl: string | undefined, regionUrl: string): boolean {
  const address = regionUrl.replace(/\/$/, '');
  return address !== '' && Boolean(baseUrl?.includes(address));
}

export type Region = 'in' | 'us' | 'eu';

export const BASE_URLS: Readonly<Record<Region, string>> = {
  in: buildConfig.BASE_URL,
  us: US_BASE_URL,
  eu: EU_API_BASE_URL,
};

/** The one rule for where a session is. What belongs to no other region is India's. */
export function getRegionOfUrl(baseUrl: string | undefined): Region {
  if (belongsTo(baseUrl, US_BASE_URL)) return 'us';
  return belongsTo(baseUrl, EU_API_BASE_URL) ? 'eu' : 'in';
}

/** Only a guess, for where no session says more. Nothing where the clock points to neither continent. */
export function guessRegionByClock(): Region | undefined {
  // One offset belongs to both continents.
  if (isEuropeanUnionTimezones()) return 'eu';
  return isNorthAmericanTimezone() ? 'us' : undefined;
}

export const isAmericanUrl = (baseUrl: string | undefined) => getRegionOfUrl(baseUrl) === 'us';
export const isEuropeanUrl = (baseUrl: string | undefined) => getRegionOfUrl(baseUrl) === 'eu';

export const isAmericanApi = () => isAmericanUrl(getConfig().baseUrl);
export const isEuropeanApi = () => isEuropeanUrl(getConfig().baseUrl);

const BROKERS: Record<Region, string> = { in: buildConfig.MQTT_URL, us: US_MQTT_URL, eu: EU_MQTT_URL };

/** Points the live feed at the broker of the region that the configured base URL belongs to. */
export function applyRegionMqttUrl(): void {
  runtimeEnvironment.MQTT_URL = BROKERS[getRegionOfUrl(getConfig().baseUrl)];
}
