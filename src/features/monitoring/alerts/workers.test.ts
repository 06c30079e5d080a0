/*
 * Runs the alert module's workers and reducers together in a store, with `httpGet` mocked.
 * Requests stay open until a test answers them by their place in the list, so each test decides
 * the order in which overlapping fetches end. It then reads the outcome from the state.
 */
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { sessionEnded } from '@/core/store/sessionEnded';
import { createAlertModule } from './module';
import { getAlertLogs, setAlertFilters, setAlertsFilters, setSelectedLabel } from './state/actions';
import { getNotifications } from './state/notifications';
import { getPushedNotification } from './state/pushedNotifications';

// Jest lifts this call above the imports, so the workers get the mock as well.
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

/**
 * A timer fires after the promise callbacks that are already waiting, which gives the workers time
 * to handle an answer.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

function start() {
  // Filled in the order of the calls. The same array is returned to the test, so later requests
  // show up in it.
  const requests: { url: string; answer: (body: unknown) => void }[] = [];
  jest
    .mocked(httpGet)
    .mockImplementation(
      (url) =>
        new Promise<never>((resolve) => requests.push({ url, answer: resolve as (body: unknown) => void })),
    );
  // This account is the `acc_id=a1` that the first test looks for in the URL.
  setConfig({ baseUrl: 'https://api.example/', accountId: 'a1' });
  // Throws what the store reports instead of letting it pass unnoticed.
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createAlertModule()]);
  async function answer(place: number, body: unknown) {
    // Answering a request that was not made does nothing here; the expectations that follow have
    // to catch it.
    requests[place]?.answer(body);
    await settle();
  }
  return { dispatch: store.dispatch, read: store.getState, requests, answer };
}

const page = (pageNumber: number, ...data: object[]) => ({
  status: { code: 200 },
  result: { data, pageNumber },
});

test('a failed request for the log does not break the next one', async () => {
  const { dispatch, read, requests, answer } = start();
  dispatch(setSelectedLabel([{ value: 'fuel_filled' }, { value: 'fault_codes' }]));
  dispatch(setAlertFilters({ selectedTimeRange: { start: 1, end: 2 } }));
  dispatch(setAlertFilters({ verified: false }));
  dispatch(getAlertLogs());
  // An undefined body ends in the failure action, which must clear `gettingAlerts` and leave no
  // log behind.
  await answer(0, undefined);
  expect(read().alert).toMatchObject({ gettingAlerts: false, gotAlerts: false, alertLogs: undefined });

  dispatch(getAlertLogs());
  await answer(1, { status: { code: 200 }, logs: [{ id: 'a' }] });
  // The range comes from the first `setAlertFilters` and `verified` from the second, so this also
  // checks the merge. The two labels have become `fuel_bhara,dtc`.
  expect(requests[1]?.url).toMatch(/logsV2\/1\/2\?.*&types=fuel_bhara,dtc&.*&verified=false&acc_id=a1$/);
  expect(read().alert?.alertLogs?.results?.logs).toEqual([{ id: 'a' }]);
});

// No label is set, so the worker has to fail before it reaches `httpGet`.
test('a label without types fails without a request', async () => {
  const { dispatch, read, requests } = start();
  dispatch(getAlertLogs());
  await settle();
  expect([requests, read().alert?.gettingAlerts, read().alert?.gotAlerts]).toEqual([[], false, false]);
});

test('an opened push leaves the list alone, whether its notification comes or not', async () => {
  const { dispatch, read, requests, answer } = start();
  dispatch(getNotifications({ pnum: 2, concat: true }));
  dispatch(getPushedNotification('a&b'));
  // The list is answered after the push was asked for, which shows that the push did not displace
  // it. The record without an id is dropped, and 'a-1' is stored under 'a1'.
  await answer(0, page(2, { not_id: 'a-1' }, { subtype: 'without an id' }, { not_id: 'b-2' }));
  const list = read().pushNotifications;
  expect(list).toMatchObject({ ids: ['a1', 'b2'], fetched: true, paging: { pageNumber: 2 } });

  await answer(1, page(1, { not_id: 'c-3' }));
  dispatch(getPushedNotification('d4'));
  await answer(2, undefined);
  expect(requests[1]?.url).toContain('&not_id=a%26b&pnum=1');
  // Compares identity, not content: neither the push's answer nor the failed one may touch the
  // list's state.
  expect(read().pushNotifications).toBe(list);
  // The keys are the ids that were asked for, whatever id the record carries: 'a&b' holds 'c-3'.
  expect(read().pushedNotifications).toEqual({
    'a&b': { record: { not_id: 'c-3' }, fetching: false, fetched: true },
    d4: { fetching: false, fetched: false },
  });
});

test('the next person finds nothing of the last one', async () => {
  const { dispatch, read, answer } = start();
  // Taken after the module is added, so the comparison covers the starting state of its reducers.
  const before = read();
  dispatch(setAlertsFilters(['idling']));
  dispatch(getNotifications({}));
  await answer(0, page(1, { not_id: 'a' }));
  dispatch(sessionEnded());
  expect(read()).toEqual(before);
});
