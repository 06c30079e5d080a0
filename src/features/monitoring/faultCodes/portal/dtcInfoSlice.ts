/*
 * Holds the list of vehicles with undescribed codes, together with the filters for it. A fetch
 * action empties the list and marks it as loading; the worker in `catalogueWorkers.ts` then sends
 * one update, for success or failure, which rebuilds the list state from defaults. Filters are
 * kept apart from the list, so neither step touches them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { NoInfoVehiclesRequest } from './catalogueRequests';

interface NoInfoVehicles extends Required<Paging> {
  /** Null after a success. */
  errorMessage: string | null;
  loading: boolean;
  data: unknown[];
}

const NO_VEHICLES: NoInfoVehicles = {
  errorMessage: '',
  loading: false,
  data: [],
  total: 0,
  isLastPage: false,
  pnum: 1,
  psize: 50,
};

const dtcInfoInitialState = {
  noInfoDtcVehicles: NO_VEHICLES,
  noInfoDtcVehiclesFilters: {
    accId: '',
    plate: '',
    codes: '',
    mid: '',
    status: '',
    spec_manufacturer: '',
    spec_ids: '',
  },
};

/** The vehicles that hold a code which nobody has described. */
export type DtcInfoSliceState = typeof dtcInfoInitialState;

const slice = createSlice({
  name: MODULE_IDS.DTC_INFO,
  initialState: dtcInfoInitialState,
  reducers: {
    updateNoDtcVehiclesFilters(
      state,
      { payload }: PayloadAction<Partial<DtcInfoSliceState['noInfoDtcVehiclesFilters']>>,
    ) {
      Object.assign(state.noInfoDtcVehiclesFilters, payload);
    },
    // The payload is meant for the worker and is not stored. Total and paging keep their former
    // values while the new list loads.
    fetchNoDtcVehiclesData(state, _: PayloadAction<NoInfoVehiclesRequest | undefined>) {
      Object.assign(state.noInfoDtcVehicles, { errorMessage: '', loading: true, data: [] });
    },
    /** What the payload lacks is as it was at first. */
    updateNoDtcVehiclesData(state, { payload }: PayloadAction<Partial<NoInfoVehicles>>) {
      // Undefined values must go before the spread, or they would overwrite the defaults. `{
      // total: undefined, pnum: 2 }` gives a total of 0 and page 2. Null is kept, which is how
      // `errorMessage` becomes null, and `loading` falls back to false unless the payload sets it.
      const given = Object.entries(payload).filter(([, value]) => value !== undefined);
      state.noInfoDtcVehicles = { ...NO_VEHICLES, ...Object.fromEntries(given) };
    },
  },
});

export const dtcInfoSliceReducer = slice.reducer;
export const { fetchNoDtcVehiclesData, updateNoDtcVehiclesData, updateNoDtcVehiclesFilters } = slice.actions;
