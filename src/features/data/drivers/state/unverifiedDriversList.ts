import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import { accountChanged } from '@/core/store/accountChanged';
import type { UnverifiedDriverPage, UnverifiedPageOptions } from '../types';

/** The sightings that driver management lists. */
export interface UnverifiedDriversListState {
  data: { drivers: UnverifiedDriverRecord[]; paging?: Paging };
  loading: boolean;
  loaded: boolean;
  error: unknown;
  /** The sighting that the driver form is giving a name to. */
  currentUnverifiedDriver: UnverifiedDriverRecord | null;
}

const initialState: UnverifiedDriversListState = {
  data: { drivers: [] },
  loading: false,
  loaded: false,
  error: null,
  currentUnverifiedDriver: null,
};

const slice = createSlice({
  name: 'unverifiedDriversList',
  initialState,
  reducers: {
    fetchUnverifiedDriverStart(state, { payload }: PayloadAction<UnverifiedPageOptions>) {
      if (payload.pnum === 1) state.data.drivers = [];
      Object.assign(state, { loading: true, loaded: false, error: null });
    },
    fetchUnverifiedDriverSuccess(
      state,
      { payload: { response, pnum } }: PayloadAction<{ response: UnverifiedDriverPage; pnum?: number }>,
    ) {
      const held = pnum === 1 ? [] : state.data.drivers;
      const heldIds = new Set(held.map(({ id }) => id));
      const added = response.drivers?.filter(({ id }) => !heldIds.has(id)) ?? [];
      state.data = { drivers: [...held, ...added], paging: response.paging };
      Object.assign(state, { loading: false, loaded: true, error: null });
    },
    fetchUnverifiedDriverFailure(state, { payload }: PayloadAction<unknown>) {
      Object.assign(state, { loading: false, error: payload });
    },
    setCurrentUnverifiedDriver(state, { payload }: PayloadAction<UnverifiedDriverRecord | null>) {
      state.currentUnverifiedDriver = payload;
    },
    /** The list isn't fetched again on the way back from the form, and must not offer a linked sighting twice. */
    removeVerifiedSighting({ data }, { payload }: PayloadAction<string | undefined>) {
      data.drivers = data.drivers.filter(({ id }) => id !== payload);
      // The back end's pages have moved up as well: the last one held has a new row at its end, and is asked for again.
      if (data.paging?.psize) data.paging.pnum = Math.floor(data.drivers.length / data.paging.psize);
    },
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
});

export const unverifiedDriversListReducer = slice.reducer;
export const {
  fetchUnverifiedDriverStart,
  fetchUnverifiedDriverSuccess,
  fetchUnverifiedDriverFailure,
  setCurrentUnverifiedDriver,
  removeVerifiedSighting,
} = slice.actions;
