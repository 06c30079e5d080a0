/*
 * Holds raw device messages, attach and detach logs, the filtered device list and several smaller
 * answers about devices. Both kinds of logs take the same path: a request marks its branch as
 * loading, a worker fetches, and a success or failure action ends the loading. These reducers
 * change an Immer draft in place and return nothing. The reducers from `portalReducers` work on
 * the same state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import { accountChanged } from '@/core/store/accountChanged';
import type { Idevice } from '../api/getIdeviceList';
import { NO_STATUS_LOGS, NO_UPGRADE, portalReducers } from '../portal/deviceReducers';
import type {
  AttachDetachLog,
  AttachDetachOptions,
  Fields,
  FilteredListOptions,
  RawLogFilters,
  RawLogOptions,
  RawLogRecord,
} from '../types';

/**
 * `append` repeats the choice made in the request, so that the reducer knows whether the rows
 * continue the list or replace it.
 */
interface RawLogPage {
  logs: RawLogRecord[];
  hasMore: boolean;
  lastEvaluatedKey: number | null;
  append?: boolean;
}

export interface DevicePage extends Paging {
  data: Idevice[] | null;
  hashedData: Record<string, Idevice> | null;
}

interface Fetched {
  fetching: boolean;
  error: unknown;
}

export type ListFilters = FilteredListOptions & { showAll: boolean };

export interface IdeviceSliceState {
  logs: {
    filters: RawLogFilters;
    /** What `list` answers. */
    request?: RawLogOptions;
    list: RawLogRecord[];
    fetching: boolean;
    /** The fetch will replace the list. */
    refreshing: boolean;
    /**
     * Null after an answer that named no further key; `hasMore` is then false. Both are absent
     * until the first answer.
     */
    lastEvaluatedKey?: number | null;
    hasMore?: boolean;
    error?: string;
  };
  attachDetachLogs: Pick<AttachDetachOptions, 'vehicleIds'> & {
    logs: AttachDetachLog[];
    loading: boolean;
    hasFailed: boolean;
  };
  ideviceUpgradeCOTA: { sending: boolean; sent: boolean; error?: string | null };
  ideviceAvailabilityCount: Fetched & { data: unknown };
  /** Each answer lies under its controller type. */
  ideviceMCCode: Fetched & Fields;
  idevicelist: Fetched & DevicePage & { filters: ListFilters; exporting: boolean; recipients: string[] };
  deviceStatusLogs: { isLoading: boolean; hasError: boolean; logs: RawLogRecord[] };
}

/**
 * Copies `end` before moving it, as `setDate` changes the date in place. Days below 1 roll into
 * the month before: on 3 March of a common year, 3 - 7 = -4 gives 24 February, at the same local
 * time.
 */
export function lastSevenDays() {
  const end = new Date();
  const start = new Date(end);
  start.setDate(end.getDate() - 7);
  return { start, end };
}

/**
 * Two branches start from this one object. Immer copies a branch before changing it, so they don't
 * affect each other.
 */
const UNASKED = { fetching: false, error: null, data: null };

/**
 * The time range is worked out once, when the module loads. `attachDetachLogs` starts as loading,
 * so that its empty list doesn't look like an answer before the first request.
 */
const initialState: IdeviceSliceState = {
  logs: {
    refreshing: false,
    fetching: false,
    list: [],
    filters: { psize: { label: '100', value: 100 }, pnum: 1, idevice: null, timeRange: lastSevenDays() },
  },
  attachDetachLogs: { logs: [], loading: true, hasFailed: false },
  ideviceUpgradeCOTA: NO_UPGRADE,
  ideviceAvailabilityCount: UNASKED,
  ideviceMCCode: UNASKED,
  idevicelist: {
    ...UNASKED,
    hashedData: null,
    pnum: 1,
    psize: 25,
    isLastPage: false,
    total: 0,
    filters: { query: '*', showAll: false },
    exporting: false,
    recipients: [],
  },
  deviceStatusLogs: NO_STATUS_LOGS,
};

export type Failed = PayloadAction<{ error: unknown }>;

const slice = createSlice({
  name: 'idevice',
  initialState,
  reducers: {
    ...portalReducers,
    // `append` is split off, so that `request` keeps the options alone.
    getIdeviceRawLogs(
      { logs },
      { payload: { append, ...request } }: PayloadAction<RawLogOptions & { append?: boolean }>,
    ) {
      // Should it fail, the messages of another request must not pass for its answer.
      if (!append) Object.assign(logs, { request, list: [] });
      Object.assign(logs, { fetching: true, refreshing: !append, error: undefined });
    },
    getIdeviceRawLogsSuccess(
      { logs },
      { payload: { logs: rows, append, ...paging } }: PayloadAction<RawLogPage>,
    ) {
      // With `append`, [a, b] and the new rows [c] become [a, b, c]; otherwise [c] alone remains.
      logs.list = append ? [...logs.list, ...rows] : rows;
      // `paging` is the rest of the payload: `hasMore` and `lastEvaluatedKey`.
      Object.assign(logs, paging, { fetching: false, refreshing: false });
    },
    // Leaves the list, `hasMore` and the key alone, so a failed append loses no rows.
    getIdeviceRawLogsFailed({ logs }, { payload: error }: PayloadAction<string>) {
      Object.assign(logs, { fetching: false, refreshing: false, error });
    },
    // Merges one level deep: a filter that the payload names is replaced whole, the others stay.
    setFiltersForLogs({ logs }, { payload }: PayloadAction<Partial<RawLogFilters>>) {
      Object.assign(logs.filters, payload);
    },

    getAttachDetachLogs(state, { payload: { vehicleIds } }: PayloadAction<AttachDetachOptions>) {
      Object.assign(state.attachDetachLogs, { vehicleIds, loading: true, hasFailed: false, logs: [] });
    },
    getAttachDetachLogsSuccess(state, { payload }: PayloadAction<AttachDetachLog[] | null | undefined>) {
      Object.assign(state.attachDetachLogs, { loading: false, logs: payload ?? [] });
    },
    // Keeps the fact of the failure but not the error itself.
    getAttachDetachLogsFailed(state, _: Failed) {
      Object.assign(state.attachDetachLogs, { loading: false, hasFailed: true, logs: [] });
    },
  },
  extraReducers: (builder) =>
    builder.addCase(accountChanged, (state) => {
      // The page size, the period and the message type outlive a change of account; the picked
      // device doesn't. Replacing the whole branch also drops the paging key of the former
      // account.
      const filters = { ...state.logs.filters, idevice: null };
      state.logs = { ...initialState.logs, request: undefined, filters };
    }),
});

export const ideviceActions = slice.actions;
export const ideviceSliceReducer = slice.reducer;
