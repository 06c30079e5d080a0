import { distanceBetween } from '@/core/geo/distance';
import { isPlace, toCoordinate } from '@/core/geo/toCoordinate';
import type { VehicleRecord } from '@/core/records/vehicle';
import type { AppState } from '@/core/store/appState';
import { latest } from '@/core/store/workers';
import {
  calculateNearbyVehiclesDistance,
  calculateNearbyVehiclesDistanceFailure,
  calculateNearbyVehiclesDistanceSuccess,
  getNearestGeofences,
  getNearestGeofencesSuccess,
} from '@/features/data/geofenceList/portal/geofenceActions';
import { getNearestGeofencesError } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceRecord, LocalNearestEntry } from '@/features/data/geofenceList/types';
import type { VehiclesById } from '@/features/data/vehicle/types/list';
import type { Coordinate } from '@/platform/map/types';
import { findNearest } from '../findNearest';
import { getGeofenceIds, getHashedGeofences } from '../state/selectors';

const NO_VEHICLES: VehiclesById = {};
const NO_IDS: string[] = [];

const getHashedVehicles = ({ vehicle }: AppState) => vehicle?.vehicleList.hashedVehicles ?? NO_VEHICLES;
const getVehicleIds = ({ vehicle }: AppState) => vehicle?.vehicleList.list ?? NO_IDS;

type Records = Record<string, GeofenceRecord>;

const distanceOrInfinity = (from?: Coordinate, to?: Coordinate) =>
  from?.latitude && to?.latitude ? distanceBetween(from, to) : Infinity;

/** Keeps the order of equal distances, infinite ones too, whose difference is no number. */
const byDistance = (one: { distance: number }, other: { distance: number }) =>
  one.distance - other.distance || 0;

/** A vehicle's `location` begins with the longitude. */
const pointOf = ({ location }: VehicleRecord): Coordinate | undefined =>
  location?.length === 2 ? { latitude: location[1], longitude: location[0] } : undefined;

const toEntry = ({ id, fence_center }: GeofenceRecord, distance: number): LocalNearestEntry => ({
  id,
  distance,
  location: { lat: fence_center?.latitude, lng: fence_center?.longitude },
});

/** Names a geofence without a centre too, when there is no other. */
function nearestToOne(state: AppState, records: Records, vehicleId: string) {
  const vehicle = getHashedVehicles(state)[vehicleId];
  if (!vehicle) throw new Error(`The store has no vehicle ${vehicleId}.`);
  const point = pointOf(vehicle);
  const [nearest] = Object.values(records)
    .map((geofence) => toEntry(geofence, distanceOrInfinity(point, geofence.fence_center)))
    .sort(byDistance);
  return point && nearest ? [[vehicleId, nearest] as const] : [];
}

function nearestToAll(state: AppState, records: Records) {
  const geofences = getGeofenceIds(state).flatMap((id) => records[id] ?? []);
  return Object.values(getHashedVehicles(state)).flatMap((vehicle) => {
    const point = vehicle.geofence?.inhub ? undefined : pointOf(vehicle);
    const nearest = point ? findNearest(geofences, point, 1) : [];
    return nearest.map(({ geofence, distance }) => [vehicle.id, toEntry(geofence, distance)] as const);
  });
}

function distancesFrom(center: Coordinate, state: AppState) {
  return getVehicleIds(state)
    .map((id) => {
      const { last_state, tag } = getHashedVehicles(state)[id] ?? {};
      if (!last_state) throw new Error(`The vehicle ${id} has no last state.`);
      return { id, distance: distanceOrInfinity(center, toCoordinate(last_state.loc)), tag };
    })
    .sort(byDistance);
}

/** These ask nobody: they work with what the store holds. */
export const distanceWorkers = [
  latest(getNearestGeofences, ({ geofences, vehicleId }, { dispatch, getState }) => {
    const state = getState();
    const records = geofences?.entities.geofences ?? getHashedGeofences(state);
    try {
      const entries = vehicleId ? nearestToOne(state, records, vehicleId) : nearestToAll(state, records);
      if (entries.length > 0) dispatch(getNearestGeofencesSuccess(Object.fromEntries(entries)));
    } catch (failure) {
      dispatch(getNearestGeofencesError(failure));
    }
  }),

  latest(calculateNearbyVehiclesDistance, ({ geofenceData }, { dispatch, getState }) => {
    const center = geofenceData.fence_center ?? geofenceData.center;
    try {
      if (!center) throw new Error('The geofence has no centre.');
      const list = isPlace(center) ? distancesFrom(center, getState()) : [];
      if (list.length > 0) dispatch(calculateNearbyVehiclesDistanceSuccess(list));
    } catch (failure) {
      dispatch(calculateNearbyVehiclesDistanceFailure(failure));
    }
  }),
];
