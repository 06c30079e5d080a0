/** @jest-environment node */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { setConfig } from '@/core/config/configStore';
import { store } from '@/core/store/store';
import { assignDriverAPI } from '@/features/data/drivers/api/assignment';
import { getDriverListAPI } from '@/features/data/drivers/api/driverList';
import { createDriverAPI } from '@/features/data/drivers/api/saveDriver';
import { searchDriversAPI } from '@/features/data/drivers/api/searchDrivers';
import { createDriverModule } from '@/features/data/drivers/module';
import {
  createDriverInit,
  driversListInit,
  setFilterValue,
} from '@/features/data/drivers/portal/driverActions';
import { uploadDriverDocuments } from '@/features/data/drivers/portal/driverDocuments';
import {
  unverifiedDriverActions,
  unverifiedDriverSelectors,
} from '@/features/data/drivers/portal/unverifiedDrivers';
import { getUnverifiedDrivers } from '@/features/data/drivers/portal/unverifiedDriversRequests';
import {
  assignDriverInit,
  fetchDriverDetailsForNearbyVehicleByIds,
  getDriverScore,
  unassignDriverInit,
} from '@/features/data/drivers/state/driverSlice';
import {
  setFormEditType,
  setPersonalDetails,
  setPhoneNumber,
} from '@/features/data/drivers/state/newDriverForm';
import {
  createDriver,
  resetCreateDriver,
  setCurrentDriverId,
} from '@/features/data/drivers/state/visionDriver';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { loginAPI } from '@/features/user/auth/api/login';
import { upload } from '@/platform/uploads';
import { forkSandbox } from './forkSandbox';

// A bare mock that sends nothing. The test of the documents gives it a working body, as it is the
// only one that uploads.
jest.mock('@/platform/uploads', () => ({ upload: jest.fn() }));

/**
 * Registers its own `beforeAll` ahead of the one below, so the sandbox runs by then. Calling
 * `sandbox()` while the file loads would give undefined.
 */
const sandbox = forkSandbox();

/** The sandbox's clock starts here. */
const now = Date.parse('2026-03-11T10:00:00+05:30');
const state = () => store.getState();

/**
 * Dispatches and waits until `isBusy` gives something falsy. A missing part of the state counts as
 * idle, and the first check runs at once, so the flag must be up when `dispatch` returns. It need
 * not be a loading flag: any condition that turns false when the work is done will do.
 */
async function settle(action: Action, isBusy: () => unknown) {
  store.dispatch(action);
  await waitFor(() => expect(isBusy()).toBeFalsy(), { timeout: 10_000, interval: 10 });
}

async function signIn(role: string) {
  const { username = '', password = '' } = sandbox().sampleUsers.find((user) => user.role === role) ?? {};
  await loginAPI({ username, pwd: password });
}

/**
 * Asks the back end, so it tells which drivers the vehicle has there, whatever the store believes.
 */
const driversOf = async (vehicleId: string) =>
  (await getVehicleListAPI({ vids: [vehicleId] })).v?.[0]?.drivers;

beforeAll(async () => {
  // The address is known only once the sandbox has begun, so it is set here, ahead of the first
  // request.
  setConfig({ baseUrl: sandbox().settings.BASE_URL });
  await signIn('fleet owner');
  store.addModules([createDriverModule()]);
});

test('the list is read page by page, whole or onto what is held', async () => {
  const { drivers, paging } = (await getDriverListAPI({ psize: 30, onboarding: 'all' })).result;
  // The one call went on to the last page by itself: with 30 drivers a page it ended on page 3,
  // and the total equals what it gathered.
  expect(paging).toMatchObject({ pnum: 3, isLastPage: true, total: drivers.length });

  store.dispatch(setFilterValue('psize', 5));
  // Page 1 is read a second time on purpose. With `persistPrev` its five drivers are already held,
  // so the list must stay at ten ids in the same order, without doubles.
  for (const pnum of [1, 2, 1]) {
    store.dispatch(setFilterValue('pnum', pnum));
    await settle(driversListInit({ persistPrev: true }), () => state().driver?.gettingList);
  }
  expect(state().driver?.list).toEqual(drivers.slice(0, 10).map(({ id }) => id));

  store.dispatch(setFilterValue('accountId', 'not-ours'));
  await settle(driversListInit(), () => state().driver?.gettingList);
  expect(state().driver).toMatchObject({ gotList: false, error: { status: { code: 403 } } });
  // This time `persistPrev` is left out, and the refusal leaves nothing of the ten drivers held
  // before.
  expect([state().driver?.hashedDrivers, state().driver?.list]).toEqual([{}, undefined]);
  // The filters live in the store, which the later tests share, so the foreign account has to be
  // taken out again.
  store.dispatch(setFilterValue('accountId', undefined));
});

test('a record is checked, created and deleted', async () => {
  const save = (body: object) => settle(createDriverInit(body), () => state().driver?.creating);
  const found = () => searchDriversAPI({ name: 'Omkar' });
  const proofs = { dl_licence: { number: 'MH12', expiry: '2030-01-01T00:00:00.000Z' } };

  // The first number is good and the second has five digits: one bad entry is enough to turn the
  // record down.
  await save({ name: 'Omkar', phone: ['9860012345', 98600], proofs });
  expect(state().driver?.createError).toBe('Please enter a valid 10 digit phone number.');
  await save({ name: 'Omkar', phone: ['9860012345'], proofs });
  const [created] = await found();
  expect([state().driver?.driverCreated, created?.name]).toEqual([true, 'Omkar']);

  // Deleting goes through the same action as creating. The `id` with `is_deleted` makes the
  // difference, and success is told by another flag.
  await save({ id: created?.id, is_deleted: true });
  expect([state().driver?.driverDeleted, await found()]).toEqual([true, []]);
});

test('documents go where the saved driver says', async () => {
  // Sends the bytes for real with a PUT to the address it is given, so the sandbox's store shows
  // where each document went.
  jest.mocked(upload).mockImplementation(async (url, content, { contentType }) => {
    return (await axios.put(url, content, { headers: { 'Content-Type': contentType } })).status;
  });
  // A record names its files before they are uploaded; the saved driver that comes back is then
  // what the upload works from.
  const declare = (file_key: string) => ({ files: [{ file_key }] });
  const body = {
    name: 'Papers',
    phone: ['9860012347'],
    proofs: { dl_licence: { number: 'MH13', ...declare('licence.jpg') }, aadhar: declare('card.jpg') },
    files: [declare('badge.pdf')],
  };
  const [driver = { id: '' }] = (await createDriverAPI({ body })).result ?? [];
  // The contents differ in length only, 1, 2 and 3 bytes, so that the sizes listed below tell
  // which document landed under which key.
  const pick = (...bytes: number[]) => [{ content: new Uint8Array(bytes), type: 'image/jpeg' }];
  await uploadDriverDocuments({
    driver,
    documents: { dlFiles: pick(1), aadharFiles: pick(1, 2), additionalDocuments: [{ files: pick(1, 2, 3) }] },
  });
  const { data } = await axios.get(`${sandbox().url}control/objects`, { params: { prefix: 'drivers/' } });
  const folder = `drivers/${driver.id}/`;
  // The match is exact: a swapped pair would show as wrong sizes, and a stray upload as an extra
  // key.
  expect(data).toEqual({
    [`${folder}licence.jpg`]: 1,
    [`${folder}card.jpg`]: 2,
    [`${folder}badge.pdf`]: 3,
  });
});

test('the answer to a form that has been left leaves the driver in focus alone', async () => {
  const details = {
    name: 'Late Answer',
    age: '',
    bloodGroup: '',
    drivingLicenseNumber: 'X1',
    badgeNumber: '',
  };
  store.dispatch(setPersonalDetails({ ...details, expiryDate: null }));
  store.dispatch(setPhoneNumber('9860012346'));
  store.dispatch(setFormEditType('create'));
  // The name and the phone number are not passed here; they come from the form's state set above.
  // The reset follows at once, while the request is still under way.
  store.dispatch(createDriver({ hideResponse: true }));
  store.dispatch(resetCreateDriver());
  await settle(
    setCurrentDriverId('another'),
    () => state().visionDriver?.drivers.list[0]?.name !== details.name,
  );
  expect(state().visionDriver).toMatchObject({ currentDriver: 'another', newDriver: { data: null } });
});

test('an assigned driver leaves the vehicle before', async () => {
  const assignment = { driverId: 'in0001d1', vehicleId: 'in0002' };
  await settle(assignDriverInit(assignment), () => state().driverSlice?.assignDriver.loading);
  // The driver is added after the one that `in0002` had, and `in0001` keeps only its second.
  expect([await driversOf('in0001'), await driversOf('in0002')]).toEqual([
    ['in0001d2'],
    ['in0002d1', 'in0001d1'],
  ]);

  await settle(unassignDriverInit(assignment), () => state().driverSlice?.unassignDriver.loading);
  expect(await driversOf('in0002')).toEqual(['in0002d1']);

  await settle(
    assignDriverInit({ ...assignment, driverId: 'nobody' }),
    () => state().driverSlice?.assignDriver.loading,
  );
  // The first assignment succeeded in this same part of the state, so its success must not survive
  // the failure.
  expect(state().driverSlice?.assignDriver).toMatchObject({
    success: false,
    error: 'Failed to assign driver',
  });
});

test('the drivers of nearby vehicles add up, and a vehicle has a score', async () => {
  const nearby = () => state().driverSlice?.updateDriverDetailsForNearbyVehicleByIds;
  // One driver is asked for at a time, each after the last has settled. Both must be held at the
  // end, so the second answer is added to the first.
  for (const id of ['in0003d1', 'in0004d1']) {
    await settle(fetchDriverDetailsForNearbyVehicleByIds({ driverIds: [id] }), () => nearby()?.loading);
  }
  expect(Object.keys(nearby()?.data ?? {})).toEqual(['in0003d1', 'in0004d1']);

  const score = () => state().driverSlice?.updateDriverScore;
  const week = {
    startTime: new Date(now - 7 * 86_400_000).toISOString(),
    endTime: new Date(now).toISOString(),
  };
  await settle(getDriverScore({ ...week, vehicleId: 'in0001' }), () => score()?.loading);
  expect(score()?.errorMessage).toBeNull();
  // The score is held to a range, with both ends left out, and not to an exact figure.
  expect(score()?.data).toBeGreaterThan(50);
  expect(score()?.data).toBeLessThan(100);
});

test('sightings are kept by id, with the address of a picture', async () => {
  // With `getAllDrivers` the call goes past its first page, so it gives more than the page size of
  // 2.
  expect((await getUnverifiedDrivers({ psize: 2, getAllDrivers: true })).result.length).toBeGreaterThan(2);

  const { getUnverifiedDriverList, getDriverArtifacts } = unverifiedDriverActions;
  await settle(getUnverifiedDriverList({ psize: 2 }), () => state().unverifiedDrivers?.loading);
  // One sighting is taken out and exactly one other must remain, so the store holds the single
  // page of two.
  const [{ id = '', images = [] } = {}, ...others] = unverifiedDriverSelectors.selectAll(state());
  expect(others).toHaveLength(1);

  // A picture is given as its bucket and its key with a bar between: `b|k.jpg` gives the bucket
  // `b` and the key `k.jpg`.
  const [bucketName = '', key = ''] = images?.[0]?.split('|') ?? [];
  await settle(
    getDriverArtifacts({ driverId: id, bucketName, key }),
    () => state().unverifiedDrivers?.fetchingDriver,
  );
  expect(unverifiedDriverSelectors.selectById(state(), id)?.artifacts).toContain(key);
});

test("another account's owner can't take a driver", async () => {
  // This changes the session for the rest of the file, so the test stands last.
  await signIn('drivers, without video telematics');
  // The driver is reported as not found, where the list of a foreign account above was answered
  // with 403.
  await expect(assignDriverAPI({ driverId: 'in0003d1', vehicleId: 'ta0001' })).rejects.toMatchObject({
    status: { code: 404 },
  });
});
