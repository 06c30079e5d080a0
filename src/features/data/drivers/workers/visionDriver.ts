/*
 * Searches drivers for the list and saves the driver form. A save turns the form into a request
 * body, creates or updates the driver, puts the result into the list and, if the form came from a
 * sighting, links that too. Requests without an answer are settled by reading the server's
 * records, so that another try doesn't create a driver twice. What a creation left behind is kept
 * in the form's `created` and steers the next try.
 */
import { getConfig } from '@/core/config/configStore';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { isUnanswered } from '@/core/http/isUnanswered';
import { type AccountId, sendOnce } from '@/core/http/sendOnce';
import { withinLimit } from '@/core/http/withinLimit';
import type { DriverRecord } from '@/core/records/driver';
import { debounced, save } from '@/core/store/workers';
import { getDriversByIdsAPI } from '../api/driversByIds';
import { createDriverAPI, updateDriverAPI } from '../api/saveDriver';
import { searchDriversAPI } from '../api/searchDrivers';
import { getUnverifiedDriversPageAPI, verifyUnverifiedDriverAPI } from '../api/unverifiedDrivers';
import {
  clearFormDetails,
  EMPTY_DRIVER_FORM,
  type NewDriverFormState,
  setCreatedDriver,
} from '../state/newDriverForm';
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
    // The error ends up in the list's state and isn't thrown.
    dispatch(fetchDriversListFailed(error));
  }
});

/**
 * An expiry that is null or empty becomes undefined, which `holds` then accepts whatever the
 * record has. The single phone number goes out as a list of one.
 */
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

/** A creation that got no answer may have been done all the same. */
async function findCreated({ name, phone, proofs }: DriverBody, accountId: AccountId) {
  // Searches by name, latest update first, so a driver just created should be among the 20. The
  // limit keeps a search without an answer from holding up the save for good.
  const newest = await withinLimit(
    searchDriversAPI({ name, accountId, psize: 20, sort: ['__lastupdatetime desc'] }),
  );
  // A name may be shared, so the licence number and the first phone number must match as well. The
  // record may hold the phone as a number, hence `String`.
  return newest.find(
    (driver) =>
      driver.proofs?.dl_licence?.number === proofs?.dl_licence?.number &&
      String(driver.phone?.[0]) === phone?.[0],
  );
}

/** Whether a record has all that was sent. It may hold a number as one, and null where nothing was typed. */
const holds = (kept: unknown, sent: unknown): boolean =>
  sent !== null && typeof sent === 'object'
    ? Object.entries(sent).every(([key, value]) => holds(Reflect.get(Object(kept), key), value))
    : sent === undefined || String(kept ?? '') === String(sent ?? '');

/**
 * If the answer is lost, the record is read back and compared with the fields that were sent;
 * others don't matter. A match is wrapped in `result`, so the caller reads it like the answer of
 * the update.
 */
const updateDriver = sendOnce(updateDriverAPI, async ({ id, body }) => {
  const drivers = id ? (await getDriversByIdsAPI({ driverIds: [id] })).result : null;
  const driver = drivers?.find((found) => found.id === id);
  return driver && holds(driver, body) && { result: [driver] };
});

/**
 * Creates a driver, or changes the one whom an earlier try has created. When nobody can tell whether this one has,
 * `noteUnclear` is called.
 */
async function createOnce(
  request: Parameters<typeof createDriverAPI>[0],
  earlier: NewDriverFormState['created'] | undefined,
  noteUnclear: () => void,
) {
  const { body, accountId } = request;
  // An earlier try left either the new driver's id or just the body it sent. A body is looked up
  // first, and a failure of that search ends this try: creating without knowing could make a
  // second driver.
  const id = earlier && ('id' in earlier ? earlier.id : (await findCreated(earlier.sent, accountId))?.id);
  if (id) return updateDriver({ ...request, id });
  try {
    return await createDriverAPI(request);
  } catch (error) {
    // A refusal is an answer: nothing is unclear, so there is nothing to search for.
    if (!isUnanswered(error)) throw error;
    // A failed search counts as nobody found. The caller then notes the body that was sent, and
    // the next try begins by looking for it.
    const found = await findCreated(body, accountId).catch(() => undefined);
    if (found) return { result: [found] };
    noteUnclear();
    throw error;
  }
}

/** A sighting is linked once, and leaves the list then: another try would be refused. */
const linkSighting = sendOnce(
  async (link: { accountId: AccountId; driverId: string; unverifiedDriverId?: string }) => {
    await verifyUnverifiedDriverAPI(link);
    return true;
  },
  async ({ accountId, unverifiedDriverId }) => {
    const { items } = await fetchAllPages({
      fetchPage: (pnum) => getUnverifiedDriversPageAPI({ accountId, pnum, psize: 100 }),
      itemsOf: ({ drivers }) => drivers,
    });
    // The sighting has to be absent from all pages; an empty list also means that it is linked.
    return items.every(({ id }) => id !== unverifiedDriverId);
  },
);

export const saveDriver = save(
  createDriver,
  { failureText: "Couldn't save the driver", oneAtATime: true },
  async ({ payload }, { dispatch, getState }) => {
    const { hideResponse = false } = payload;
    // Form, driver and sighting are read before the first wait, so what is typed or opened
    // meanwhile doesn't alter this save.
    const { newDriverForm, visionDriver, unverifiedDriversList } = getState();
    const { driverForm = EMPTY_DRIVER_FORM, editType, created } = newDriverForm ?? {};
    const unverifiedDriverId = unverifiedDriversList?.currentUnverifiedDriver?.id;
    // Without a form state the save creates. "create-from-unverified" is both new and linked to a
    // sighting.
    const isNew = editType !== 'edit' && editType !== 'verify-existing';
    const linksSighting = editType === 'verify-existing' || editType === 'create-from-unverified';
    const { accountId } = getConfig();
    // Leaving the form resets the save. Its answer must then not touch the driver or the form that is open by now.
    const isAwaited = () => getState().visionDriver?.newDriver.loading;

    const request = { body: bodyOf(driverForm), accountId, appendAccountIdFromConfig: true };
    const noteUnclear = () => {
      if (isAwaited()) dispatch(setCreatedDriver({ sent: request.body }));
    };

    let saved: DriverRecord | undefined;
    try {
      const answer = await (isNew
        ? createOnce(request, created, noteUnclear)
        : updateDriver({ ...request, id: visionDriver?.currentDriver }));
      saved = answer.result?.[0];
      // An answer without a driver's id counts as a failure, and is itself what gets thrown.
      if (!saved?.id) throw answer;
      // The list is updated even if the form was left, but not if the account has changed since.
      // This comes before the link, so a driver whose link fails is listed all the same.
      if (getConfig().accountId === accountId) dispatch(appendDriverToDriverList(saved));
      if (linksSighting) {
        await linkSighting({ accountId, driverId: saved.id, unverifiedDriverId });
        dispatch(removeVerifiedSighting(unverifiedDriverId));
      }
    } catch (error) {
      // With the new driver's id kept, the next try updates that driver and repeats the link
      // instead of creating another.
      if (isAwaited()) {
        // Only the link failed.
        if (isNew && saved?.id) dispatch(setCreatedDriver({ id: saved.id }));
        dispatch(createDriverFailed(error));
      }
      // Thrown on even if the form was left, so whoever follows this run learns of the failure.
      throw error;
    }
    if (!isAwaited()) return saved;

    // Or the next name that is typed would be linked to this face too.
    if (linksSighting) dispatch(setCurrentUnverifiedDriver(null));
    // This puts `hideResponse` into the saved data along with the record; `storeDriver` has to
    // come later to leave the plain record there.
    dispatch(createDriverSuccess({ ...saved, hideResponse }));
    dispatch(setCurrentDriverId(saved.id));
    dispatch(storeDriver(saved));
    // A save in the middle of the form keeps what was typed.
    if (!hideResponse) dispatch(clearFormDetails());
    return saved;
  },
);

export const visionDriverWorkers = [watchFetchDriver, saveDriver];
