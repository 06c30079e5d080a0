import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DriverRecord } from '@/core/records/driver';
import { accountChanged } from '@/core/store/accountChanged';
import type { DriverListType, DriverPage, DriverSearchOptions } from '../types';

/** What the screens of driver management work on. */
export interface VisionDriverState {
  /** Id of the driver in focus. */
  currentDriver: string | null;
  selectedAccountId: string | null;
  drivers: DriverPage;
  loading: boolean;
  loaded: boolean;
  error: unknown;
  /** The driver form's save. Only the last save of a form sets `loaded`. */
  newDriver: { data: DriverRecord | null; loading: boolean; loaded: boolean; error: unknown };
  /** Null is the list of all drivers. */
  selectedListType: DriverListType | null;
  /** The onboarding images are being turned and uploaded again. */
  rotating: boolean;
}

interface SaveOptions {
  /** For a save in the middle of the form, which stays open and keeps its values. */
  hideResponse?: boolean;
}

const NO_SAVE = { data: null, loading: false, loaded: false, error: null };

const initialState: VisionDriverState = {
  currentDriver: null,
  selectedAccountId: null,
  drivers: { list: [] },
  loading: false,
  loaded: false,
  error: null,
  newDriver: NO_SAVE,
  selectedListType: null,
  rotating: false,
};

const resetSave = (state: VisionDriverState) => ({ ...state, newDriver: NO_SAVE });

const slice = createSlice({
  name: 'visionDriver',
  initialState,
  reducers: {
    setCurrentDriverId(state, { payload }: PayloadAction<string | null>) {
      state.currentDriver = payload;
    },
    serSelectedAccountId(state, { payload }: PayloadAction<string>) {
      state.selectedAccountId = payload;
    },
    fetchDriversList(state, { payload }: PayloadAction<DriverSearchOptions & { getFullResponse: true }>) {
      if (payload.pnum === 1) state.drivers.list = [];
      Object.assign(state, { loading: true, loaded: false, error: null });
    },
    fetchDriverListSuccess(state, { payload: { list, paging } }: PayloadAction<DriverPage>) {
      const held = paging?.pnum === 1 ? [] : state.drivers.list;
      // A save between two pages shifts the server's order, so a page may repeat a driver.
      const heldIds = new Set(held.map(({ id }) => id));
      state.drivers = { list: [...held, ...list.filter(({ id }) => !heldIds.has(id))], paging };
      Object.assign(state, { loading: false, loaded: true, error: null });
    },
    fetchDriversListFailed(state, { payload }: PayloadAction<unknown>) {
      Object.assign(state, { loading: false, loaded: false, error: payload });
    },
    createDriver: {
      prepare: (payload: SaveOptions = {}) => ({ payload }),
      reducer(state, { payload }: PayloadAction<SaveOptions>) {
        state.newDriver = {
          ...(payload.hideResponse ? state.newDriver : NO_SAVE),
          data: null,
          loading: true,
        };
      },
    },
    createDriverSuccess(state, { payload }: PayloadAction<DriverRecord & { hideResponse?: boolean }>) {
      const outcome = payload.hideResponse ? state.newDriver : { loaded: true, error: null };
      state.newDriver = { ...outcome, data: payload, loading: false };
    },
    createDriverFailed(state, { payload }: PayloadAction<unknown>) {
      state.newDriver = { ...NO_SAVE, error: payload };
    },
    storeDriver(state, { payload }: PayloadAction<DriverRecord>) {
      state.newDriver.data = payload;
    },
    resetCreateDriver: resetSave,
    resetNewDriver: resetSave,
    /** In spite of its name it puts the driver first. */
    appendDriverToDriverList({ drivers }, { payload }: PayloadAction<DriverRecord>) {
      drivers.list = [payload, ...drivers.list.filter(({ id }) => id !== payload.id)];
    },
    resetVisionDriver: ({ selectedListType }) => ({ ...initialState, selectedListType }),
    setSelectedListType(state, { payload }: PayloadAction<DriverListType | null>) {
      state.selectedListType = payload;
    },
    setImageRotating(state, { payload }: PayloadAction<boolean>) {
      state.rotating = payload;
    },
  },
  // The list type goes too: an account without cameras would open on its sightings and ask for them.
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
});

export const visionDriverReducer = slice.reducer;
export const {
  setCurrentDriverId,
  serSelectedAccountId,
  fetchDriversList,
  fetchDriverListSuccess,
  fetchDriversListFailed,
  createDriver,
  createDriverSuccess,
  createDriverFailed,
  storeDriver,
  resetCreateDriver,
  resetNewDriver,
  appendDriverToDriverList,
  resetVisionDriver,
  setSelectedListType,
  setImageRotating,
} = slice.actions;
