/*
 * Holds the drivers fetched so far, the ids of the list, its filters and the progress of the
 * requests. Records and order are kept apart: `hashedDrivers` gathers records by id from one list
 * answer to the next, while `list` says which to show and in what order. The cases made with `on`
 * return the fields to change, whereas `listFailure` returns a whole state in order to drop the
 * rest. The cases for saving and filtering come from `portalCases`.
 */
import type { Action } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import type { DriverRecord } from '@/core/records/driver';
import { type Case, caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { portalCases } from '../portal/driverCases';
import type { DriverListOptions } from '../types';

/** The query of the list's fetch, among whatever else has been set. */
type DriverFilters = DriverListOptions & { paging?: Paging; [key: string]: unknown };

export interface DriverState {
  /** Every driver fetched so far. */
  hashedDrivers: Record<string, DriverRecord>;
  /**
   * The list worker spreads all of this into its request, including values such as `listOpen` that
   * were set for the screens.
   */
  filters: DriverFilters;
  /** The ids of the last answer. */
  list?: string[];
  /**
   * Both flags are undefined until the first request, which tells "not asked yet" from "failed".
   */
  gettingList?: boolean;
  gotList?: boolean;
  error?: unknown;
  gettingDriversByIds?: boolean;
  /** The last request for drivers by their ids has failed. */
  haveIdsFailed?: boolean;
  /**
   * True during an update or a deletion as well, since these start with the same action.
   */
  creating?: boolean;
  driverCreated?: boolean;
  driverDeleted?: boolean;
  createError?: unknown;
  deleteError?: unknown;
}

/**
 * The ids in `result` carry the order. The record can't, as JavaScript puts integer-like keys
 * first, in ascending order.
 */
interface NormalisedDrivers {
  result: { drivers?: string[] };
  entities: { drivers?: Record<string, DriverRecord> };
}

export const driversListSuccess = flatAction(
  'driver/GET_DRIVER_LIST_SUCCESS',
  (drivers: NormalisedDrivers, persistPrev: boolean = false) => ({ drivers, persistPrev }),
);
export const driversListFailed = failureAction('driver/GET_DRIVER_LIST_FAILED');
export const getDriversByIds = flatAction('driver/GET_DRIVERS_BY_IDS', (driverIds: readonly string[]) => ({
  driverIds,
}));
export const getDriversByIdsSuccess = flatAction('driver/GET_DRIVERS_BY_IDS_SUCCESS');
export const getDriversByIdsFailed = failureAction('driver/GET_DRIVERS_BY_IDS_FAILED');
/* No reducer answers these two. */
const on = casesOf<DriverState>();

/** A failed list drops all that was held but the filters. */
const listFailure: Case<DriverState> = [
  driversListFailed.type,
  (state, action: Action) =>
    driversListFailed.match(action)
      ? { hashedDrivers: {}, filters: state.filters, gettingList: false, gotList: false, error: action.error }
      : state,
];

/**
 * With `persistPrev`, a held list of a, b and an answer of b, c give a, b, c: the set removes the
 * repeated id and keeps the first place. Without it the list is b, c, though the record of a
 * remains in `hashedDrivers`.
 */
export const driverReducer = caseReducer<DriverState>({ hashedDrivers: {}, filters: {} }, [
  on(driversListSuccess, ({ hashedDrivers, list = [] }, { drivers: { result, entities }, persistPrev }) => ({
    gettingList: false,
    gotList: true,
    error: null,
    list: persistPrev ? [...new Set([...list, ...(result.drivers ?? [])])] : (result.drivers ?? []),
    hashedDrivers: { ...hashedDrivers, ...entities.drivers },
  })),
  listFailure,
  on(getDriversByIds, () => ({ gettingDriversByIds: true, haveIdsFailed: false })),
  on(getDriversByIdsSuccess, () => ({ gettingDriversByIds: false })),
  on(getDriversByIdsFailed, () => ({ gettingDriversByIds: false, haveIdsFailed: true })),
  ...portalCases,
]);
