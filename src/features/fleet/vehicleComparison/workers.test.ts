import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { store } from '@/core/store/store';
import { createVehicleComparisonModule } from './module';
import * as comparison from './state/vehicleComparision';

jest.mock('@/core/http/httpGet');

/** The requests that have left and wait for their answers, oldest first. */
let waiting: { url: string; answer: (body: unknown) => void }[] = [];
const modules = [createVehicleComparisonModule()];
const state = () => store.getState().vehicleComparision;

async function answer(endpoint: string, result: unknown, code: unknown = 200) {
  const request = waiting.find(({ url }) => url.includes(endpoint));
  if (!request) throw new Error(`Nobody asked for ${endpoint}`);
  waiting = waiting.filter((other) => other !== request);
  request.answer({ status: { code }, result });
  await jest.advanceTimersByTimeAsync(0);
}

function refresh() {
  store.dispatch(comparison.fetchVCSummary());
  store.dispatch(comparison.fetchVCVehicleUsage());
  store.dispatch(comparison.fetchVCDrivingBehavior());
}

const summaryOf = (km: number) => ({ summary: { a: { fe: 4 } }, usage: { a: { distance_covered: km } } });
const BEHAVIOR = { a: { engine_hours: 10, alerts: { hard_brake: { count: 1 } } } };

beforeEach(() => {
  jest.useFakeTimers();
  waiting = [];
  jest
    .mocked(httpGet)
    .mockImplementation(
      (url) => new Promise((answer) => waiting.push({ url, answer: answer as (body: unknown) => void })),
    );
  setConfig({ baseUrl: 'https://api.example/', account: { id: '7' } });
  store.addModules(modules);
  store.dispatch(comparison.setTimings({ startTime: 1, endTime: 2 }));
  for (const id of ['a', 'b']) store.dispatch(comparison.setSelectedVehicles(id));
});

async function leave() {
  store.removeModules(modules);
  await jest.advanceTimersByTimeAsync(0);
}

afterEach(async () => {
  await leave();
  jest.useRealTimers();
});

test('behaviour is asked for after the summary, and a refresh drops the answer to the one before', async () => {
  refresh();
  expect(waiting.map(({ url }) => url)).toEqual([
    'https://api.example/vehicle/compare/vehicle-performance?start_time=1&end_time=2&vehicle_ids=a%2Cb&acc_id=7',
  ]);
  await answer('vehicle-performance', summaryOf(100));

  refresh();
  await answer('driving-behavior', BEHAVIOR);
  expect(state()?.drivingBehavior).toMatchObject({ loading: true, data: {} });
  await answer('vehicle-performance', summaryOf(500));
  await answer('driving-behavior', BEHAVIOR);
  expect(state()?.drivingBehavior).toMatchObject({ loading: false, data: { a: { hardBreaking: 2 }, b: {} } });
});

test.each([
  ['a code that is a text', summaryOf(100), '200'],
  ['no usage', { summary: {} }, 200],
  ['a null record', { ...summaryOf(100), summary: { a: null } }, 200],
])('a summary with %s fails its sections and the behaviour', async (_, result, code) => {
  refresh();
  await answer('vehicle-performance', result, code);
  for (const name of ['summary', 'vehicleUsage', 'currentStatus', 'drivingBehavior'] as const) {
    expect(state()?.[name]).toEqual({ data: {}, loading: false, error: expect.any(Object) });
  }
  expect(waiting).toEqual([]);
});

test('a comparison that gets no answer has failed', async () => {
  jest.mocked(httpGet).mockResolvedValue(undefined);
  refresh();
  await jest.advanceTimersByTimeAsync(0);
  for (const name of ['summary', 'drivingBehavior'] as const) {
    expect(state()?.[name]).toMatchObject({ loading: false, error: expect.any(Error) });
  }
});

test('the figures of one period never stand under another, also when they come late', async () => {
  refresh();
  await answer('vehicle-performance', summaryOf(100));
  store.dispatch(comparison.setTimings({ startTime: 1, endTime: 2, timeString: 'the same' }));
  expect(state()?.summary.data).toHaveProperty('a.fe', 4);

  refresh();
  store.dispatch(comparison.setTimings({ startTime: 3, endTime: 4 }));
  await answer('vehicle-performance', summaryOf(100));
  expect(state()?.summary.data).toEqual({});
  expect(state()?.currentStatus.data).toHaveProperty('a');
});

test('a search that is given up has failed', async () => {
  jest.mocked(httpGet).mockClear().mockResolvedValue(undefined);
  store.dispatch(comparison.vcSearchVehicle({ query: '' }));
  await jest.advanceTimersByTimeAsync(0);
  expect(state()?.vehicleList).toMatchObject({ loading: false, vehicles: [], error: expect.any(Error) });
  expect(jest.mocked(httpGet).mock.lastCall?.[0]).not.toContain('query=');
});

test('each visit’s week ends with the day of that visit', async () => {
  await leave();
  jest.setSystemTime(new Date(2031, 4, 20, 9));
  store.addModules(modules);
  expect(state()?.timings).toEqual({
    startTime: +new Date(2031, 4, 13),
    endTime: +new Date(2031, 4, 21) - 1,
  });
});
