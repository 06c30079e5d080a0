import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { ListPaging } from '@/core/store/listPaging';
import { portalCases } from '../portal/geofenceCases';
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

export interface VehicleDistances {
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

export const getNearByGeofenceDistance = flatAction(
  'geofence/GET_NEARBY_GEOFENCE_DISTANCE',
  (options: NearestGeofenceOptions) => ({ options }),
);
export const getNearByGeofenceDistanceAppend = flatAction(
  'geofence/GET_NEARBY_GEOFENCE_APPEND',
  (result?: NearestGeofences) => ({ result }),
);
export const getNearestGeofencesError = failureAction('geofence/GET_NEAREST_GEOFENCES_FAILURE');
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
  on(getNearByGeofenceDistanceAppend, ({ hashedNearestGeofences }, { result }) => ({
    hashedNearestGeofences: { ...hashedNearestGeofences, ...result },
  })),
  ...portalCases,
]);
