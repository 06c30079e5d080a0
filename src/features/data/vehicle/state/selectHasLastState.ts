import type { AppState } from '@/core/store/appState';

/** Whether a vehicle is in focus and its tracker has been heard; unlike the state itself, this rarely changes. */
export const selectHasLastState = ({ vehicle }: AppState) =>
  Boolean(vehicle?.vehicleList.hashedVehicles[vehicle.currentVehicle ?? '']?.last_state);
