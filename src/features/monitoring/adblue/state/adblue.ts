import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_PERIOD, type TankPeriod } from '@/features/monitoring/fuel/tankPeriod';
import type { TankRequest } from '@/features/monitoring/fuel/types';
import type { AdBlueInfo } from '../types';

export interface AdBlueState {
  adblueInfo: AdBlueInfo | null;
  /** Also until the first answer. */
  loading: boolean;
  error: unknown;
  timing: TankPeriod;
}

const initialState: AdBlueState = { adblueInfo: null, loading: true, error: null, timing: DEFAULT_PERIOD };

export const adBlueSlice = createSlice({
  name: 'adblue',
  initialState,
  reducers: {
    getAdBlueInfo: (state, _: PayloadAction<TankRequest>) => ({ ...state, loading: true, error: null }),
    setAdBlueInfo: ({ timing }, { payload }: PayloadAction<AdBlueInfo | undefined>) => ({
      timing,
      adblueInfo: payload ?? null,
      loading: false,
      error: null,
    }),
    setError: ({ timing }, { payload }: PayloadAction<unknown>) => ({
      timing,
      adblueInfo: null,
      loading: false,
      error: payload,
    }),
    setTiming: (state, { payload }: PayloadAction<TankPeriod>) => ({ ...state, timing: payload }),
  },
});

export const { getAdBlueInfo, setAdBlueInfo, setError, setTiming } = adBlueSlice.actions;
