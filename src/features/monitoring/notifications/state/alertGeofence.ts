import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { asFailure } from '@/core/http/failure';
import { accountChanged } from '@/core/store/accountChanged';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';

/** The last search of the geofence picker. */
export interface AlertGeofenceState {
  list: GeofenceRecord[];
  loading: boolean;
  /** An answer has arrived that the picker has yet to take over. */
  loaded: boolean;
  error: string;
  /** Of the last search; `error` stays, and is empty where a failure had no message. */
  hasFailed: boolean;
}

const initialState: AlertGeofenceState = {
  list: [],
  loading: false,
  loaded: false,
  error: '',
  hasFailed: false,
};
const IDLE = { loading: false, loaded: false };

const slice = createSlice({
  name: 'alertGeofence',
  initialState,
  reducers: {
    postData: (state, _search: PayloadAction<{ accountId?: string | null; query: string }>) => ({
      ...state,
      list: [],
      loading: true,
      loaded: false,
      hasFailed: false,
    }),
    postDataSuccess: (state, { payload }: PayloadAction<GeofenceRecord[]>) => ({
      ...state,
      list: payload,
      loading: false,
      loaded: true,
    }),
    postDataFailed: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      ...IDLE,
      error: asFailure(payload).message ?? '',
      hasFailed: true,
    }),
    resetLoaded: (state) => ({ ...state, ...IDLE }),
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
});

export const alertGeofenceReducer = slice.reducer;
export const { postData, postDataSuccess, postDataFailed, resetLoaded } = slice.actions;
