/** @jest-environment node */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { accountChanged } from '@/core/store/accountChanged';
import { store } from '@/core/store/store';
import { createIdeviceModule } from '@/features/monitoring/devices/module';
import { getIdeviceUpgradeLogs } from '@/features/monitoring/devices/portal/ideviceActions';
import { ideviceActions as actions } from '@/features/monitoring/devices/state/ideviceSlice';
import type { RawLogOptions } from '@/features/monitoring/devices/types';
import { forkSandbox } from './forkSandbox';
import { type Control, signInAsStaff } from './signInAsStaff';

// Keeps the rest of the library real and makes each `randomUUID` give the same string, so ids
// can't be used here to tell two things apart.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

const sandbox = forkSandbox();
let control: Control;
/** The tracker of the first vehicle, and the one that it took the place of. */
let imei = '';
let formerImei = '';

/**
 * The feature keeps its state under two keys, `idevice` and `ideviceSlice`. A reader has to look
 * in the one that its request writes to, or the wait watches the wrong part.
 */
const devices = () => store.getState().idevice;
const slice = () => store.getState().ideviceSlice;
const until = (check: () => void) => waitFor(check, { timeout: 10_000, interval: 10 });

/** Dispatches a request and waits until what `read` gives is no longer busy. */
async function settled<Part>(action: Action, read: () => Part): Promise<Part> {
  // The first check runs at once, so this relies on the request being marked as busy by the time
  // `dispatch` returns.
  store.dispatch(action);
  await until(() => {
    // The parts of the state name their busy flag differently, so all four names are tried; one
    // that a part lacks counts as idle. If `read` gives undefined, the matcher itself throws, and
    // the wait goes on.
    for (const flag of ['loading', 'isLoading', 'fetching', 'sending']) {
      expect(read()).not.toMatchObject({ [flag]: true });
    }
  });
  return read();
}

/**
 * `options` is spread last, so a test can put another `imei` in place of the usual one. Even an
 * explicit `imei: undefined` overrides it, which a test below uses to send none.
 */
const rawLogs = (options: RawLogOptions & { append?: boolean }) =>
  settled(actions.getIdeviceRawLogs({ imei, ...options }), () => slice()?.logs);

beforeAll(async () => {
  control = await signInAsStaff(sandbox());
  store.addModules([createIdeviceModule()]);
  // No request for the list is dispatched here; the wait is for the one that follows the adding of
  // the module. The two numbers below are read from its records, so they have to come after it.
  await until(() => expect(devices()?.list).toHaveLength(25));
  imei = devices()?.hashedIdevice['in0001-tracker']?.imei ?? '';
  formerImei = devices()?.hashedIdevice['in0001-former-tracker']?.imei ?? '';
});

// Fails a test whose requests the sandbox did not accept, even if its own checks passed. Failures
// staged with `control.fail` don't appear in this list.
afterEach(async () => expect(await control.listRefusals()).toEqual([]));

test('a swap is two entries of one instant, and a failure leaves none', async () => {
  const request = actions.getAttachDetachLogs({ vehicleIds: 'in0001', startTime: 1, endTime: Date.now() });
  const { logs = [] } = (await settled(request, () => slice()?.attachDetachLogs)) ?? {};
  // An array has to match in length too, so there are exactly three entries, newest first: the
  // present tracker went on at the instant the former one came off, and the former one had gone on
  // before that.
  expect(logs).toMatchObject([
    { did_attach: true, idevice_imei: imei },
    { did_attach: false, idevice_imei: formerImei, timestamp: logs[0]?.timestamp },
    { did_attach: true, idevice_imei: formerImei },
  ]);

  await control.fail('attach_detach_logs', { code: 500, times: 1 });
  // The same request had just stored three entries, so an empty list shows that a failure clears
  // them.
  expect((await settled(request, () => slice()?.attachDetachLogs))?.logs).toEqual([]);
});

test('two pages of raw messages are the one page of twice the size', async () => {
  // The end is worked out once, an hour back, and shared by the three requests. Messages that
  // arrive meanwhile can't shift the pages against each other.
  const options = { until: Date.now() - 3_600_000, types: ['g', 'o'] };
  const whole = await rawLogs({ ...options, psize: 14 });
  expect(whole?.list).toHaveLength(14);
  const { lastEvaluatedKey } = (await rawLogs({ ...options, psize: 7 })) ?? {};
  // The key of the first 7 messages tells where the next 7 begin, and `append` adds them to those
  // held, which makes the same 14. Without it the list would hold the second page alone.
  expect(await rawLogs({ ...options, psize: 7, lastEvaluatedKey, append: true })).toMatchObject({
    list: whole?.list,
    hasMore: true,
  });
  // Without `append` the 14 messages held are replaced, here by none, and the key is reset with
  // them.
  expect(await rawLogs({ imei: formerImei, types: '' })).toMatchObject({
    list: [],
    hasMore: false,
    lastEvaluatedKey: null,
  });
});

test('a failed request is told, and the messages of the one before are not taken for its own', async () => {
  // Puts three messages in the store, so that the empty list after the failure means something.
  await rawLogs({ psize: 3 });
  await control.fail('logsV2', { code: 500, times: 1 });
  expect(await rawLogs({ types: 'g' })).toMatchObject({ error: 'Some error occured', list: [] });
  expect((await rawLogs({ imei: undefined }))?.error).toBe('Please provide correct imei');
});

test('another account forgets the picked device and its messages, and keeps the other filters', async () => {
  store.dispatch(
    actions.setFiltersForLogs({ idevice: { label: imei, value: { imei } }, psize: { value: 10 } }),
  );
  // Fills the list under the old account, so there is something to forget.
  await rawLogs({});
  store.dispatch(accountChanged({ accountId: 'another' }));
  // No wait is needed, as reducers have run when `dispatch` returns.
  expect(slice()?.logs).toMatchObject({ list: [], filters: { idevice: null, psize: { value: 10 } } });
});

test('a device is upgraded to a listed firmware, and its log tells of it once that is done', async () => {
  store.dispatch(actions.getIdeviceMCCode({ controller_type: 'stm', query: '4.2' }));
  store.dispatch(actions.getIdeviceMCCode({ controller_type: 'm66' }));
  const firmware = { controller_type: 'stm', version: '4.2.3' };
  // The answers for the two controllers are kept side by side, whichever comes first. The query
  // narrows `stm` to one version, while `[{}, {}]` asks for exactly two entries of whatever
  // content.
  await until(() => expect(slice()?.ideviceMCCode).toMatchObject({ stm: [firmware], m66: [{}, {}] }));

  const upgrade = (body: typeof firmware) =>
    settled(actions.ideviceVersionUpgrade({ imei, body }), () => slice()?.ideviceUpgradeCOTA);
  expect(await upgrade({ ...firmware, version: '9' })).toMatchObject({
    sent: false,
    error: 'No such firmware',
  });
  // `error` is null again, so the refusal just before does not linger.
  expect(await upgrade(firmware)).toMatchObject({ sent: true, error: null });

  const log = () => settled(getIdeviceUpgradeLogs(imei), () => devices()?.ideviceUpgradeLogs);
  expect(await log()).toMatchObject({ loaded: true, logs: [] });
  // Two minutes on the sandbox's clock are enough for the upgrade to finish. Before that it has
  // been sent but is not in the log.
  await control.moveClock(120_000);
  expect(await log()).toMatchObject({ logs: [firmware], total: 1, psize: 25 });
});

test('stored filters win over those of a request, but for its search', async () => {
  const list = (query?: string) =>
    settled(actions.getIdeviceList({ vid: 'in0002', query }), () => slice()?.idevicelist);
  store.dispatch(actions.setIdeviceListFilters({ vid: 'in0001' }));
  store.dispatch(actions.setIdeviceQuery({ query: 'no such number' }));
  // The request brings no search of its own, so the stored one applies and matches nothing.
  expect(await list()).toMatchObject({ data: [], hashedData: {}, total: 0 });
  // Now the request's search replaces the stored one, yet the vehicle is still the stored `in0001`
  // and not the `in0002` of the request, which is why its tracker is found.
  expect(await list(imei)).toMatchObject({ hashedData: { 'in0001-tracker': { imei } }, total: 1 });
});

test('spare devices are counted, and a status shows the newest messages', async () => {
  const spare = actions.getIdeviceAvailabilityCount({ deployed: false, availability_stm_m66: 'stm' });
  expect((await settled(spare, () => slice()?.ideviceAvailabilityCount))?.data).toEqual({
    total: expect.any(Number),
  });
  const status = actions.getDeviceStatusLogs({ imei, psize: 2, types: 'h' });
  expect((await settled(status, () => slice()?.deviceStatusLogs))?.logs).toMatchObject([
    { top: 'handshake' },
    { top: 'handshake' },
  ]);
});

// These actions are built while the file loads, before `beforeAll` has filled in `imei`, so they
// can't use it.
test.each<[string, Action, () => unknown]>([
  ['upgradelogslistV2', getIdeviceUpgradeLogs('1'), () => devices()?.ideviceUpgradeLogs],
  [
    'getIdeviceAvailabilityCount',
    actions.getIdeviceAvailabilityCount(),
    () => slice()?.ideviceAvailabilityCount,
  ],
  ['mc/code', actions.getIdeviceMCCode({ controller_type: 'stm' }), () => slice()?.ideviceMCCode],
  ['listV3', actions.getIdeviceList(), () => slice()?.idevicelist],
])('a refusal of %s is stored as a failure', async (path, action, read) => {
  await control.fail(path, { code: 500, times: 1 });
  // The upgrade log stores a message of its own, whereas the other three keep what the request was
  // rejected with, one level down under `error`.
  expect(await settled(action, read)).toMatchObject({
    error: path === 'upgradelogslistV2' ? 'Some error ocurred' : { error: { status: { code: 500 } } },
  });
});
