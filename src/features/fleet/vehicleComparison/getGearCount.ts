import type { AppState } from '@/core/store/appState';

/** Unknown until the vehicle's specification has come. */
export function getGearCount({ vehicleComparision, specs }: AppState, vehicleId: string) {
  const specId = vehicleComparision?.hashedSelectedVehicles[vehicleId]?.spec_id;
  return specs?.hashedSpecs[specId ?? '']?.no_of_gears;
}
