/*
 * Defines the actions for listing, creating and deleting drivers and for the management screen's
 * filters and form. The setCurrentDriver here takes an ID; DriverInfo dispatches another one, from
 * driverSlice, that takes a whole record.
 */
import type { DriverRecord } from '@/core/records/driver';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { DriverBody } from '../types';

/**
 * Called without an argument, it still carries an empty body, so a receiver can read
 * body.persistPrev without a check.
 */
export const driversListInit = flatAction(
  'driver/GET_DRIVER_LIST_INIT',
  (body: { persistPrev?: boolean } = {}) => ({ body }),
);

export const createDriverInit = flatAction('driver/CREATE_DRIVER_INIT', (body: DriverBody) => ({ body }));

export const createDriverSuccess = flatAction('driver/CREATE_DRIVER_SUCCESS', (driver: DriverRecord) => ({
  driver,
}));

export const createDriverFailed = failureAction('driver/CREATE_DRIVER_FAILED');

export const deleteDriverSuccess = flatAction('driver/DELETE_DRIVER_SUCCESS', (driverDeleted: boolean) => ({
  driverDeleted,
}));

export const deleteDriverFailed = failureAction('driver/DELETE_DRIVER_FAILED');

/**
 * The value is unknown to the type checker, so a reader has to narrow it by its key.
 */
export const setFilterValue = flatAction(
  'driver-management/SET_FILTER_VALUE',
  (key: string, value: unknown) => ({ key, value }),
);

/* No reducer answers these two. */
export const setCurrentDriver = flatAction('driver-management/SET_CURRENT_DRIVER', (driverId?: string) => ({
  driverId,
}));

export const resetDriverForm = flatAction('driver-management/RESET_DRIVER_FORM');
