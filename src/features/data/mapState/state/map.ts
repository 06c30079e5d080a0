import { createAction } from '@reduxjs/toolkit';
import type { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { accountChanged } from '@/core/store/accountChanged';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import type { NearbyHub } from '@/features/data/geofenceList/types';
import type { MapVehicleFilters } from '@/features/data/vehicle/types/list';
import type { Region } from '@/platform/map/types';

export type MapId = typeof MAIN_MAP_PAGE;

/** The cards that can float over a service area. */
export const FLOATING_MAP_INFO = { OTV_CENTER: 'OTV_CENTER', OTV_VEHICLE: 'OTV_VEHICLE' } as const;
export type FloatingMapInfo = keyof typeof FLOATING_MAP_INFO;

/** Which vehicles and layers the maps show. The vehicle requests look for further filters in it. */
export interface MapFilterValue extends MapVehicleFilters {
  /** The tab "Other Territory Vehicles" is chosen, on the maps and in the vehicle list. */
  otv: boolean;
  query: string;
  showServiceArea: boolean;
  showGeofence: boolean;
  showVehicleTag: boolean;
  [filter: string]: unknown;
}

export interface MapPageRecord {
  filterValue: MapFilterValue;
  selectedStateFilter: string;
}

interface MapState extends Partial<Record<MapId, MapPageRecord>> {
  /** The vehicle's map replays its past. */
  mapHistoryVisible: boolean;
  /** The replay shows driving modes instead of its summary. */
  multimodesVisible: boolean;
  /** The user has moved the vehicle's map, which then stops following. The fleet map has a flag of its own. */
  isRegionChanged: boolean;
  /** Where either map last came to rest; only the geofences around it are drawn. */
  geofenceRegion: Region | null;
  selectedGeofence: string | null;
  floatingMapInfo?: FloatingMapInfo | null;
  showLiveInfoWindow?: boolean;
  nearbyHubsVisible: boolean;
  /** Of the chosen hub in `nearbyHubsToVehicle`. */
  currentGeofenceIndex: number | null;
  nearbyHubsToVehicle: NearbyHub[] | null;
}

declare module '@/core/store/appState' {
  interface AppState {
    map?: MapState;
  }
}

const initialState: MapState = {
  mapHistoryVisible: false,
  multimodesVisible: false,
  isRegionChanged: false,
  geofenceRegion: null,
  selectedGeofence: null,
  nearbyHubsVisible: false,
  currentGeofenceIndex: null,
  nearbyHubsToVehicle: null,
};

const FRESH_PAGE: MapPageRecord = {
  filterValue: { otv: false, query: '', showServiceArea: true, showGeofence: true, showVehicleTag: true },
  selectedStateFilter: '',
};

export const initializeMap = createAction(
  'map-module/INITIALIZE_MAP',
  (mapId: MapId, accountId?: string) => ({
    payload: { mapId, accountId },
  }),
);
/** Lays the fields over the map's filter value. */
export const setMapFilterValue = createAction(
  'filter/SET_MAP_FILTER_VALUE',
  (mapId: MapId, fields: Partial<MapFilterValue>) => ({ payload: fields, meta: { mapId } }),
);
export const setMapHistoryVisible = createAction<boolean>('map-module/SET_MAP_HISTORY_VISIBLE');
export const setMultimodesVisible = createAction<boolean>('map-module/SET_MULTIMODES_VISIBLE');
export const setRegionChanged = createAction<boolean>('map-module/SET_REGION_CHANGED');
export const setGeofenceRegion = createAction<Region>('map-module/SET_GEOFENCE_REGION');
export const setSelectedGeofence = createAction<string | null>('map-module/SET_SELECTED_GEOFENCE');
export const setFloatingMapInfo = createAction<FloatingMapInfo | null>('map-module/SET_FLOATING_MAP_INFO');
export const setLiveInfoWindow = createAction<boolean>('map-module/SET_LIVE_INFO_WINDOW');
export const setNearbyHubsVisible = createAction<boolean>('map-module/SET_NEARBY_HUBS_VISIBLE');
export const setCurrentGeofenceIndex = createAction<number | null>('map-module/SET_CURRENT_GEOFENCE_INDEX');
export const setNearbyHubsToVehicle = createAction<NearbyHub[] | null>(
  'map-module/SET_NEARBY_HUBS_TO_VEHICLE',
);

const on = casesOf<MapState>();

export const mapReducer = caseReducer(initialState, [
  on(initializeMap, (_, { payload }) => ({ [payload.mapId]: FRESH_PAGE })),
  on(setMapFilterValue, (state, { payload, meta: { mapId } }) => {
    const page = state[mapId];
    return page && { [mapId]: { ...page, filterValue: { ...page.filterValue, ...payload } } };
  }),
  on(setMapHistoryVisible, (_, { payload }) => ({ mapHistoryVisible: payload })),
  on(setMultimodesVisible, (_, { payload }) => ({ multimodesVisible: payload })),
  on(setRegionChanged, (_, { payload }) => ({ isRegionChanged: payload })),
  on(setGeofenceRegion, (_, { payload }) => ({ geofenceRegion: payload })),
  on(setSelectedGeofence, (_, { payload }) => ({ selectedGeofence: payload })),
  on(accountChanged, () => ({ floatingMapInfo: null })),
  on(setFloatingMapInfo, (_, { payload }) => ({ floatingMapInfo: payload })),
  on(setLiveInfoWindow, (_, { payload }) => ({ showLiveInfoWindow: payload })),
  on(setNearbyHubsVisible, (_, { payload }) => ({ nearbyHubsVisible: payload })),
  on(setCurrentGeofenceIndex, (_, { payload }) => ({ currentGeofenceIndex: payload })),
  on(setNearbyHubsToVehicle, (_, { payload }) => ({ nearbyHubsToVehicle: payload })),
]);
