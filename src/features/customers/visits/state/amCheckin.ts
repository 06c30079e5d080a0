import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { CheckinRequest, CheckinResult, DeviceCount } from '../types';

export interface AmCheckinState {
  /** A check-in or check-out is under way, at whichever account. */
  loading: boolean;
  loaded: boolean;
  data: CheckinResult | null;
  error: unknown;
  /** `accountId` is the account last asked for: until its answer comes, `data` is that of the one before. */
  deviceCount: { loading: boolean; data: DeviceCount | null; hasFailed?: boolean; accountId?: string };
  /** Flips whenever the dialog closes; only the change means anything. */
  refreshAccounts: boolean;
}

const NO_CALL = { loading: false, loaded: false, data: null, error: null };

const initialState: AmCheckinState = {
  ...NO_CALL,
  deviceCount: { loading: false, data: null },
  refreshAccounts: false,
};

export const amSlice = createSlice({
  name: 'am-checkin',
  initialState,
  reducers: {
    checkin: (state, _action: PayloadAction<CheckinRequest>) => ({ ...state, ...NO_CALL, loading: true }),
    checkinSuccess: (state, { payload }: PayloadAction<CheckinResult | null>) => ({
      ...state,
      ...NO_CALL,
      loaded: true,
      data: payload,
    }),
    checkinFailed: (state, { payload }: PayloadAction<unknown>) => ({ ...state, ...NO_CALL, error: payload }),
    resetCheckin: (state) => ({ ...state, ...NO_CALL }),
    getDeviceCount({ deviceCount }, { payload }: PayloadAction<{ accountId: string }>) {
      deviceCount.loading = true;
      deviceCount.hasFailed = false;
      deviceCount.accountId = payload.accountId;
    },
    getDeviceCountSuccess({ deviceCount }, { payload }: PayloadAction<ResponseEnvelope<DeviceCount | null>>) {
      deviceCount.loading = false;
      deviceCount.data = payload.result ?? null;
    },
    getDeviceCountFailed({ deviceCount }) {
      deviceCount.loading = false;
      deviceCount.hasFailed = true;
      deviceCount.data = null;
    },
    setRefreshAccounts(state, { payload }: PayloadAction<boolean>) {
      state.refreshAccounts = payload;
    },
  },
});

export const {
  checkin,
  checkinSuccess,
  checkinFailed,
  resetCheckin,
  getDeviceCount,
  getDeviceCountSuccess,
  getDeviceCountFailed,
  setRefreshAccounts,
} = amSlice.actions;
