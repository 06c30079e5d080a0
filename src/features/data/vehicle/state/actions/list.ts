import { failureAction, flatAction } from '@/core/store/flatAction';
import type {
  FleetOptions,
  StateCounts,
  StatesCountQuery,
  VehicleListBody,
  VehiclePage,
} from '@/features/data/vehicle/types/list';

/**
 * The home list. It has no delay: a newer request aborts the one before it. `setFirstVehicle` puts the answer's first
 * vehicle in focus.
 */
export const getDebounceVehicleList = flatAction(
  'vehicle/GET_DEBOUNCE_VEHICLE_LIST',
  (body?: VehicleListBody, extra?: { setFirstVehicle?: boolean }) => ({ body, ...extra }),
);
export const getVehicleListSuccess = flatAction(
  'vehicle/GET_VEHICLE_LIST_SUCCESS',
  (data?: VehiclePage, viewNearbyVehicles?: boolean, viewInHubWithNearbyVehicles?: boolean) => ({
    data,
    viewNearbyVehicles,
    viewInHubWithNearbyVehicles,
  }),
);
/** A further page fails with `{ append: true, error }`, which keeps the list. */
export const getVehicleListFailed = flatAction('vehicle/GET_VEHICLE_LIST_FAILED', (error?: unknown) => ({
  error,
}));
export const resetVehicleList = flatAction('vehicle/RESET_VEHICLE_LIST');
export const getAllVehiclesForClustering = flatAction(
  'vehicle/GET_ALL_VEHICLES_MAP_CLUSTERING',
  (body?: VehicleListBody, options?: FleetOptions) => ({ body, options }),
);
export const getAllVehiclesForClusteringSuccess = flatAction(
  'vehicle/GET_ALL_VEHICLES_MAP_CLUSTERING_SUCCESS',
  (data?: VehiclePage) => ({ data }),
);
export const getAllVehiclesForClusteringFailed = failureAction(
  'vehicle/GET_ALL_VEHICLES_MAP_CLUSTERING_FAILED',
);

export const getVehicleStateCount = flatAction(
  'vehicle/Get_VEHICLE_STATES_COUNT',
  (body?: StatesCountQuery, extra?: object) => ({ body, ...extra }),
);
export const getVehicleStateCountSuccess = flatAction(
  'vehicle/Get_VEHICLE_STATES_COUNT_SUCCESS',
  (data?: { states?: StateCounts }) => ({ data }),
);
export const getVehicleStateCountFailed = failureAction('vehicle/Get_VEHICLE_STATES_COUNT_FAILED');
