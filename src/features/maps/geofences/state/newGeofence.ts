import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Coordinate } from '@/platform/map/types';

export type DrawingMode = 'polygon' | 'circle';

export interface Drawing {
  mode: DrawingMode;
  polygonPoints: Coordinate[];
  circleCenter: Coordinate | null;
  /** Metres. It outlives the circle, and serves the next. */
  circleMapRadius: number | null;
}

/** The geofence that is being made or changed. A searched place and typed coordinates exclude each other. */
export interface NewGeofenceState extends Drawing {
  circleScreenCenter: Coordinate | null;
  circleDiameter: number | null;
  searchedPlace: Coordinate | null;
  searchedPlaceName: string;
  latlngInput: { latlngModalVisible: boolean; latlngText: string; latlngValue: Coordinate | null };
  geofenceName: string;
  geofenceTag: string;
  hubMarked: boolean;
  /** The form says what it lacks, from the first time that it was refused. */
  checkValidity: boolean;
  /** Empty for a new geofence. */
  editingGeofenceId: string;
}

const NO_PLACE = { searchedPlace: null, searchedPlaceName: '' };
const NO_COORDINATES = { latlngText: '', latlngValue: null };
const NO_SEARCH = { ...NO_PLACE, latlngInput: { ...NO_COORDINATES, latlngModalVisible: false } };
const NO_SHAPE = { polygonPoints: [], circleCenter: null, circleScreenCenter: null, circleDiameter: null };

export const initialSliceState: NewGeofenceState = {
  ...NO_SHAPE,
  ...NO_SEARCH,
  mode: 'polygon',
  circleMapRadius: null,
  geofenceName: '',
  geofenceTag: '',
  hubMarked: true,
  checkValidity: false,
  editingGeofenceId: '',
};

const setter =
  <Field extends keyof NewGeofenceState>(field: Field) =>
  (state: NewGeofenceState, { payload }: PayloadAction<NewGeofenceState[Field]>) => {
    state[field] = payload;
  };

export const newGeofence = createSlice({
  name: 'newGeofence',
  initialState: initialSliceState,
  reducers: {
    setMode: setter('mode'),
    setPolygonPoints: setter('polygonPoints'),
    setCircleCenter: setter('circleCenter'),
    setCircleScreenCenter: setter('circleScreenCenter'),
    setCircleDiameter: setter('circleDiameter'),
    setCircleMapRadius: setter('circleMapRadius'),
    clearAllDrawings: (state) => ({ ...state, ...NO_SHAPE }),

    setSearchedPlace(state, { payload }: PayloadAction<Coordinate>) {
      state.searchedPlace = payload;
      Object.assign(state.latlngInput, NO_COORDINATES);
    },
    setSearchedPlaceName: setter('searchedPlaceName'),
    setLatLngText(state, { payload }: PayloadAction<string>) {
      Object.assign(state, NO_PLACE).latlngInput.latlngText = payload;
    },
    setLatLngValue(state, { payload }: PayloadAction<Coordinate>) {
      Object.assign(state, NO_PLACE).latlngInput.latlngValue = payload;
    },
    setLatlngModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.latlngInput.latlngModalVisible = payload;
    },
    clearLocationSearchValues: (state) => ({ ...state, ...NO_SEARCH }),

    setGeofenceName: setter('geofenceName'),
    setGeofenceTag: setter('geofenceTag'),
    setHubMarked: setter('hubMarked'),
    setCheckValidity: setter('checkValidity'),
    setEditingGeofenceId: setter('editingGeofenceId'),
    resetNewGeofenceState: () => initialSliceState,
  },
});

export const {
  setMode,
  setPolygonPoints,
  setCircleCenter,
  setCircleScreenCenter,
  setCircleDiameter,
  setCircleMapRadius,
  clearAllDrawings,
  setSearchedPlace,
  setSearchedPlaceName,
  setLatLngText,
  setLatLngValue,
  setLatlngModalVisible,
  clearLocationSearchValues,
  setGeofenceName,
  setGeofenceTag,
  setHubMarked,
  setCheckValidity,
  setEditingGeofenceId,
  resetNewGeofenceState,
} = newGeofence.actions;
