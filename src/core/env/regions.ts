import { getConfig } from '@/core/config/configStore';
import { buildConfig } from './buildConfig';
import { runtimeEnvironment } from './runtimeEnvironment';

export const { US_BASE_URL, EU_API_BASE_URL, US_MQTT_URL, EU_MQTT_URL } = buildConfig;

/** Every text contains the empty one, so a region without an address matches nothing. */
function belongsTo(baseUrl: string | undefined, regionUrl: string): boolean {
  const address = regionUrl.replace(/\/$/, '');
  return address !== '' && Boolean(baseUrl?.includes(address));
}

export const isAmericanUrl = (baseUrl: string | undefined) => belongsTo(baseUrl, US_BASE_URL);
export const isEuropeanUrl = (baseUrl: string | undefined) => belongsTo(baseUrl, EU_API_BASE_URL);

export const isAmericanApi = () => isAmericanUrl(getConfig().baseUrl);
export const isEuropeanApi = () => isEuropeanUrl(getConfig().baseUrl);

/** Points the live feed at the broker of the region that the configured base URL belongs to. */
export function applyRegionMqttUrl(): void {
  if (isAmericanApi()) runtimeEnvironment.MQTT_URL = US_MQTT_URL;
  else if (isEuropeanApi()) runtimeEnvironment.MQTT_URL = EU_MQTT_URL;
  else runtimeEnvironment.MQTT_URL = buildConfig.MQTT_URL;
}
