/*
 * Runs the fuel and AdBlue workers against the real store, with only the HTTP functions mocked,
 * and checks the addresses asked for, the state left behind and the messages told. The store is
 * shared by all tests, so the period and the demo vehicle set up at the start hold throughout.
 */
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { store } from '@/core/store/store';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { setVehicleDetails } from '@/features/data/vehicle/state/actions/records';
import { createAdBlueModule } from '@/features/monitoring/adblue/module';
import { getAdBlueInfo } from '@/features/monitoring/adblue/state/adblue';
import { createFuelModule } from './module';
import { ignoreAlertsWorker } from './portal/workers';
import { getFuelInfo, ignoreAlertAction, setFuelInfo, setTiming } from './state/fuel';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);
const post: jest.Mock = jest.mocked(httpPost);

const BASE = 'https://api.example/';
/**
 * A timer fires after the pending promise callbacks, so the workers have handled their answers by
 * then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeAll(() => {
  setConfig({ baseUrl: BASE });
  store.addModules([createVehicleModule(), createFuelModule(), createAdBlueModule()]);
  // Needs the fuel module added above. Being another object than the default, this period is used
  // as it stands and gives the `/1/2/` in the paths.
  store.dispatch(setTiming({ startTime: 1, endTime: 2 }));
  // Two different ids, so that a mix-up of the fuel and AdBlue vehicles shows in the path.
  store.dispatch(
    setVehicleDetails({ v_id: 'demo', demo_vehicle: true, fuel_vehicle_id: 'f', def_vehicle_id: 'd' }),
  );
});

// `ignore` is sent only when false: true and missing both leave it out. `verified` is sent for
// true and false alike. The last row shows that an id can't add segments or a query to the path.
test.each([
  [
    { vehicleId: 'v', isIgnored: false, isVerified: true },
    'v/1/2/?&testIndex=true&ignore=false&verified=true',
  ],
  [{ vehicleId: 'demo', isIgnored: true }, 'f/1/2/?&testIndex=true'],
  [{ vehicleId: '../x?', isVerified: false }, '..%2Fx%3F/1/2/?&testIndex=true&verified=false'],
])('%j asks for the stored period', (request, path) => {
  store.dispatch(getFuelInfo(request));
  expect(get.mock.lastCall[0]).toBe(`${BASE}fuel/infoV2/${path}`);
});

test('a demo vehicle borrows its AdBlue from another vehicle than its fuel', () => {
  store.dispatch(getAdBlueInfo({ vehicleId: 'demo', isIgnored: false }));
  expect(get.mock.lastCall[0]).toMatch(/adblue\/info\/d\/\d+\/\d+\/\?&ignore=false$/);
});

test('the newer vehicle wins even when its answer arrives first', async () => {
  // Holds the resolver of each request, 0 for the old vehicle and 1 for the new, so that they can
  // be answered in reverse.
  const answers: ((body: object) => void)[] = [];
  get.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  store.dispatch(getFuelInfo({ vehicleId: 'old' }));
  store.dispatch(getFuelInfo({ vehicleId: 'new' }));
  answers[1]?.({ status: { code: 200 }, fuel_alerts: [{ id: 'new' }] });
  await settle();
  // The late answer of the superseded request must not overwrite the newer one.
  answers[0]?.({ status: { code: 200 }, fuel_alerts: [{ id: 'old' }] });
  await settle();
  expect(store.getState().fuel?.fuelInfo?.fuel_alerts).toEqual([{ id: 'new' }]);
});

const cancelled = new Error('User logged out');
const refusal = { status: { code: 500 } };

// The third column is the error expected in the store: a refusal is kept as the whole answer, a
// rejection as the error thrown.
test.each([
  ['no answer', () => Promise.resolve(undefined), expect.any(Error)],
  ['a refusal', () => Promise.resolve(refusal), refusal],
  ['a cancelled request', () => Promise.reject(cancelled), cancelled],
])('%s leaves no events of the vehicle before', async (_, answer, error) => {
  // Puts in an event first, or `fuelInfo: null` would prove nothing.
  store.dispatch(setFuelInfo({ fuel_alerts: [{ id: 'old' }] }));
  get.mockImplementation(answer);
  store.dispatch(getFuelInfo({ vehicleId: 'v' }));
  await settle();
  expect(store.getState().fuel).toMatchObject({
    fuelInfo: null,
    loading: false,
    error,
    timing: { endTime: 2 },
  });
});

// The code "200" counts as success even as text. The slash in the id `a/1` must arrive as `%2F`.
test.each([
  ['alert', false, '200', 'v2/alertlog/a%2F1/ignore', 'Alert Ignored Successfully!'],
  ['other', true, 500, 'v2/alertlog/probablevariation/a%2F1/ignore', 'Failed to Included Variation!'],
])('judging the %s tells how it went', async (action, value, code, path, message) => {
  post.mockResolvedValue({ status: { code } });
  const dispatch = jest.fn();
  // Started apart from the store with a `dispatch` of its own, so the last call recorded is the
  // snackbar.
  ignoreAlertsWorker
    .start({ dispatch, getState: store.getState, onError: jest.fn() })
    .receive(ignoreAlertAction({ action, alert: 'a/1', value }));
  await settle();
  expect(post.mock.lastCall).toMatchObject([BASE + path, { body: { is_ignored: !value } }]);
  expect(dispatch.mock.lastCall[0].payload.message).toBe(message);
});
