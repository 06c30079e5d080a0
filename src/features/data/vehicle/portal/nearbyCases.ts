/*
 * Stores the radius and the nearby view's switch as given, each replacing its earlier value.
 */
import { on } from '../state/cases/on';
import { setViewNearbyVehiclesState, updateNearbyVehicleRadius } from './nearbyActions';

export const nearbyCases = [
  on(updateNearbyVehicleRadius, (_, { payload }) => ({ nearbyVehicleRadius: payload })),
  on(setViewNearbyVehiclesState, (_, { payload }) => ({ viewNearbyVehicles: payload })),
];
