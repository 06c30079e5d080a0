import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { ListPaging } from '@/core/store/listPaging';
import type { Coordinate } from '@/platform/map/types';
import type {
  GeofenceListFilters,
  GeofenceRecord,
  GeofenceTypesAnswer,
  LocalNearestEntry,
  NearestGeofenceDistance,
  NearestGeofenceOptions,
  NearestGeofences,
  VehicleDistance,
} from '../types';
import type { NormalisedGeofences } from './normalizeGeofences';

/** The account's geofences, hubs among them. */
export interface GeofenceState {
  list: string[];
  hashedGeofence: Record<string, GeofenceRecord>;
  filter: { psize: number; pnum: number };
  paging: ListPaging;
  geofenceTypes: Record<string, unknown>;
  currentGeofence: GeofenceRecord | null;
  loading: boolean;
  /** After a failure too: only `error` tells that from an account without geofences. */
  loaded: boolean;
  error: unknown;
  hashedNearestGeofences?: Record<string, NearestGeofenceDistance[] | LocalNearestEntry>;
  nearbyVehicleDistances?: VehicleDistances;
}

interface VehicleDistances {
  /** Stays set when there is nothing to work out. */
  calculating?: boolean;
  calculated?: boolean;
  list?: VehicleDistance[];
  error?: unknown;
  [key: string]: unknown;
}

export const GEOFENCE_INIT_STATE: GeofenceState = {
  list: [],
  hashedGeofence: {},
  filter: { psize: 100, pnum: 1 },
  paging: {},
  geofenceTypes: {},
  currentGeofence: null,
  loading: false,
  loaded: false,
  error: null,
};

const withFilters = (filters?: GeofenceListFilters) => ({ filters });

export const getGeofenceList = flatAction('geofence/GET_GEOFENCE_LIST', withFilters);
export const getGeofenceListSuccess = flatAction(
  'geofence/GET_GEOFENCE_LIST_SUCCESS',
  (data: NormalisedGeofences) => ({ data }),
);
export const getGeofenceListFailed = failureAction('geofence/GET_GEOFENCE_LIST_FAILED');

export const getGeofenceType = flatAction('geofence/GET_GEOFENCE_TYPE', withFilters);
export const getGeofenceTypeSuccess = flatAction(
  'geofence/GET_GEOFENCE_TYPE_SUCCESS',
  (data: GeofenceTypesAnswer) => ({ data }),
);
export const getGeofenceTypeFailed = failureAction('geofence/GET_GEOFENCE_TYPE_FAILED');

export const setCurrentGeofence = flatAction(
  'geofence/SET_CURRENT_GEOFENCE',
  (data: GeofenceRecord | null) => ({ data }),
);

export const getNearByGeofenceDistance = flatAction(
  'geofence/GET_NEARBY_GEOFENCE_DISTANCE',
  (options: NearestGeofenceOptions) => ({ options }),
);
export const getNearByGeofenceDistanceAppend = flatAction(
  'geofence/GET_NEARBY_GEOFENCE_APPEND',
  (result?: NearestGeofences) => ({ result }),
);
export const getNearestGeofencesError = failureAction('geofence/GET_NEAREST_GEOFENCES_FAILURE');
export const getNearestGeofences = flatAction(
  'geofence/GET_NEAREST_GEOFENCES',
  (geofences?: NormalisedGeofences, vehicleId?: string) => ({ geofences, vehicleId }),
);
export const getNearestGeofencesSuccess = flatAction(
  'geofence/GET_NEAREST_GEOFENCES_SUCCESS',
  (geofences: Record<string, LocalNearestEntry>) => ({ geofences }),
);

export const calculateNearbyVehiclesDistance = flatAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE',
  (geofenceData: { fence_center?: Coordinate; center?: Coordinate }) => ({ geofenceData }),
);
export const calculateNearbyVehiclesDistanceSuccess = flatAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE_SUCCESS',
  (list: VehicleDistance[]) => ({ list }),
);
export const calculateNearbyVehiclesDistanceFailure = failureAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE_FAILURE',
);
export const setNearbyVehiclesList = flatAction(
  'geofence/SET_NEARBY_VEHICLES_LIST',
  (key: string, value: unknown) => ({ key, value }),
);

const withDistances = ({ nearbyVehicleDistances }: GeofenceState, fields: VehicleDistances) => ({
  nearbyVehicleDistances: { ...nearbyVehicleDistances, ...fields },
});

const on = casesOf<GeofenceState>();

export const geofenceReducer = caseReducer(GEOFENCE_INIT_STATE, [
  on(getGeofenceList, () => ({ loading: true, loaded: false, list: [], hashedGeofence: {} })),
  on(getGeofenceListSuccess, ({ hashedGeofence }, { data: { list, paging, entities } }) => ({
    list,
    hashedGeofence: { ...hashedGeofence, ...entities.geofences },
    paging,
    loaded: true,
    loading: false,
    error: null,
  })),
  on(getGeofenceListFailed, (_state, { error }) => ({
    loaded: true,
    loading: false,
    list: [],
    hashedGeofence: {},
    error,
  })),
  on(getGeofenceType, () => ({ geofenceTypes: {} })),
  on(getGeofenceTypeSuccess, (_state, { data }) => ({ geofenceTypes: data.result?.types ?? {} })),
  on(getGeofenceTypeFailed, () => ({ geofenceTypes: {} })),
  on(setCurrentGeofence, (_state, { data }) => ({ currentGeofence: data })),
  on(getNearByGeofenceDistanceAppend, ({ hashedNearestGeofences }, { result }) => ({
    hashedNearestGeofences: { ...hashedNearestGeofences, ...result },
  })),
  on(getNearestGeofencesSuccess, ({ hashedNearestGeofences }, { geofences }) => ({
    hashedNearestGeofences: { ...hashedNearestGeofences, ...geofences },
  })),
  on(calculateNearbyVehiclesDistance, (state) => withDistances(state, { calculating: true })),
  on(calculateNearbyVehiclesDistanceSuccess, (state, { list }) =>
    withDistances(state, { calculating: false, calculated: true, list }),
  ),
  on(calculateNearbyVehiclesDistanceFailure, (state, { error }) =>
    withDistances(state, { calculating: false, calculated: false, error }),
  ),
  on(setNearbyVehiclesList, (state, { key, value }) => withDistances(state, { [key]: value })),
]);
