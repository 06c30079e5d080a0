import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface InfraStatusState {
  data: unknown;
  loading: boolean;
  loaded: boolean;
  error: unknown;
}

export interface InfraStatusRequest {
  /** All services when absent. */
  service?: string;
  onSuccess?: (data: unknown) => void;
  onFailure?: (error: unknown) => void;
}

const slice = createSlice({
  name: 'infra-status',
  initialState: { data: null, loading: false, loaded: false, error: null } as InfraStatusState,
  reducers: {
    getInfraStatus(state, _action: PayloadAction<InfraStatusRequest>) {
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
