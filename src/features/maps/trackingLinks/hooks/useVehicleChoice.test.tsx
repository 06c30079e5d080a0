import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { createAppStore } from '@/core/store/createAppStore';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';
import { useVehicleChoice } from './useVehicleChoice';

jest.mock('@/features/data/vehicle/api/getVehicleList');

const overdue = (id: string) => ({ id, subscription: { status: 'overdue' } });
const idsOf = (entries: readonly { id: string }[]) => entries.map(({ id }) => id);

function open(isFromFleet: boolean) {
  const searches = new Map<unknown, (vehicles: ReceivedVehicle[]) => void>();
  jest
    .mocked(getVehicleListAPI)
    .mockImplementation(async ({ vids, query } = {}) =>
      vids ? { v: [overdue('own')] } : new Promise((resolve) => searches.set(query, (v) => resolve({ v }))),
    );
  const store = createAppStore(jest.fn());
  store.addModules([createVehicleModule()]);
  store.dispatch(setCurrentVehicle('own'));
  const hook = renderHook((isOpen: boolean) => useVehicleChoice(isOpen, isFromFleet), {
    initialProps: true,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const answer = (text: string, ...vehicles: ReceivedVehicle[]) =>
    act(async () => searches.get(text)?.(vehicles));
  const type = (text: string, pause: number) =>
    act(() => {
      hook.result.current.searchSoon(text);
      jest.advanceTimersByTime(pause);
    });
  return { ...hook, searches, answer, type };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the map's own vehicle is chosen whatever its subscription, once for each opening", async () => {
  const { result, rerender, answer, type } = open(false);
  await answer('', { id: 'a' }, overdue('b'));
  expect([idsOf(result.current.selection), idsOf(result.current.list)]).toEqual([['own'], ['own', 'a']]);

  act(() => result.current.toggle({ id: 'own' }));
  type('a', 200);
  await answer('a', { id: 'a' });
  expect(result.current.selection).toEqual([]);

  rerender(false);
  rerender(true);
  await answer('');
  expect(idsOf(result.current.selection)).toEqual(['own']);
});

test('on the fleet map only typing searches, after a pause, and the newer search wins', async () => {
  const { result, searches, answer, type } = open(true);
  type('m', 199);
  type('mh', 200);
  type('mh1', 200);
  expect([...searches.keys()]).toEqual(['mh', 'mh1']);
  await answer('mh1', { id: 'new' });
  await answer('mh', { id: 'old' });
  expect(result.current).toMatchObject({ list: [{ id: 'new' }], selection: [], isSearching: false });
});

test('a failed search is no absence of vehicles, and can be repeated', async () => {
  const { result, answer, type } = open(true);
  jest.mocked(getVehicleListAPI).mockRejectedValueOnce(null);
  type('mh', 200);
  await act(async () => {});
  expect(result.current).toMatchObject({ list: [], isSearching: false, hasFailed: true });
  act(() => result.current.searchAgain());
  await answer('mh', { id: 'found' });
  expect(result.current.list).toEqual([{ id: 'found' }]);
  expect(result.current.hasFailed).toBeFalsy();
});
