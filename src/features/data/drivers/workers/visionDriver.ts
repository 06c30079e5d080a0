import { getConfig } from '@/core/config/configStore';
import type { DriverRecord } from '@/core/records/driver';
import { debounced, latest } from '@/core/store/workers';
import { showSnackbar } from '@/ui/controls/snackbar';
import { createDriverAPI, updateDriverAPI } from '../api/saveDriver';
import { searchDriversAPI } from '../api/searchDrivers';
import { verifyUnverifiedDriverAPI } from '../api/unverifiedDrivers';
import { clearFormDetails, EMPTY_DRIVER_FORM, setFormEditType } from '../state/newDriverForm';
import { removeVerifiedSighting, setCurrentUnverifiedDriver } from '../state/unverifiedDriversList';
import {
  appendDriverToDriverList,
  createDriver,
  createDriverFailed,
  createDriverSuccess,
  fetchDriverListSuccess,
  fetchDriversList,
  fetchDriversListFailed,
  setCurrentDriverId,
  storeDriver,
} from '../state/visionDriver';
import type { DriverBody, DriverForm } from '../types';

const watchFetchDriver = debounced(500, fetchDriversList, async ({ payload }, { dispatch }) => {
  try {
    dispatch(fetchDriverListSuccess(await searchDriversAPI(payload)));
  } catch (error) {
    dispatch(fetchDriversListFailed(error));
  }
});

const bodyOf = ({ personalDetails: personal, contactDetails: contact }: DriverForm): DriverBody => ({
  name: personal.name,
  age: personal.age,
  blood_group: personal.bloodGroup,
  proofs: { dl_licence: { number: personal.drivingLicenseNumber, expiry: personal.expiryDate || undefined } },
  ext_driver_id: personal.badgeNumber,
  phone: [contact.phoneNumber],
  emergency_contact_details: {
    number: contact.emergencyMobileNumber,
    relation_with_driver: contact.relationWithDriver,
  },
});

const watchCreateDriver = latest(createDriver, async ({ payload }, { dispatch, getState, isOver }) => {
  const { hideResponse = false, onResponse } = payload;
  const { newDriverForm, visionDriver, unverifiedDriversList } = getState();
  const { driverForm = EMPTY_DRIVER_FORM, editType } = newDriverForm ?? {};
  const unverifiedDriverId = unverifiedDriversList?.currentUnverifiedDriver?.id;
  const isUpdate = editType === 'edit' || editType === 'verify-existing';
  const linksSighting = editType === 'verify-existing' || editType === 'create-from-unverified';
  const { accountId } = getConfig();
  // Leaving the form resets the save. Its answer must then not touch the driver or the form that is open by now.
  const isAwaited = () => getState().visionDriver?.newDriver.loading;
  const list = (driver: DriverRecord) => {
    if (getConfig().accountId === accountId) dispatch(appendDriverToDriverList(driver));
  };

  let saved: DriverRecord | undefined;
  try {
    const request = { body: bodyOf(driverForm), accountId, appendAccountIdFromConfig: true };
    const answer = await (isUpdate
      ? updateDriverAPI({ ...request, id: visionDriver?.currentDriver })
      : createDriverAPI(request));
    if (!answer.result?.[0]?.id) throw answer;
    saved = answer.result[0];
    list(saved);
    if (linksSighting) {
      await verifyUnverifiedDriverAPI({ accountId, driverId: saved.id, unverifiedDriverId });
      dispatch(removeVerifiedSighting(unverifiedDriverId));
    }
  } catch (error) {
    if (isOver()) return;
    if (!isAwaited()) return showSnackbar("Couldn't create driver");
    // Only the link failed: the next try must not create the driver again.
    if (saved) {
      dispatch(setCurrentDriverId(saved.id));
      dispatch(setFormEditType('verify-existing'));
    }
    return dispatch(createDriverFailed(error));
  }
  if (isOver() || !isAwaited()) return;

  // Or the next name that is typed would be linked to this face too.
  if (linksSighting) dispatch(setCurrentUnverifiedDriver(null));
  dispatch(createDriverSuccess({ ...saved, hideResponse }));
  dispatch(setCurrentDriverId(saved.id));
  dispatch(storeDriver(saved));
  onResponse?.();
  if (!hideResponse) dispatch(clearFormDetails());
});

export const visionDriverWorkers = [watchFetchDriver, watchCreateDriver];
