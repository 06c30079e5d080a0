import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { asFailure } from '@/core/http/failure';
import type { UserRecord } from '@/core/records/user';

/** Who gets the account's geofence alerts. */
export interface GeofenceConfigState {
  /** By user id: ids of geofences, or just "all_fences". */
  configList: Record<string, string[]>;
  users: UserRecord[];
  userIds: string[];
  loading: boolean;
  loaded: boolean;
  error: string;
}

interface Subscribers extends Pick<GeofenceConfigState, 'users' | 'userIds'> {
  geofenceConfig: GeofenceConfigState['configList'];
}

export const initialGeofenceConfig: GeofenceConfigState = {
  configList: {},
  users: [],
  userIds: [],
  loading: false,
  loaded: false,
  error: '',
};

const slice = createSlice({
  name: 'geofenceCofig',
  initialState: initialGeofenceConfig,
  reducers: {
    getData: (state) => ({ ...state, users: [], userIds: [], loading: true, loaded: false }),
    getDataSuccess: (state, { payload: { geofenceConfig, users, userIds } }: PayloadAction<Subscribers>) => ({
      ...state,
      configList: geofenceConfig,
      users,
      userIds,
      loading: false,
      loaded: true,
    }),
    getDataFailed: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      loading: false,
      loaded: false,
      error: asFailure(payload).message ?? '',
    }),
  },
});

export const geofenceConfigReducer = slice.reducer;
export const { getData, getDataSuccess, getDataFailed } = slice.actions;
