import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserRecord } from '@/core/records/user';
import { sessionEnded } from '@/core/store/sessionEnded';
import type {
  LoginRequest,
  LogoutRequest,
  OtpLoginRequest,
  OtpRequest,
  ResetPasswordRequest,
} from '../types';

interface ResetPasswordState {
  loading: boolean;
  loaded: boolean;
  message: string;
  error: unknown;
}

export interface LoginState {
  credentials: { username: string; pwd: string };
  loggingIn: boolean;
  loggedIn: boolean;
  /** The last failure as it was thrown. */
  error: unknown;
  resetPassword: ResetPasswordState;
}

const NO_RESET: ResetPasswordState = { loading: false, loaded: false, message: '', error: null };

const initialState: LoginState = {
  credentials: { username: '', pwd: '' },
  loggingIn: false,
  loggedIn: false,
  error: null,
  resetPassword: NO_RESET,
};

const slice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    loginStart(state, _: PayloadAction<LoginRequest>) {
      state.loggingIn = true;
    },
    loginWithOtpStart(state, _: PayloadAction<OtpLoginRequest>) {
      state.loggingIn = true;
    },
    requestOtp(state, _: PayloadAction<OtpRequest>) {
      state.loggingIn = true;
    },
    loginSuccess(state, _: PayloadAction<UserRecord>) {
      state.loggingIn = false;
      state.loggedIn = true;
    },
    loginFailed(state, { payload }: PayloadAction<unknown>) {
      state.loggingIn = false;
      state.loggedIn = false;
      state.error = payload;
    },
    logoutStart(state, _: PayloadAction<LogoutRequest>) {
      state.loggingIn = false;
      state.loggedIn = false;
    },
    resetPassword(state, _: PayloadAction<ResetPasswordRequest>) {
      state.resetPassword = { ...NO_RESET, loading: true };
    },
    resetPasswordSuccess(state, { payload }: PayloadAction<string>) {
      state.resetPassword = { ...NO_RESET, loaded: true, message: payload };
    },
    resetPasswordFailed(state, { payload }: PayloadAction<unknown>) {
      state.resetPassword = { ...NO_RESET, error: payload };
    },
    clearResetPassword(state) {
      state.resetPassword = NO_RESET;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const loginReducer = slice.reducer;
export const {
  loginStart,
  loginWithOtpStart,
  requestOtp,
  loginSuccess,
  loginFailed,
  logoutStart,
  resetPassword,
  resetPasswordSuccess,
  resetPasswordFailed,
  clearResetPassword,
} = slice.actions;
