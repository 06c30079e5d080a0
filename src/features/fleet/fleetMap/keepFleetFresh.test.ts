/*
 * Runs keepFleetFresh against a real store with fake timers and a mocked API whose promises the
 * tests settle by hand. openMap starts the first fetch at once, so requests[0] exists before a
 * test takes its first step.
 */
import { createAppStore } from '@/core/store/createAppStore';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { createVehicleModule } from '@/features/data/vehicle/module';
import type { VehicleListAnswer } from '@/features/data/vehicle/types/list';
import { keepFleetFresh } from './keepFleetFresh';

jest.mock('@/features/data/vehicle/api/getVehicleList');

const SECOND = 1000;
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * SECOND);

function openMap() {
  const requests: { answer: (answer: VehicleListAnswer) => void; fail: () => void; signal?: AbortSignal }[] =
    [];
  jest.mocked(getVehicleListAPI).mockImplementation(
    ({ signal } = {}) =>
      new Promise((answer, fail) => {
        // An aborted request rejects, so the store sees a replaced fetch end as a failed one
        // would.
        signal?.addEventListener('abort', fail);
        requests.push({ answer, fail, signal });
      }),
  );
  const store = createAppStore(jest.fn());
  store.addModules([createVehicleModule()]);
  const answerLast = () => requests.at(-1)?.answer({ v: [{ id: 'a' }], paging: { total: 1 } });
  return {
    ...keepFleetFresh(store, {}),
    requests,
    answerLast,
    fleet: () => store.getState().vehicle?.allVehicles,
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a refresh by hand postpones the next one, and leaving ends them', async () => {
  const { requests, answerLast, refresh, stop } = openMap();
  answerLast();
  await pass(50);
  refresh();
  answerLast();
  // The refresh at 50 s moved the next fetch to 110 s, and this is 109 s; without that move one
  // would have begun at 60 s.
  await pass(59);
  expect(requests).toHaveLength(2);
  await pass(1);
  expect(requests).toHaveLength(3);
  stop();
  await pass(3600);
  expect(requests.map(({ signal }) => signal?.aborted)).toEqual([true, true, true]);
});

test('a slow fetch is left alone for ten minutes, and replacing it is no failure', async () => {
  const { requests, fleet, stop } = openMap();
  // The check at 600 s still finds the fetch within its limit, as exactly 600,000 ms counts as
  // busy. The next check, at 660 s, replaces it.
  await pass(600);
  expect(requests).toHaveLength(1);
  await pass(60);
  expect(requests.map(({ signal }) => signal?.aborted)).toEqual([true, false]);
  expect(fleet()).toMatchObject({ loading: true, error: null });
  stop();
});

test('a failed refresh leaves the fleet on the map', async () => {
  const { requests, answerLast, fleet, stop } = openMap();
  answerLast();
  await pass(60);
  // This fetch was dispatched without a reset, so the ids of the first answer are still there.
  requests[1]?.fail();
  await pass(1);
  expect(fleet()).toMatchObject({ loading: false, allVehicles: ['a'] });
  stop();
});
