import { flatAction } from '@/core/store/flatAction';
import type { NearbyVehicleEntry, NearbyVehiclesRequest } from '@/features/data/vehicle/types/nearby';

export const getNearbyVehicles = flatAction(
  'vehicle/GET_NEARBY_VEHICLES',
  (payload: NearbyVehiclesRequest) => ({ payload }),
);
export const getNearbyVehiclesSuccess = flatAction(
  'vehicle/GET_NEARBY_VEHICLES_SUCCESS',
  (payload: NearbyVehicleEntry[]) => ({ payload }),
);
export const getNearbyVehiclesFailed = flatAction(
  'vehicle/GET_NEARBY_VEHICLES_FAILED',
  (payload?: unknown) => ({ payload }),
);
export const toggleNearbyVehiclesVisible = flatAction(
  'vehicle/SET_NEARBY_VEHICLES_VISIBLE',
  (value: boolean) => ({ value }),
);
export const toggleNearbyVehiclesModalVisible = flatAction(
  'vehicle/SET_NEARBY_VEHICLES_MODAL_VISIBLE',
  (value: boolean) => ({ value }),
);
