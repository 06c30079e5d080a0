/*
 * Keeps the last answer of the status service and how its request is going. `getInfraStatus`
 * begins the loading, and either outcome ends it. The callbacks only travel in the payload for the
 * worker; the reducers leave them alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface InfraStatusState {
  data: unknown;
  loading: boolean;
  loaded: boolean;
  error: unknown;
}

interface InfraStatusRequest {
  /** All services when absent. */
  service?: string;
  onSuccess?: (data: unknown) => void;
  onFailure?: (error: unknown) => void;
}

const initialState: InfraStatusState = { data: null, loading: false, loaded: false, error: null };

const slice = createSlice({
  name: 'infra-status',
  initialState,
  reducers: {
    // `data` and `loaded` stay, so an earlier answer remains readable during a reload and after a
    // failure.
    getInfraStatus(state, _: PayloadAction<InfraStatusRequest>) {
      state.loading = true;
      state.error = null;
    },
    getInfraStatusSuccess(state, { payload }: PayloadAction<unknown>) {
      state.data = payload;
      state.loading = false;
      state.loaded = true;
    },
    getInfraStatusFailed(state, { payload }: PayloadAction<unknown>) {
      state.error = payload;
      state.loading = false;
    },
  },
});

export const infraStatusReducer = slice.reducer;
export const { getInfraStatus, getInfraStatusSuccess, getInfraStatusFailed } = slice.actions;
