import { casesOf } from '@/core/store/caseReducer';
import type { GeofenceState, VehicleDistances } from '../state/geofence';
import * as actions from './geofenceActions';

const on = casesOf<GeofenceState>();

const withDistances = ({ nearbyVehicleDistances }: GeofenceState, fields: VehicleDistances) => ({
  nearbyVehicleDistances: { ...nearbyVehicleDistances, ...fields },
});

export const portalCases = [
  on(actions.setCurrentGeofence, (_state, { data }) => ({ currentGeofence: data })),
  on(actions.getNearestGeofencesSuccess, ({ hashedNearestGeofences }, { geofences }) => ({
    hashedNearestGeofences: { ...hashedNearestGeofences, ...geofences },
  })),
  on(actions.calculateNearbyVehiclesDistance, (state) => withDistances(state, { calculating: true })),
  on(actions.calculateNearbyVehiclesDistanceSuccess, (state, { list }) =>
    withDistances(state, { calculating: false, calculated: true, list }),
  ),
  on(actions.calculateNearbyVehiclesDistanceFailure, (state, { error }) =>
    withDistances(state, { calculating: false, calculated: false, error }),
  ),
  on(actions.setNearbyVehiclesList, (state, { key, value }) => withDistances(state, { [key]: value })),
];
