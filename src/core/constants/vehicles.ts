import { ASSETS_URL } from '@/core/env/constants';

export const VEHICLE_STATUSES = {
  MOVING: 'MOVING',
  IDLING: 'IDLING',
  STOPPED: 'STOPPED',
  CHARGING: 'CHARGING',
  OFFLINE: 'OFFLINE',
  PARKED: 'PARKED',
  /** As it is shown; vehicle records say "NO_FIX". */
  NO_FIX: 'NO GPS',
  OUT_OF_NETWORK: 'OUT_OF_NETWORK',
  ON: 'ON',
  OFF: 'OFF',
} as const;

/** The vehicle map's key in the map state. */
export const MAIN_MAP_PAGE = 'main-map-page';

const PICTURES = `${ASSETS_URL}vehicle-comparison/`;

/** Pictures by vehicle type. */
export const VEHICLE_COMPARISON_URL: Readonly<Record<string, string> & { default: string }> = {
  cargo: `${PICTURES}cargo.png`,
  cement_mixer: `${PICTURES}cement_mixer.png`,
  transit_mixer: `${PICTURES}cement_mixer.png`,
  quarrix: `${PICTURES}quarrix.png`,
  sillant: `${PICTURES}sillant.png`,
  tipper_truck: `${PICTURES}tipper_truck.png`,
  truck: `${PICTURES}tipper_truck.png`,
  tractor_trailer: `${PICTURES}tractor_trailer.png`,
  bus: `${PICTURES}bus.png`,
  default: `${PICTURES}undefined_vehicle.png`,
};

/** Logos of the fuel-saving modes: the first partner maker's own, and everyone else's. */
export const FMSRudvalenLogo = `${ASSETS_URL}misc/drevant.png`;
export const FMSSavingLogo = `${ASSETS_URL}misc/fuel-saving-mode.png`;
