import { NavigationContainer, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { createAppStore } from '@/core/store/createAppStore';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { createFilterModule } from '@/features/shared/filters/module';
import { initializeFilters } from '@/features/shared/filters/state/filters';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { VehicleList } from './VehicleList';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/features/services/realtime/connection');

const OK = { status: { code: 200 } };
const MINUTE = 60_000;

/** The list requests so far, each waiting for its answer. */
let requests: { query: URLSearchParams; answer: (body: object) => void }[];
let countsAnswer: object | undefined;
/** As another screen that navigates to the list. */
let visitWith: (params: RouteParams['VehicleScreen']) => Promise<void>;
let store: ReturnType<typeof createAppStore>;

const pagesAsked = () => requests.map(({ query }) => query.get('pnum'));
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const dispatch = (action: { type: string }) => act(async () => void store.dispatch(action));
const press = (element: Parameters<typeof fireEvent.press>[0]) => act(() => fireEvent.press(element));
const reachEnd = () => act(() => fireEvent(screen.getByTestId('vehicle-list'), 'endReached'));

async function answerPage(total: number, v?: ReceivedVehicle[]) {
  const request = requests.at(-1);
  const pnum = Number(request?.query.get('pnum'));
  request?.answer({
    ...OK,
    v: v ?? [{ id: `v${pnum}`, tag: `MH12A${pnum}` }],
    paging: { pnum, psize: 20, total },
  });
  await pass();
}

function Visit({ children }: { children: ReactNode }) {
  const [params, setParams] = useState<RouteParams['VehicleScreen']>();
  visitWith = (given) => act(async () => setParams(given));
  return (
    <NavigationRouteContext value={{ key: 'home', name: 'VehicleScreen', params }}>
      {children}
    </NavigationRouteContext>
  );
}

async function showList() {
  await renderWithTheme(
    <Provider store={store}>
      <ConfigProvider>
        <NavigationContainer>
          <Visit>
            <VehicleList />
          </Visit>
        </NavigationContainer>
      </ConfigProvider>
    </Provider>,
  );
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  countsAnswer = { ...OK, states: { moving: 45 } };
  jest
    .mocked(httpPost)
    .mockReset()
    .mockResolvedValue({ ...OK, result: {} });
  jest
    .mocked<(url: string, options?: object) => Promise<unknown>>(httpGet)
    .mockImplementation(async (url) => {
      if (url.includes('getstatescount')) return countsAnswer;
      if (!url.includes('vehicle/getlist')) return OK;
      return new Promise((answer) =>
        requests.push({ query: new URLSearchParams(url.split('?')[1]), answer }),
      );
    });
  setConfig({ user: { id: 'u1' }, accountId: 'a1' });
  store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createVehicleModule(), createFilterModule(), createGeofenceModule()]);
});
afterEach(() => void jest.useRealTimers());

test('an emptied list is fetched anew, unless its first page is still out', async () => {
  await showList();
  await dispatch(resetVehicleList());
  expect(pagesAsked()).toEqual(['1']);

  await answerPage(45);
  await reachEnd();
  await dispatch(resetVehicleList());
  expect(pagesAsked()).toEqual(['1', '2', '1']);
});

test('neither a reset of filters that were not set nor a saved user record fetches again', async () => {
  await showList();
  await answerPage(1);
  await dispatch(initializeFilters({ currentAccountId: 'a1', modelIds: [] }));
  await act(async () => setConfig({ user: { id: 'u1', notify_phones: ['1'] } }));
  expect(requests).toHaveLength(1);
});

test('pages follow to the last, and a vehicle that the hub lookup never answers for is not asked for in a loop', async () => {
  await showList();
  for (let page = 1; page <= 3; page++) {
    await answerPage(45);
    await reachEnd();
  }
  await pass(MINUTE);
  expect(pagesAsked()).toEqual(['1', '2', '3']);
  expect(jest.mocked(httpPost).mock.calls.filter(([url]) => url.includes('nearestgeofence'))).toHaveLength(3);
});

test('a chip fetches once, typing drops the chips, and the clear button keeps them', async () => {
  await showList();
  await answerPage(1);
  await press(screen.getByText(/^MOVING/));
  await fireEvent.changeText(screen.getByPlaceholderText('Search Vehicle'), ' a&b ');
  await press(screen.getByText(/^OFFLINE/));
  await fireEvent.press(screen.getByLabelText('Clear'));
  await pass();
  expect(requests.slice(1).map(({ query }) => [query.get('states'), query.get('query')])).toEqual([
    ['moving', null],
    [null, 'a&b'],
    ['out_of_network,offline', 'a&b'],
    ['out_of_network,offline', null],
  ]);
});

test('another screen hands over a search, clears it or has the list fetched anew, and the chips stay', async () => {
  await showList();
  await press(screen.getByText(/^MOVING/));
  await visitWith({ searchText: 'MH12' });
  await visitWith({ clearPreviousSearch: 1, searchText: 'MH12' });
  await visitWith({ count: 7 });
  expect(requests.slice(2).map(({ query }) => [query.get('states'), query.get('query')])).toEqual([
    ['moving', 'MH12'],
    ['moving', null],
    ['moving', null],
  ]);
});

test('pulling down asks for the counts too, and its spinner ends with a failure as well', async () => {
  const spinner = () => screen.getByTestId('vehicle-list').props.refreshControl.props;
  await showList();
  await answerPage(1);
  countsAnswer = { ...OK, states: { moving: 46 } };
  await act(async () => spinner().onRefresh());
  expect(spinner().refreshing).toBe(true);
  expect(screen.getAllByText('46')).toHaveLength(2);

  jest.mocked(httpGet).mockResolvedValue(undefined);
  requests.at(-1)?.answer({ status: { code: 500 } });
  await pass();
  expect(spinner().refreshing).toBe(false);
  expect(screen.queryByText(/no vehicles found/i)).toBeNull();
});

test("a fleet too large for the map leads to its hubs, and the next account doesn't inherit that", async () => {
  jest.mocked(httpPost).mockResolvedValue({ ...OK, result: { output: [{ c: '5001' }] } });
  await showList();
  expect(screen.getByLabelText('Geofence')).toBeTruthy();

  jest.mocked(httpPost).mockResolvedValue(undefined);
  await act(async () => setConfig({ accountId: 'a2' }));
  await pass(MINUTE);
  expect(screen.getByLabelText('Map view')).toBeTruthy();
});

test('counts that failed to load are unknown, not zero', async () => {
  countsAnswer = undefined;
  await showList();
  await answerPage(1);
  expect(screen.getAllByText('---')).toHaveLength(7);
});

test('the notice comes with a return five minutes after the first absence, and a reload ends it, counts and all', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await showList();
  await answerPage(1);
  const turn = async (state: AppStateStatus, afterMinutes: number) => {
    await pass(afterMinutes * MINUTE);
    await act(async () => listen.mock.calls.findLast(([event]) => event === 'change')?.[1](state));
  };
  await turn('background', 2);
  await turn('active', 4.9);
  expect(screen.queryByText(/may be outdated/)).toBeNull();
  await turn('background', 0);
  await turn('active', 0.1);
  countsAnswer = { ...OK, states: { moving: 46 } };
  await press(screen.getByText(/^refresh$/i));
  await pass();
  expect(screen.getAllByText('46')).toHaveLength(2);
  expect(screen.queryByText(/may be outdated/)).toBeNull();
  expect(requests).toHaveLength(2);
});

const REPORTING = { is_obd: true, health_algos: {} };
const live = (count: number) => Array.from({ length: count }, () => ({ code: '1', status: 1 }));

test.each<[string, Partial<ReceivedVehicle>, RegExp, RegExp]>([
  [
    'a moving vehicle',
    { status_object: { state: 'MOVING' }, last_state: { sp: 42.6 } },
    /MOVING43 km\/h/,
    /since/,
  ],
  ['one that moves without a fix', { status_object: { state: 'MOVING' } }, /-- km\/h/, /NaN/],
  ['one out of network', { status_object: { state: 'OUT_OF_NETWORK' } }, /OFFLINE/, /NETWORK|undefined/],
  [
    'a charging one',
    { status_object: { state: 'CHARGING' }, bsa: { val: { time_to_charge: { time_to_charge: 75 } } } },
    /1 hr 15 min to full/,
    /since/,
  ],
  [
    'the odometer of the engine alone',
    {
      odom: { vehicle_odo_km: 0 },
      obd_odo: { odometer: 452 },
      fuel_enabled: true,
      fuel_info: { amount: 57.8 },
    },
    /452 km.* 58 L/,
    /•/,
  ],
  [
    'live and stored codes',
    { ...REPORTING, health_info: { score: 2 }, dtcs_new: [...live(3), { code: '2', status: 0 }] },
    /MAJOR.*FAULTS03ISSUES00/,
    /N\/A/,
  ],
  ['unknown health', { ...REPORTING, dtcs_new: live(12) }, /N\/A.*FAULTS12/, /ISSUES/],
  [
    'a suspended subscription',
    { ...REPORTING, subscription: { status: 'suspended' } },
    /Subscription suspendedSUSPENDED/,
    /FAULTS/,
  ],
])('the card of %s', async (_, fields, shown, hidden) => {
  await showList();
  await answerPage(1, [{ id: 'v1', tag: 'MH12AB1234', ...fields }]);
  expect(screen.getByTestId('vehicle-card')).toHaveTextContent(shown);
  expect(screen.getByTestId('vehicle-card')).not.toHaveTextContent(hidden);
});
