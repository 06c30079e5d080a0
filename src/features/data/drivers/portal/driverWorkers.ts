/*
 * Fetches the driver list and saves single drivers for the state in `state/driver.ts`. One action,
 * `createDriverInit`, covers three jobs, told apart by its body: `is_deleted` deletes through the
 * update request, an `id` updates, and anything else creates. After a deletion the list is fetched
 * again, whereas a save resets the form.
 */
import { asFailure } from '@/core/http/failure';
import { pathHistory } from '@/core/shared/pathHistory';
import { normalizeDrivers } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getDriverListAPI } from '../api/driverList';
import { createDriverAPI, updateDriverAPI } from '../api/saveDriver';
import { driversListFailed, driversListSuccess } from '../state/driver';
import type { DriverBody } from '../types';
import {
  createDriverFailed,
  createDriverInit,
  createDriverSuccess,
  deleteDriverFailed,
  deleteDriverSuccess,
  driversListInit,
  resetDriverForm,
  setCurrentDriver,
  setFilterValue,
} from './driverActions';
import { uploadDriverDocuments } from './driverDocuments';

/** Throws the text of the first check that fails. */
function validateBody({ phone, name, proofs }: DriverBody): void {
  // The order decides which text is shown. The length comes first because `every` holds for an
  // empty list, which would otherwise pass as valid phone numbers.
  const checks = [
    [phone?.length, 'Please enter a 10 digit phone number.'],
    [
      phone?.every((number) => /^\d{10}$/.test(String(number))),
      'Please enter a valid 10 digit phone number.',
    ],
    [name, 'Please enter a valid name.'],
    [proofs?.dl_licence?.number, 'Please enter a valid DL number.'],
    [proofs?.dl_licence?.expiry, 'Please enter a valid DL expiry date.'],
  ] as const;
  const failed = checks.find(([holds]) => !holds);
  if (failed) throw new Error(failed[1]);
}

const driversListSaga = latest(driversListInit, async ({ body: { persistPrev } }, { dispatch, getState }) => {
  try {
    // The filters are read when the worker runs, so the request carries whatever was set up to
    // then.
    const { result } = await getDriverListAPI({ ...getState().driver?.filters, getVehicleInfo: true });
    // The reducer also spreads the paging's fields into `filters`, so the next list request sends
    // them along.
    if (persistPrev && result.paging) dispatch(setFilterValue('paging', result.paging));
    // For an empty list the id passed on is `undefined`.
    dispatch(setCurrentDriver(result.drivers[0]?.id));
    dispatch(driversListSuccess(normalizeDrivers(result), persistPrev));
  } catch (error) {
    dispatch(driversListFailed(error));
  }
});

const createDriverSaga = latest(createDriverInit, async ({ body }, { dispatch, isOver }) => {
  try {
    // Comes before the validation, so a driver can be deleted whose name, phone or licence
    // wouldn't pass it.
    if (body.is_deleted) {
      await updateDriverAPI({ body, id: body.id });
      dispatch(deleteDriverSuccess(true));
      dispatch(driversListInit());
      return;
    }
    validateBody(body);
    const answer = await (body.id ? updateDriverAPI({ body, id: body.id }) : createDriverAPI({ body }));
    const driver = answer.result?.[0];
    // An answer that names no driver counts as a failure, for an update as for a creation.
    if (!driver) throw answer;
    // No form of the app picks documents.
    await uploadDriverDocuments({ driver, documents: {} });
    dispatch(createDriverSuccess(driver));
    dispatch(resetDriverForm());
    // Only the navigation depends on `isOver`; the store learns of the save either way.
    if (!isOver()) pathHistory.push('driver-management');
  } catch (error) {
    const { msg, message } = asFailure<{ msg: string }>(error);
    // The error itself is passed on when it yields no text.
    dispatch((body.is_deleted ? deleteDriverFailed : createDriverFailed)(msg || message || error));
  }
});

export const driverWorkers = [driversListSaga, createDriverSaga];
