import type { AppState } from '@/core/store/appState';
import { GEOFENCE_INIT_STATE } from '@/features/data/geofenceList/state/geofence';
import type { VehiclesById } from '@/features/data/vehicle/types/list';

const NO_VEHICLES: VehiclesById = {};
const NO_IDS: string[] = [];

export const getHashedGeofences = ({ geofence = GEOFENCE_INIT_STATE }: AppState) => geofence.hashedGeofence;
export const getGeofenceIds = ({ geofence = GEOFENCE_INIT_STATE }: AppState) => geofence.list;
export const getHashedVehicles = ({ vehicle }: AppState) =>
  vehicle?.vehicleList.hashedVehicles ?? NO_VEHICLES;
export const getVehicleIds = ({ vehicle }: AppState) => vehicle?.vehicleList.list ?? NO_IDS;
