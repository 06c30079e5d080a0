import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { TempTokenLogoutRequest } from '../types';

export interface LogoutWithTempTokenState {
  loading: boolean;
  error: unknown;
  success: boolean;
  /** The answer that signed the person in. */
  holdLoginData: object;
}

const initialState: LogoutWithTempTokenState = {
  loading: false,
  error: null,
  success: false,
  holdLoginData: {},
};

const slice = createSlice({
  name: 'logoutWithTempToken',
  initialState,
  reducers: {
    logoutWithTempTokenStart(state, _: PayloadAction<TempTokenLogoutRequest>) {
      state.loading = true;
      state.error = null;
      state.success = false;
    },
    logoutWithTempTokenSuccess(state, { payload }: PayloadAction<object>) {
      state.loading = false;
      state.success = true;
      state.holdLoginData = payload;
    },
    logoutWithTempTokenFailed(state, { payload }: PayloadAction<unknown>) {
      state.loading = false;
      state.error = payload;
      state.holdLoginData = {};
    },
    resetLogoutWithTempToken: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const logoutWithTempTokenReducer = slice.reducer;
export const {
  logoutWithTempTokenStart,
  logoutWithTempTokenSuccess,
  logoutWithTempTokenFailed,
  resetLogoutWithTempToken,
} = slice.actions;
