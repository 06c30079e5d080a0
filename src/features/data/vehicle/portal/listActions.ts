import { failureAction, flatAction } from '@/core/store/flatAction';
import type { FleetOptions, VehicleListBody, VehiclePage } from '@/features/data/vehicle/types/list';

/** One page with the account's own options, where the home list asks by its filters. */
export const getVehicleList = flatAction(
  'vehicle/GET_VEHICLE_LIST',
  (body?: VehicleListBody, extra?: { setFirstVehicle?: boolean; payload?: { lastLoc?: boolean } }) => ({
    body,
    ...extra,
  }),
);

export const getAllVehicles = flatAction(
  'vehicle/GET_ALL_VEHICLES',
  (body?: VehicleListBody, options?: FleetOptions) => ({ body, options }),
);

/** All vehicles, shown page by page as they come. */
export const getBufferedVehicleList = flatAction(
  'vehicle/GET_BUFFERED_VEHICLES',
  (body?: VehicleListBody, options?: FleetOptions) => ({ body, options }),
);

export const setBuffering = flatAction('vehicle/SET_BUFFERING', (value: boolean) => ({ value }));

export const setHashedVehicls = flatAction(
  'vehicle/SET_HASHED_VEHICLS',
  (data?: VehiclePage, viewNearbyVehicles?: boolean) => ({ data, viewNearbyVehicles }),
);

/** A page that takes the place of the listed one. */
export const getVehiclListPaginationSuccess = flatAction(
  'vehicle/GET_PAGEINATED_VEHICLE_LIST_SUCCESS',
  (data?: VehiclePage) => ({ data }),
);

export const getVehiclListPaginationFailed = failureAction('vehicle/GET_PAGEINATED_VEHICLE_LIST_FAILED');
