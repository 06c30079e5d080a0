import type { AppState } from '@/core/store/appState';

/** Whether the vehicle in focus has a record; unlike the record itself, this rarely changes. */
export const selectIsVehicleHeld = ({ vehicle }: AppState) =>
  Boolean(vehicle?.vehicleList.hashedVehicles[vehicle.currentVehicle ?? '']);
