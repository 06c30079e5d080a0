/*
 * Supplies the cases for saving, deleting and filtering drivers, which `driverReducer` spreads in
 * after its own. Each returns only the fields it changes. A deletion starts with
 * `createDriverInit` too, so `creating` is also true while one runs.
 */
import { casesOf } from '@/core/store/caseReducer';
import type { DriverState } from '../state/driver';
import {
  createDriverFailed,
  createDriverInit,
  createDriverSuccess,
  deleteDriverFailed,
  deleteDriverSuccess,
  driversListInit,
  setFilterValue,
} from './driverActions';

const on = casesOf<DriverState>();
/**
 * Spread first, so that a case can raise one flag after it while the other two go down.
 */
const SAVE_ENDED = { creating: false, driverCreated: false, driverDeleted: false };

/**
 * Setting the filter `paging` to `{ page: 2 }` stores that object and also `page: 2` beside it in
 * `filters`; other keys store just their value.
 */
export const portalCases = [
  on(driversListInit, () => ({ gettingList: true, gotList: false, error: null })),
  on(createDriverInit, () => ({ ...SAVE_ENDED, creating: true, createError: null })),
  on(createDriverSuccess, () => ({ ...SAVE_ENDED, driverCreated: true, createError: null })),
  on(createDriverFailed, (_, { error }) => ({ creating: false, driverCreated: false, createError: error })),
  on(deleteDriverSuccess, () => ({ ...SAVE_ENDED, driverDeleted: true, deleteError: null })),
  on(deleteDriverFailed, (_, { error }) => ({ creating: false, driverDeleted: false, deleteError: error })),
  on(setFilterValue, ({ filters }, { key, value }) => ({
    filters: { ...filters, ...(key === 'paging' && typeof value === 'object' && value), [key]: value },
  })),
];
