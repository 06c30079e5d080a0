/*
 * Runs the vehicle module's workers in a real store, with only the HTTP call and the portal check
 * replaced. A test first decides how requests are answered, through serve, holdAnswers or single
 * mocked answers, then dispatches an action and waits with settle. After that it reads the state,
 * or the addresses that were asked for. The mocked call is shared by all tests and is therefore
 * reset before each one.
 */
import { setConfig } from '@/core/config/configStore';
import { type GetOptions, httpGet } from '@/core/http/httpGet';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { pathHistory } from '@/core/shared/pathHistory';
import { createAppStore } from '@/core/store/createAppStore';
import { every } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { createVehicleModule } from '../module';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import { getCameraDevicesStatus } from '../portal/camerasActions';
import { getAllVehicles, getBufferedVehicleList, getVehicleList } from '../portal/listActions';
import { exportVehicleAction } from '../portal/reportActions';
import { getAllIncidents } from '../state/actions/history';
import * as list from '../state/actions/list';
import { getNearbyVehicles } from '../state/actions/nearby';
import { getVehicleById, setCurrentVehicle, vehicleLiveLocationReceived } from '../state/actions/records';
import { getVehicleBriefData, triggerVehiclesReload } from '../state/vehicleSlice';

// Jest lifts these mocks above the imports, so the modules under test already receive the
// replacements.
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/env/portal', () => ({ isLocationOriginForBlueEnv: () => false }));
const get = jest.mocked<(url: string, options?: GetOptions) => Promise<unknown>>(httpGet);

const OK = { status: { code: 200 } };
/**
 * A timer fires after the promise callbacks that are waiting, so a chain of requests with ready
 * answers has run to its end by then. It needs real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
/**
 * One entry for each request, in the order sent, and null where the parameter is absent.
 */
const asked = (key: string) => get.mock.calls.map(([url]) => new URL(url).searchParams.get(key));
const fleetOf = (size: number) => Array.from({ length: size }, (_, index) => ({ id: `v${index}` }));

/**
 * Answers like a back end that knows the given fleet: by ids if asked for them, cut into pages,
 * with the total of what was found.
 */
function serve(fleet: ReceivedVehicle[]) {
  get.mockImplementation(async (url) => {
    const query = new URL(url).searchParams;
    // Pages count from 1: page 3 of 100 covers the indexes 200 to 299, which leaves 30 vehicles of
    // a fleet of 230.
    const [pnum, psize] = [Number(query.get('pnum')), Number(query.get('psize'))];
    // Without a vids parameter the chain gives undefined, and the fallback lets the whole fleet
    // through. Unknown ids are simply left out.
    const found = fleet.filter(({ id }) => query.get('vids')?.split(',').includes(id) ?? true);
    return {
      ...OK,
      v: found.slice((pnum - 1) * psize, pnum * psize),
      paging: { pnum, psize, total: found.length },
    };
  });
}

/** Keeps the requests waiting; each is answered by calling its entry. */
function holdAnswers() {
  const answers: ((answer: object) => void)[] = [];
  get.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  return answers;
}

/**
 * Gives a store whose list already holds the given vehicles. The state is read through a function,
 * since a value taken here would be out of date after the next dispatch.
 */
function start(held: ReceivedVehicle[] = []) {
  // Rethrows what the store reports, so that an unexpected error isn't passed over in silence.
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createVehicleModule()]);
  store.dispatch(list.getVehicleListSuccess(normalizeVehicleListResponse({ v: held })));
  return { ...store, read: () => store.getState().vehicle };
}

beforeEach(() => {
  // Drops queued answers along with the recorded calls. A test that sets up nothing gets undefined
  // from its requests.
  get.mockReset();
  setConfig({ accountConfig: null });
});
// Left in place, fake timers would keep settle waiting forever in the next test.
afterEach(() => jest.useRealTimers());

test('a newer search aborts the one before it, and wins even when its answer arrives first', async () => {
  const answers = holdAnswers();
  const { dispatch, read } = start();
  dispatch(list.getDebounceVehicleList({ query: 'M', lastLoc: false }));
  dispatch(list.getDebounceVehicleList({ query: 'MH' }));
  // The entries follow the order of the requests, so this answers 'MH' before 'M'. Both must have
  // been sent by the dispatches themselves, as nothing has been awaited yet.
  answers[1]?.({ ...OK, v: [{ id: 'new' }] });
  answers[0]?.({ ...OK, v: [{ id: 'old' }] });
  await settle();
  expect(read()?.vehicleList.list).toEqual(['new']);
  expect(get.mock.calls.map(([, options]) => options?.signal?.aborted)).toEqual([true, false]);
  // The first search asked for lastLoc false, and the request says true all the same.
  expect(asked('lastloc')).toEqual(['true', 'true']);
});

test.each([
  [list.getDebounceVehicleList, 'MOVING'],
  [getAllVehicles, 'MOVING'],
  [getVehicleList, 'STOPPED'],
  [getBufferedVehicleList, 'STOPPED'],
])('only some lists show a creeping vehicle as stopped (%#)', async (ask, status) => {
  // The speed of 2 lies below the walking pace of 5, so a list that applies the rule turns this
  // vehicle from MOVING to STOPPED.
  serve([{ id: 'a', status: 'MOVING', last_state: { sp: 2 } }]);
  const { dispatch, read } = start();
  dispatch(ask({}));
  await settle();
  expect(read()?.vehicleList.hashedVehicles.a?.status).toBe(status);
});

test('asking for the first vehicle of an empty answer is no failure', async () => {
  serve([]);
  const { dispatch, read } = start();
  dispatch(getVehicleList({}, { setFirstVehicle: true }));
  await settle();
  expect(read()?.vehicleList).toMatchObject({ loaded: true, error: null });
});

test('a path to go to gets the first vehicle, which comes into focus', async () => {
  serve([{ id: 'a' }, { id: 'b' }]);
  const { dispatch, read } = start();
  dispatch(getAllVehicles({}, { navigateTo: 'vehicles/:vehicleId/map' }));
  await settle();
  // The first vehicle's id takes the place of :vehicleId in the path.
  expect([read()?.currentVehicle, pathHistory.location]).toEqual(['a', 'vehicles/a/map']);
});

test('no vehicle stays loading: not one that is missing, that failed, or that another followed', async () => {
  const answers = holdAnswers();
  const { dispatch, read } = start([{ id: 'listed' }]);
  dispatch(getVehicleById('a,missing'));
  // Changes later requests only. The one for 'a,missing' stays unanswered until its entry is
  // called below.
  get.mockResolvedValue(undefined);
  dispatch(getVehicleById(['failing']));
  // Read before anything is awaited: the loaders are set during the dispatch, and the second
  // request leaves those of the first alone.
  expect(read()?.vehicleLoaders).toEqual({ a: true, missing: true, failing: true });
  // Names only one of the two vehicles asked for; the loader of the other has to end as well.
  answers[0]?.({ ...OK, v: [{ id: 'a' }] });
  await settle();
  expect(read()?.vehicleLoaders).toEqual({ a: false, missing: false, failing: false });
  // The fetched vehicle can be looked up by its id but doesn't join the list.
  expect(read()?.vehicleList).toMatchObject({ list: ['listed'], hashedVehicles: { a: { id: 'a' } } });
});

test("the map's fleet is fetched page by page, and a replaced fetch asks for no more", async () => {
  serve(fleetOf(230));
  const { dispatch, read } = start();
  const body = { psize: 100, signal: new AbortController().signal };
  dispatch(list.getAllVehiclesForClustering(body));
  dispatch(list.getAllVehiclesForClustering(body));
  await settle();
  // 230 vehicles at 100 a page take three pages. The replaced fetch had sent its first page, hence
  // the second '1', and went no further.
  expect(asked('pnum')).toEqual(['1', '1', '2', '3']);
  expect(read()?.allVehicles.allVehicles).toHaveLength(230);
});

test.each([getAllVehicles, getBufferedVehicleList])(
  'without a total the fleet is fetched up to an empty page (%#)',
  async (ask) => {
    // Queues three pages without a total. Since a page of one vehicle is full at this size, only
    // the empty third page tells that the fleet has ended.
    for (const [index, v] of [[{ id: 'a' }], [{ id: 'b' }], []].entries())
      get.mockResolvedValueOnce({ ...OK, v, paging: { pnum: index + 1, psize: 1 } });
    const { dispatch, read } = start();
    dispatch(ask({ psize: 1 }));
    await settle();
    expect(read()?.vehicleList).toMatchObject({ list: ['a', 'b'], loaded: true });
  },
);

test('the buffered list stops at its limit', async () => {
  serve(fleetOf(100));
  const { dispatch, read } = start();
  // Two pages of 20 reach the limit of 40. The paging then describes the second page, 21 to 40, of
  // the 5 that 100 vehicles would fill.
  dispatch(getBufferedVehicleList({ psize: 20 }, { limit: 40 }));
  await settle();
  expect(read()).toMatchObject({
    vehicles_buffering: false,
    vehicleList: { paging: { start: 21, end: 40, pages: 5 } },
  });
});

test('a reload asks for 25 vehicles at a time, keeps their order, and ends with a failed batch', async () => {
  const fleet = fleetOf(51);
  // Served backwards, so the order expected below can only come from the list that was held
  // before.
  serve(fleet.toReversed());
  const { dispatch, read, getState } = start(fleet);
  dispatch(triggerVehiclesReload());
  await settle();
  // 51 vehicles make two full batches and one of a single vehicle.
  expect(asked('vids').map((ids) => ids?.split(',').length)).toEqual([25, 25, 1]);
  expect(read()?.vehicleList.list).toEqual(fleet.map(({ id }) => id));

  // From here on requests are answered with undefined, which fails the first batch.
  get.mockReset();
  dispatch(triggerVehiclesReload({ append: true }));
  await settle();
  // Counts different batches, not requests: the first may be asked for more than once, but no
  // other may follow it.
  expect(new Set(asked('vids')).size).toBe(1);
  expect(read()?.vehicleList.list).toHaveLength(51);
  expect(getState().vehicleSlice?.reloadVehicles).toEqual({ reloading: false, resetTimer: 2, error: null });
});

test.each([
  ['an empty page without a mark ends them', { logs: [], paging: {} }, { list: [{ id: '1' }], loaded: true }],
  ['a lost page fails them all', undefined, { list: [], loaded: false }],
])('incidents: %s', async (_, second, incidents) => {
  // The first page is answered once, and every later request gets the second answer. If that is
  // undefined, the incident of the first page must be gone too.
  get.mockResolvedValueOnce({ logs: [{ id: '1' }], paging: {} }).mockResolvedValue(second);
  const { dispatch, read } = start();
  dispatch(getAllIncidents({ vid: 'a', start: 1, end: 2 }));
  await settle();
  expect(read()?.incidents).toMatchObject({ ...incidents, loading: false });
});

test.each([
  [200, { a: true, b: false }, false],
  ['200', {}, false],
  [500, { a: true }, true],
])('camera statuses after the code %j are %j', async (code, data, hasError) => {
  // Vehicle a gets a good answer and b the one with the code under test. Only the number 200 adds
  // b's status; after 500 the status of a stays.
  get
    .mockResolvedValueOnce({ ...OK, result: { a: true } })
    .mockResolvedValue({ status: { code }, result: { b: false } });
  const { dispatch, read } = start();
  for (const id of ['a', 'b']) {
    dispatch(getCameraDevicesStatus({ ids: [id] }));
    // Waiting inside the loop makes the second request start after the first has been answered.
    await settle();
  }
  expect(read()?.cameraDevicesStatus).toEqual({ isLoading: false, hasError, data });
});

test.each([
  ['the fourth message without speed stops it', true, 'a', [0, 0, 0, 0], 'MMMS'],
  ['speed in between starts the count anew', true, 'a', [0, 0, 12, 0, 0, 0], 'MMMMMM'],
  ['clear speed sets it going again', true, 'a', [0, 0, 0, 0, 5, 6], 'MMMSSM'],
  ["another vehicle's messages don't count", true, 'b', [0, 0, 0, 0], 'MMMM'],
  ['nothing changes unless the account wants it', false, 'a', [0, 0, 0, 0], 'MMMM'],
])('the moving vehicle in focus: %s', (_, data_sanitization_enabled, id, speeds, initials) => {
  setConfig({ accountConfig: { ui_config: { config: { map: { data_sanitization_enabled } } } } });
  const { dispatch, read } = start([{ id: 'a', status: 'MOVING' }]);
  dispatch(setCurrentVehicle('a'));
  // No waiting here, as the correction happens during the dispatch. Each message adds the first
  // letter of the status it leaves behind, so four messages at speed 0 read MMMS.
  const shown = speeds.map((sp) => {
    dispatch(vehicleLiveLocationReceived({ vehicle: { id }, tracker: { sp } }));
    return read()?.vehicleList.hashedVehicles.a?.status?.[0];
  });
  expect(shown.join('')).toBe(initials);
});

test.each([
  ['no answer', 'a', undefined, 'Error occured while getting vehicle six days report.'],
  [
    'a refusal',
    'a',
    { status: { code: 500, msg: 'Down' } },
    'Error occured while getting vehicle six days report.',
  ],
  ['no vehicle', '', OK, expect.stringContaining('required parameters: vId')],
])('brief data that fails for %s says why', async (_, vId, answer, errorMessage) => {
  // The last row gets a good answer, so its failure can only come from the empty id.
  get.mockResolvedValue(answer);
  const { dispatch, getState } = start();
  dispatch(getVehicleBriefData({ vId }));
  await settle();
  expect(getState().vehicleSlice?.vehicleBriefData).toMatchObject({
    loading: false,
    data: null,
    errorMessage,
  });
});

test.each([
  [OK, 'vehicle_export_success_message'],
  [{ status: { code: 403 } }, 'vehicle_export_failture_message'],
])('an export that is answered with %j says %s', async (answer, message) => {
  get.mockResolvedValue(answer);
  const said = jest.fn();
  // A second module listens for the snackbar action, which shows what the user would be told
  // without drawing anything.
  const { dispatch, addModules } = start();
  addModules([
    { id: 'ear', reducerMap: {}, workers: [every(setSnackbarObj, ({ payload }) => said(payload.message))] },
  ]);
  dispatch(exportVehicleAction([]));
  await settle();
  expect(said.mock.calls).toEqual([[message]]);
  // With an empty argument no emails parameter is sent, while the sort order still is.
  expect([asked('emails'), asked('sort')]).toEqual([[null], ['last_msg asc,']]);
});

test("a search for vehicles nearby ends without an answer, since its dialog can't be closed before", async () => {
  // Must come before the request, so that its time limit runs on the fake clock.
  jest.useFakeTimers();
  holdAnswers();
  const { dispatch, read } = start();
  dispatch(getNearbyVehicles({ near: { latitude: 18, longitude: 73 }, maxDist: 10, vehicleId: 'a' }));
  expect(read()?.nearbyVehicles).toMatchObject({ loading: true });
  // The asynchronous variant also runs promise callbacks between timers. Calling settle here would
  // hang, as its own timer is fake.
  await jest.advanceTimersByTimeAsync(WAIT_LIMIT);
  expect(read()?.nearbyVehicles).toMatchObject({ loading: false, error: expect.any(Error) });
});
