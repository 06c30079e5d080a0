import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AlertRules, NightDrivingConfig } from '@/core/records/account';
import { flatAction } from '@/core/store/flatAction';

export type NightDrivingKey = 'start' | 'end' | 'time_limit';

export interface AlertConfigState {
  /** As it is being edited. */
  nightDrivingConfig: NightDrivingConfig;
  /** What is being sent. */
  configs: NightDrivingConfig[];
  loading: boolean;
  /** All rules of the account, if the last submission went through. */
  result: AlertRules | null;
  /** A later success doesn't clear it. */
  error: unknown;
}

const initialState: AlertConfigState = {
  nightDrivingConfig: {
    type: 'unscheduled_driving',
    is_enabled: true,
    // Whatever the account's or the phone's region.
    timezone: 'Asia/Kolkata',
    config: { times: { start: { hour: 0 }, end: { hour: 0 } }, time_limit: 0 },
  },
  configs: [],
  loading: false,
  result: null,
  error: null,
};

const alertConfig = createSlice({
  name: 'alertConfig',
  initialState,
  reducers: {
    /** An hour, or the limit in minutes. */
    setNightDrivingConfig(state, { payload }: PayloadAction<{ key: NightDrivingKey; value: number }>) {
      const { config } = state.nightDrivingConfig;
      if (payload.key === 'time_limit') config.time_limit = payload.value * 60_000;
      else config.times[payload.key].hour = payload.value;
    },
    setAlertConfig(state) {
      state.loading = true;
      state.result = null;
      state.configs = [state.nightDrivingConfig];
    },
    setAlertConfigSuccess(state, { payload }: PayloadAction<AlertRules>) {
      state.loading = false;
      state.result = payload;
      const { config } = state.nightDrivingConfig;
      const { times, time_limit } = payload.unscheduled_driving?.config ?? {};
      config.time_limit = time_limit ?? config.time_limit;
      for (const key of ['start', 'end'] as const)
        config.times[key].hour = times?.[key]?.hour ?? config.times[key].hour;
    },
    setAlertConfigFailed(state, { payload }: PayloadAction<unknown>) {
      state.loading = false;
      state.error = payload;
    },
  },
});

export const { setNightDrivingConfig, setAlertConfig, setAlertConfigSuccess, setAlertConfigFailed } =
  alertConfig.actions;
export const alertConfigReducer = alertConfig.reducer;

/** Toggles, whatever the payload. */
export const openNightDrivingModal = flatAction('alert/OPEN_NIGHT_DRIVING_MODAL', (payload?: unknown) => ({
  payload,
}));
