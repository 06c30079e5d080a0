import * as actions from '../actions/nearby';
import { failedWith, LOADED, LOADING } from '../initialState';
import { on } from './on';

export const nearbyCases = [
  on(actions.getNearbyVehicles, () => ({ nearbyVehicles: { list: [], ...LOADING } })),
  on(actions.getNearbyVehiclesSuccess, (_, { payload }) => ({
    nearbyVehicles: { list: payload, ...LOADED },
  })),
  on(actions.getNearbyVehiclesFailed, (_, { payload }) => ({
    nearbyVehicles: { list: [], ...failedWith(payload) },
  })),
  on(actions.toggleNearbyVehiclesVisible, (_, { value }) => ({ nearbyVehiclesVisible: value })),
  on(actions.toggleNearbyVehiclesModalVisible, (_, { value }) => ({ nearbyVehiclesModalVisible: value })),
];
