import * as actions from '../actions/nearby';
import { failedWith, LOADED, LOADING } from '../initialState';
import { on, within } from './on';

const onSearch = within('nearbyVehicles');

export const nearbyCases = [
  on(actions.getNearbyVehicles, (_, { payload: { vehicleId } }) => ({
    nearbyVehicles: { vehicleId, list: [], ...LOADING },
  })),
  onSearch(actions.getNearbyVehiclesSuccess, (_, { payload }) => ({ list: payload, ...LOADED })),
  onSearch(actions.getNearbyVehiclesFailed, (_, { payload }) => ({ list: [], ...failedWith(payload) })),
  on(actions.toggleNearbyVehiclesVisible, (_, { value }) => ({ nearbyVehiclesVisible: value })),
  on(actions.toggleNearbyVehiclesModalVisible, (_, { value }) => ({ nearbyVehiclesModalVisible: value })),
];
