import { buildConfig } from './buildConfig';

/**
 * Addresses that change while the app runs. The live feed reads `MQTT_URL` when it connects: sign-in has by then
 * put the region's broker there.
 */
export const runtimeEnvironment = {
  MQTT_URL: buildConfig.MQTT_URL,
  SOCKET_URL: buildConfig.SOCKET_URL,
};
