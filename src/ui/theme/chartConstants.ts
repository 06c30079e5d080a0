import { ASSETS_URL } from '@/core/env/constants';
export const REGENERATION_HISTORY_MAP_ICONS = {
  START_TRIP: `${ASSETS_URL}images/markers/start-trip.svg`,
  END_TRIP: `${ASSETS_URL}images/markers/end-trip.svg`,
  PARKED_REGEN: `${ASSETS_URL}images/markers/parked-regeneration.svg`,
} as const;
