import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TripRecord, TripRequest } from '../api/getTripDefinitions';

export interface TripSummaryState {
  hashedTripSummary: Record<string, TripRecord> | null;
  tripSummaryList: string[];
  loading: boolean;
  loaded: boolean;
  error: unknown;
}

type Trips = Partial<Pick<TripSummaryState, 'hashedTripSummary' | 'tripSummaryList'>>;

export function toUITripSummaryList(trips?: readonly TripRecord[]): Trips {
  if (!trips?.length) return {};
  const entries = trips.flatMap((trip) => (trip.id ? [[trip.id, trip] as const] : []));
  return { hashedTripSummary: Object.fromEntries(entries), tripSummaryList: entries.map(([id]) => id) };
}

const initialState: TripSummaryState = {
  hashedTripSummary: null,
  tripSummaryList: [],
  loading: false,
  loaded: false,
  error: null,
};

export const summarySlice = createSlice({
  name: 'tripSummary',
  initialState,
  reducers: {
    getTripSummary: (state, _: PayloadAction<TripRequest>) => ({
      ...state,
      loading: true,
      loaded: false,
      error: null,
    }),
    getTripSummarySuccess(
      state,
      { payload: { hashedTripSummary, tripSummaryList = [] } }: PayloadAction<Trips>,
    ) {
      if (Object.keys(hashedTripSummary ?? {}).length > 0) {
        state.hashedTripSummary = { ...state.hashedTripSummary, ...hashedTripSummary };
      }
      state.tripSummaryList = [...new Set([...state.tripSummaryList, ...tripSummaryList])];
      Object.assign(state, { loading: false, loaded: true, error: null });
    },
    getTripSummaryFailed: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      loading: false,
      loaded: false,
      error: payload,
    }),
  },
});

export const { getTripSummary, getTripSummarySuccess, getTripSummaryFailed } = summarySlice.actions;
