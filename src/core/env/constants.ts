import { buildConfig } from './buildConfig';

export const { ASSETS_URL, LIVE_KIT_API_BASE_URL } = buildConfig;

/** The last part of a live-feed topic, by which messages are routed. */
export const MQTT_EVENTS = {
  VEHICLE_LOC_DATA: 'vehicle_loc_data',
  STATE_CHANGE: 'state_change',
  VEHICLE_OBD_DATA: 'vehicle_obd_data',
  DTC_CHANGE: 'acc_with_acs',
  VEHICLE_HEALTH_CHANGE: 'vehicle_health_change',
  VEHICLE_REAL_TIME_CALCS: 'realtime_calcs',
} as const;

/** Stand in the addresses of windowed history requests until the window is known. */
export const START_TIME_PLACEHOLDER = '<start_time>';
export const END_TIME_PLACEHOLDER = '<end_time>';

/** A windowed history request asks for `SIZE_LIMIT` / packet size records a page. */
export const SIZE_LIMIT = 100;
export const PACKET_SIZE = 7;

/** Location history older than this (61 days) is read from archives. */
export const STORED_IN_MONGO_FOR_LAST = 5_270_400_000;
