/*
 * Keeps the fuel answer, its loading and error marks, the chosen period and the last judgement of
 * an event. `getFuelInfo` only marks the start; a worker listens for it, fetches, and ends with
 * `setFuelInfo` or `setError`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ActualFillingRecord } from '@/core/records/alert';
import { portalReducers } from '../portal/fuelReducers';
import { DEFAULT_PERIOD, type TankPeriod } from '../tankPeriod';
import type { FuelInfo, TankRequest } from '../types';

export interface IgnoreAction {
  /** "alert" means the event itself, anything else its probable variation. */
  action: string;
  /** The event's id. */
  alert: string;
  /** True includes it again. */
  value: boolean;
}

interface FillingDetails {
  alert_id: string;
  actual_filling: ActualFillingRecord | null | undefined;
}

export interface FuelState {
  fuelInfo: FuelInfo | null;
  /** Also until the first answer. */
  loading: boolean;
  error: unknown;
  timing: TankPeriod;
  ignoreAction: IgnoreAction | null;
}

/**
 * `timing` has to be this very object, because `getCurrentPeriod` knows the default by identity. A
 * copy would count as a picked period and stand still after midnight.
 */
const initialState: FuelState = {
  fuelInfo: null,
  loading: true,
  error: null,
  timing: DEFAULT_PERIOD,
  ignoreAction: null,
};

export const fuelSlice = createSlice({
  name: 'fuel',
  initialState,
  reducers: {
    ...portalReducers,
    getFuelInfo(state, _: PayloadAction<TankRequest & { isVerified?: boolean }>) {
      // The old answer stays in `fuelInfo` meanwhile, so readers must look at `loading` first.
      state.loading = true;
      state.error = null;
    },
    setFuelInfo: (state, { payload }: PayloadAction<FuelInfo | undefined>) => ({
      ...state,
      fuelInfo: payload ?? null,
      loading: false,
      error: null,
    }),
    // Everything but the period is reset, so that no events of an earlier vehicle remain beside
    // the error.
    setError: ({ timing }, { payload: { error } }: PayloadAction<{ error: unknown }>) => ({
      ...initialState,
      timing,
      loading: false,
      error,
    }),
    // Fetches nothing by itself; the period counts from the next `getFuelInfo` on.
    setTiming(state, { payload }: PayloadAction<TankPeriod>) {
      state.timing = payload;
    },
    updateFillingDetails(state, { payload }: PayloadAction<FillingDetails>) {
      const event = state.fuelInfo?.fuel_alerts?.find(({ id }) => id === payload.alert_id);
      // The state is an Immer draft, so the event found can be changed in place. An unknown id, or
      // no answer yet, changes nothing.
      if (event) event.actual_filling = payload.actual_filling;
    },
  },
});

export const { getFuelInfo, setFuelInfo, setError, setTiming, updateFillingDetails, ignoreAlertAction } =
  fuelSlice.actions;
