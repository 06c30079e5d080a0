/*
 * Keeps one page of vehicles together with its paging and request status. A new request leaves the
 * shown page in place, while an answer or a failure rebuilds the state from its initial value, so
 * nothing of an earlier outcome survives. The attachment workers read the paging from here and
 * dispatch the request action after a change.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { Fields } from '../types';

/** Vehicles with their specifications, for a page that attaches them. No module of the app registers it. */
export interface AttachSpecState {
  list: Fields[];
  paging: Paging;
  loading: boolean;
  error: boolean;
  errorMessage: string;
}

const initialState: AttachSpecState = {
  list: [],
  paging: { psize: 0, pnum: 0, total: 0 },
  loading: false,
  error: false,
  errorMessage: '',
};

const slice = createSlice({
  name: MODULE_IDS.ATTACH_SPEC,
  initialState,
  reducers: {
    // The query in the payload is not stored; only the status changes, and the paging stays
    // readable during the request.
    getVehicleSpecList: (state, _: PayloadAction<Fields>) => ({
      ...state,
      loading: true,
      error: false,
      errorMessage: '',
    }),
    // A null or absent list becomes an empty one, and absent paging becomes all zeros.
    getVehicleSpecListSuccess: (
      _,
      { payload }: PayloadAction<{ data?: Fields[] | null; paging?: Paging | null }>,
    ) => ({
      ...initialState,
      list: payload.data ?? [],
      paging: payload.paging ?? initialState.paging,
    }),
    getVehicleSpecListError: (_, { payload }: PayloadAction<string>) => ({
      ...initialState,
      error: true,
      errorMessage: payload,
    }),
  },
});

export const { getVehicleSpecList, getVehicleSpecListSuccess, getVehicleSpecListError } = slice.actions;
export const attachSpecReducer = slice.reducer;
