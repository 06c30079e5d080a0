import { getConfig } from '@/core/config/configStore';
import type { DriverRecord } from '@/core/records/driver';
import { debounced, save } from '@/core/store/workers';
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

export const saveDriver = save(
  createDriver,
  { failureText: "Couldn't create driver", oneAtATime: true },
  async ({ payload }, { dispatch, getState }) => {
    const { hideResponse = false } = payload;
    const { newDriverForm, visionDriver, unverifiedDriversList } = getState();
    const { driverForm = EMPTY_DRIVER_FORM, editType } = newDriverForm ?? {};
    const unverifiedDriverId = unverifiedDriversList?.currentUnverifiedDriver?.id;
    const isUpdate = editType === 'edit' || editType === 'verify-existing';
    const linksSighting = editType === 'verify-existing' || editType === 'create-from-unverified';
    const { accountId } = getConfig();
    // Leaving the form resets the save. Its answer must then not touch the driver or the form that is open by now.
    const isAwaited = () => getState().visionDriver?.newDriver.loading;

    let saved: DriverRecord | undefined;
    try {
      const request = { body: bodyOf(driverForm), accountId, appendAccountIdFromConfig: true };
      const answer = await (isUpdate
        ? updateDriverAPI({ ...request, id: visionDriver?.currentDriver })
        : createDriverAPI(request));
      saved = answer.result?.[0];
      if (!saved?.id) throw answer;
      if (getConfig().accountId === accountId) dispatch(appendDriverToDriverList(saved));
      if (linksSighting) {
        await verifyUnverifiedDriverAPI({ accountId, driverId: saved.id, unverifiedDriverId });
        dispatch(removeVerifiedSighting(unverifiedDriverId));
      }
    } catch (error) {
      if (isAwaited()) {
        // Only the link failed: the next try must not create the driver again.
        if (saved?.id) {
          dispatch(setCurrentDriverId(saved.id));
          dispatch(setFormEditType('verify-existing'));
        }
        dispatch(createDriverFailed(error));
      }
      throw error;
    }
    if (!isAwaited()) return saved;

    // Or the next name that is typed would be linked to this face too.
    if (linksSighting) dispatch(setCurrentUnverifiedDriver(null));
    dispatch(createDriverSuccess({ ...saved, hideResponse }));
    dispatch(setCurrentDriverId(saved.id));
    dispatch(storeDriver(saved));
    if (!hideResponse) dispatch(clearFormDetails());
    return saved;
  },
);

export const visionDriverWorkers = [watchFetchDriver, saveDriver];
