/*
 * Runs the filter module in a real store, with only the HTTP call mocked, so that reducers and
 * workers are tested together. `start` loads the module, waits for its first request to settle and
 * hands back `read`, which fetches the current applied filters anew at each call. The tests then
 * dispatch actions and compare what the applied filters, or a hook that reads them, have become.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { useFilterValues } from './hooks/useFilterValues';
import { createFilterModule } from './module';
import { initializeFilters, setFilterAlertsValue, setFilterValue } from './state/filters';
import {
  applyTentativeFilters,
  clearTentativeFilters,
  rehydrateTentativeFilters,
  setTentativeFilterValue,
} from './state/tentativeFilters';
import type { Filters } from './types';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

const uptimeFilters = { models: ['a'] };

async function start(seed?: Filters) {
  // Has to be in place before the module is added, since its initial actions already send the
  // request.
  jest
    .mocked(httpGet)
    .mockResolvedValue({ status: { code: 200 }, result: { filters: uptimeFilters } } as never);
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createFilterModule(seed)]);
  // A timer fires only after the pending promise callbacks, so the mocked answer is in the store
  // by then.
  await new Promise((resolve) => setTimeout(resolve));
  return { store, dispatch: store.dispatch, read: () => store.getState().filters };
}

test('choices count only once they are applied', async () => {
  const { dispatch, read } = await start({ currentAccountId: '7' });
  // Fills the copy from the applied filters. Without this step, applying would drop
  // `currentAccountId`, because the copy replaces the applied filters as a whole.
  dispatch(rehydrateTentativeFilters());
  dispatch(setTentativeFilterValue({ key: 'healthIds', value: ['good'] }));
  expect(read()?.healthIds).toBeUndefined();
  dispatch(applyTentativeFilters());
  // `uptimeFilters` and `filtersInitialized` were part of the copy too and come back with it.
  expect(read()).toEqual({
    currentAccountId: '7',
    healthIds: ['good'],
    uptimeFilters,
    filtersInitialized: true,
  });
});

test('clearing all leaves only the uptime filters', async () => {
  const { dispatch, read } = await start({ currentAccountId: '7', healthIds: ['good'] });
  dispatch(rehydrateTentativeFilters());
  dispatch(clearTentativeFilters());
  dispatch(applyTentativeFilters());
  // The copy was empty when applied, so even the account is gone; the reducer itself carries the
  // uptime filters over and sets the flag.
  expect(read()).toEqual({ uptimeFilters, filtersInitialized: true });
});

test('an alert type is toggled whatever the key, and null stands for all', async () => {
  const { dispatch, read } = await start();
  // The dispatched action is truthy, so `&&` goes on to give the list as it stands after the
  // change.
  const after = (value: string | null) => dispatch(setFilterAlertsValue('any', value)) && read()?.alerts;
  // The calls run from left to right on one store: the first adds 'idling', the second removes it,
  // and null replaces the empty list.
  expect([after('idling'), after('idling'), after(null)]).toEqual([['idling'], [], null]);
});

test('the alert log leaves out running stoppages only while stoppages are chosen', async () => {
  const { dispatch, read } = await start({ currentAccountId: '7' });
  dispatch(setFilterValue('selected_alert_types', ['stoppage']));
  expect(read()).toMatchObject({ stoppage_going_on: false, extraOptions: { account_id: '7' } });
  // The second choice has to overwrite what the first one implied: `stoppage_going_on` goes from
  // false back to undefined, and the extra options become null.
  dispatch(setFilterValue('selected_alert_types', ['device_obd_data_missing']));
  expect(read()).toMatchObject({
    stoppage_going_on: undefined,
    extraOptions: null,
    orderByQuery: { avg_missing_per: -1 },
  });
});

test('a reset that changes none of its values hands a reader the same record', async () => {
  const timeRange = { start: new Date(1000), end: new Date(2000) };
  const { store, dispatch } = await start({ timeRange });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(() => useFilterValues(['timeRange', 'groupIds']), { wrapper });
  const first = result.current;
  expect(first).toEqual({ timeRange, startTime: 1000, endTime: 2000 });

  // The whole filters object is new and the account differs, but `timeRange` is the same object
  // and `groupIds` is still unset, so neither value that the hook asks for has changed.
  act(() => void dispatch(initializeFilters({ timeRange, currentAccountId: '8' })));
  // Forces a render, so that the identity is also checked when the hook runs again.
  rerender({});
  expect(result.current).toBe(first);
  act(() => void dispatch(setFilterValue('groupIds', ['g'])));
  expect(result.current.groupIds).toEqual(['g']);
});
