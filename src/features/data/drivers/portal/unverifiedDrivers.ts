/*
 * Holds sightings of unverified drivers in an entity adapter, along with the state of two
 * requests: one for the list, one for a sighting's artefact. Each request has its own loading
 * flag, but both write their failure to the same `error`. The reducers ignore the payload of the
 * two starting actions; it is meant for the workers in `unverifiedDriversWorkers.ts`, which
 * dispatch the success or failure.
 */
import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import type { AppState } from '@/core/store/appState';
import type { ArtefactAddress, UnverifiedListOptions } from '../types';

/** `artifacts` is the address of the artefact that was fetched last. */
type Entry = UnverifiedDriverRecord & { artifacts?: string };

/** Sightings by id. The screens of driver management read `unverifiedDriversList` instead. */
export interface UnverifiedDriversState extends EntityState<Entry, string> {
  loading: boolean;
  loaded: boolean;
  error: unknown;
  currentDriver: UnverifiedDriverRecord | null;
  fetchingDriver: boolean;
  /**
   * The variant with `total: null` is the value before any answer; an answer without paging sets
   * `undefined`.
   */
  paging?: Paging | { total: null; page: number; psize: number; isLastPage: boolean };
}

/**
 * Without options the adapter takes `id` as the key and keeps the order in which the sightings
 * came.
 */
const adapter = createEntityAdapter<Entry>();

const initialState: UnverifiedDriversState = adapter.getInitialState({
  loading: false,
  loaded: false,
  error: null,
  currentDriver: null,
  fetchingDriver: false,
  paging: { total: null, page: 1, psize: 10, isLastPage: false },
});

const slice = createSlice({
  name: 'unverifiedDriver',
  initialState,
  reducers: {
    getUnverifiedDriverList(state, _: PayloadAction<UnverifiedListOptions>) {
      state.loading = true;
    },
    getUnverifiedDriverListSuccess(state, { payload }: PayloadAction<UnverifiedDriverRecord[]>) {
      // `Object.assign` returns the same draft, so the flags and the sightings change together.
      // `setAll` drops what was held, including artefact addresses fetched earlier.
      adapter.setAll(Object.assign(state, { loading: false, loaded: true }), payload);
    },
    getUnverifiedDriverPaging(state, { payload }: PayloadAction<Paging | undefined>) {
      state.paging = payload;
    },
    getUnverifiedDriverListFailure(state, { payload }: PayloadAction<unknown>) {
      // The sightings held and `loaded` stay as they were.
      Object.assign(state, { loading: false, error: payload });
    },
    getDriverArtifacts(state, _: PayloadAction<ArtefactAddress>) {
      state.fetchingDriver = true;
    },
    getDriverArtifactsSuccess(state, { payload }: PayloadAction<{ driverId: string; artifacts?: string }>) {
      state.fetchingDriver = false;
      // `updateOne` skips an id that isn't held, so an artefact that arrives after its sighting
      // was deleted changes no entry.
      adapter.updateOne(state, { id: payload.driverId, changes: { artifacts: payload.artifacts } });
    },
    getDriverArtifactsFailure(state, { payload }: PayloadAction<unknown>) {
      Object.assign(state, { fetchingDriver: false, error: payload });
    },
    setCurrentDriver(state, { payload }: PayloadAction<UnverifiedDriverRecord | null>) {
      state.currentDriver = payload;
    },
    deleteUnverifiedDriver(state, { payload }: PayloadAction<string>) {
      adapter.removeOne(state, payload);
    },
  },
});

export const unverifiedDriversReducer = slice.reducer;
export const unverifiedDriverActions = slice.actions;
/**
 * While the store has no such branch, the shared initial state stands in; being one constant
 * object, it keeps the memoised selectors from computing anew.
 */
export const unverifiedDriverSelectors = adapter.getSelectors(
  (state: AppState) => state.unverifiedDrivers ?? initialState,
);
