import { HOTSPOT_PASSWORD } from './camera/Cameras';

export const PLACES_KEY = 'sandbox-maps-key';
export const PUSH_APP_ID = '5a4db0c5-0000-4000-8000-000000000001';

/** The build settings that point the app at a sandbox on this port. */
export function buildSettingsFor(port: number): Record<string, string> {
  const origin = `http://localhost:${port}`;
  const broker = `ws://localhost:${port}/mqtt`;
  return {
    BASE_URL: `${origin}/in/`,
    US_BASE_URL: `${origin}/us/`,
    EU_API_BASE_URL: `${origin}/eu/`,
    MQTT_URL: `${broker}/in/`,
    US_MQTT_URL: `${broker}/us/`,
    EU_MQTT_URL: `${broker}/eu/`,
    ASSETS_URL: `${origin}/assets/`,
    FLAGS_URL: `${origin}/assets/flags/`,
    INFRA_STATUS_URL: `${origin}/status/`,
    MAPS_API_URL: `${origin}/places/`,
    MAPS_API_KEY: PLACES_KEY,
    SANDBOX_CAMERA_URL: `${origin}/camera/`,
    SANDBOX_GATEWAY_URL: `${origin}/gateway/`,
    CAMERA_HOTSPOT_PASSWORD: HOTSPOT_PASSWORD,
    // A browser keeps six connections to a host, and tiles that are still being painted would hold them all.
    SANDBOX_GROUND_URL: `http://127.0.0.1:${port}/assets/ground/`,
    SANDBOX_PUSH_URL: `${origin}/push/`,
    ONESIGNAL_APP_ID: PUSH_APP_ID,
    WEB_APP_DOMAIN: 'app.localhost',
    SHORT_LINK_DOMAIN: 'go.localhost',
    FRESHCHAT_APP_ID: 'sandbox-chat',
    FRESHCHAT_APP_KEY: 'sandbox-chat-key',
    FRESHCHAT_DOMAIN: `localhost:${port}`,
  };
}
