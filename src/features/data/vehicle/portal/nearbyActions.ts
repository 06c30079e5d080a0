/*
 * Builds the actions that carry the search radius and the nearby view's switch to `nearbyCases`.
 */
import { flatAction } from '@/core/store/flatAction';

export const updateNearbyVehicleRadius = flatAction(
  'vehicle/UPDATE_NEARBY_VEHICLE_RADIUS',
  (payload: number) => ({ payload }),
);

export const setViewNearbyVehiclesState = flatAction(
  'vehicle/SET_VIEW_NEARBY_VEHICLES_STATE',
  (payload: boolean) => ({ payload }),
);
