import type { Action } from '@reduxjs/toolkit';
import type { Paging } from '@/core/http/fetchAllPages';
import type { DriverRecord } from '@/core/records/driver';
import { type Case, caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { DriverBody, DriverListOptions } from '../types';

/** The query of the list's fetch, among whatever else has been set. */
type DriverFilters = DriverListOptions & { paging?: Paging; [key: string]: unknown };

export interface DriverState {
  /** Every driver fetched so far. */
  hashedDrivers: Record<string, DriverRecord>;
  filters: DriverFilters;
  /** The ids of the last answer. */
  list?: string[];
  gettingList?: boolean;
  gotList?: boolean;
  error?: unknown;
  gettingDriversByIds?: boolean;
  creating?: boolean;
  driverCreated?: boolean;
  driverDeleted?: boolean;
  createError?: unknown;
  deleteError?: unknown;
}

interface NormalisedDrivers {
  result: { drivers?: string[] };
  entities: { drivers?: Record<string, DriverRecord> };
}

export const driversListInit = flatAction(
  'driver/GET_DRIVER_LIST_INIT',
  (body: { persistPrev?: boolean } = {}) => ({ body }),
);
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
export const createDriverInit = flatAction('driver/CREATE_DRIVER_INIT', (body: DriverBody) => ({ body }));
export const createDriverSuccess = flatAction('driver/CREATE_DRIVER_SUCCESS', (driver: DriverRecord) => ({
  driver,
}));
export const createDriverFailed = failureAction('driver/CREATE_DRIVER_FAILED');
export const deleteDriverSuccess = flatAction('driver/DELETE_DRIVER_SUCCESS', (driverDeleted: boolean) => ({
  driverDeleted,
}));
export const deleteDriverFailed = failureAction('driver/DELETE_DRIVER_FAILED');
export const setFilterValue = flatAction(
  'driver-management/SET_FILTER_VALUE',
  (key: string, value: unknown) => ({ key, value }),
);

/* No reducer answers these two. */
export const setCurrentDriver = flatAction('driver-management/SET_CURRENT_DRIVER', (driverId?: string) => ({
  driverId,
}));
export const resetDriverForm = flatAction('driver-management/RESET_DRIVER_FORM');

const on = casesOf<DriverState>();

/** A failed list drops all that was held but the filters. */
const listFailure: Case<DriverState> = [
  driversListFailed.type,
  (state, action: Action) =>
    driversListFailed.match(action)
      ? { hashedDrivers: {}, filters: state.filters, gettingList: false, gotList: false, error: action.error }
      : state,
];

const SAVE_ENDED = { creating: false, driverCreated: false, driverDeleted: false };

export const driverReducer = caseReducer<DriverState>({ hashedDrivers: {}, filters: {} }, [
  on(driversListInit, () => ({ gettingList: true, gotList: false, error: null })),
  on(driversListSuccess, ({ hashedDrivers, list = [] }, { drivers: { result, entities }, persistPrev }) => ({
    gettingList: false,
    gotList: true,
    error: null,
    list: persistPrev ? [...new Set([...list, ...(result.drivers ?? [])])] : (result.drivers ?? []),
    hashedDrivers: { ...hashedDrivers, ...entities.drivers },
  })),
  listFailure,
  on(getDriversByIds, () => ({ gettingDriversByIds: true })),
  on(getDriversByIdsSuccess, () => ({ gettingDriversByIds: false })),
  on(getDriversByIdsFailed, () => ({ gettingDriversByIds: false })),
  on(createDriverInit, () => ({ ...SAVE_ENDED, creating: true, createError: null })),
  on(createDriverSuccess, () => ({ ...SAVE_ENDED, driverCreated: true, createError: null })),
  on(createDriverFailed, (_, { error }) => ({ creating: false, driverCreated: false, createError: error })),
  on(deleteDriverSuccess, () => ({ ...SAVE_ENDED, driverDeleted: true, deleteError: null })),
  on(deleteDriverFailed, (_, { error }) => ({ creating: false, driverDeleted: false, deleteError: error })),
  on(setFilterValue, ({ filters }, { key, value }) => ({
    filters: { ...filters, ...(key === 'paging' && typeof value === 'object' && value), [key]: value },
  })),
]);
