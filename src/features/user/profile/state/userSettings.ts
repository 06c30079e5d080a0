import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ChangePasswordRequest, UpdateUserRequest, VerifyOtpRequest } from '../types';

/** Outcomes of the four requests behind the profile screens, which share `loading` and `error`. */
export interface UserSettingsState {
  loading: boolean;
  error: string | null;
  passwordChanged: boolean;
  otpRequested: boolean;
  otpVerified: boolean;
  phoneNumber: string | null;
  updateSuccess: boolean;
}

export const WRONG_CODE = 'Entered OTP is incorrect. Please try again';

const initialState: UserSettingsState = {
  loading: false,
  error: null,
  passwordChanged: false,
  otpRequested: false,
  otpVerified: false,
  phoneNumber: null,
  updateSuccess: false,
};

const start = (state: UserSettingsState) => {
  state.loading = true;
  state.error = null;
};

const fail = (state: UserSettingsState, error: string | null) => {
  state.loading = false;
  state.error = error;
};

const slice = createSlice({
  name: 'userSettings',
  initialState,
  reducers: {
    changePasswordStart(state, _: PayloadAction<ChangePasswordRequest>) {
      start(state);
      state.passwordChanged = false;
    },
    changePasswordSuccess(state) {
      state.loading = false;
      state.passwordChanged = true;
    },
    changePasswordFailure(state, { payload }: PayloadAction<string>) {
      fail(state, payload);
      state.passwordChanged = false;
    },
    /** With the full number: digits of the calling code, then the national number. */
    requestOtpStart(state, { payload }: PayloadAction<string>) {
      start(state);
      state.otpRequested = false;
      state.phoneNumber = payload;
    },
    requestOtpSuccess(state) {
      state.loading = false;
      state.otpRequested = true;
    },
    requestOtpFailure(state, { payload }: PayloadAction<string | null>) {
      fail(state, payload);
      state.otpRequested = false;
    },
    verifyOtpStart(state, { payload }: PayloadAction<VerifyOtpRequest>) {
      start(state);
      state.otpVerified = false;
      state.phoneNumber = payload.phone;
    },
    verifyOtpSuccess(state) {
      state.loading = false;
      state.otpVerified = true;
    },
    verifyOtpFailure(state, { payload }: PayloadAction<string | null>) {
      fail(state, payload);
      state.otpVerified = false;
      state.phoneNumber = null;
    },
    updateUserStart(state, _: PayloadAction<UpdateUserRequest>) {
      start(state);
      state.updateSuccess = false;
    },
    updateUserSuccess(state) {
      state.loading = false;
      state.updateSuccess = true;
    },
    updateUserFailure(state, { payload }: PayloadAction<string>) {
      fail(state, payload);
      state.updateSuccess = false;
    },
    resetUserState: () => initialState,
    resetChangePasswordStatus(state) {
      state.passwordChanged = false;
      state.error = null;
    },
  },
});

export const userSettingsReducer = slice.reducer;
export const {
  changePasswordStart,
  changePasswordSuccess,
  changePasswordFailure,
  requestOtpStart,
  requestOtpSuccess,
  requestOtpFailure,
  verifyOtpStart,
  verifyOtpSuccess,
  verifyOtpFailure,
  updateUserStart,
  updateUserSuccess,
  updateUserFailure,
  resetUserState,
  resetChangePasswordStatus,
} = slice.actions;
