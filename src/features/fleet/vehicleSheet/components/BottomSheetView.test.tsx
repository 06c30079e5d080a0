import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { httpGet } from '@/core/http/httpGet';
import { closeEra } from '@/core/http/sessionEra';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { createAppStore } from '@/core/store/createAppStore';
import { createDriverModule } from '@/features/data/drivers/module';
import { createMapModule } from '@/features/data/mapState/module';
import { setMapHistoryVisible } from '@/features/data/mapState/state/map';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { setCurrentVehicle, setVehicleDetails } from '@/features/data/vehicle/state/actions/records';
import { createAdBlueModule } from '@/features/monitoring/adblue/module';
import { createFuelModule } from '@/features/monitoring/fuel/module';
import {
  type SheetControls,
  VehicleBottomSheetContext,
} from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useVehicleData } from '../hooks/useVehicleData';
import { BottomSheetView } from './BottomSheetView';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('./VehicleBottomSheet', () => ({ VehicleBottomSheet: () => null }));

const get: jest.Mock = jest.mocked(httpGet);
const OK = { status: { code: 200 } };
let store: ReturnType<typeof createAppStore>;

const asked = (path: string) => get.mock.calls.filter(([url]) => url.includes(path)).length;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const dispatch = (action: { type: string }) => act(async () => void store.dispatch(action));

const recordOf = (fix: { sp?: number; lat?: number } = {}): Partial<ReceivedVehicle> => ({
  v_id: 'v1',
  fuel_enabled: true,
  drivers: ['d1', { id: 'an old record' }],
  last_state: { sp: fix.sp ?? 0, loc: { lat: fix.lat ?? 18, lng: 73 } },
});
const report = (fix?: Parameters<typeof recordOf>[0]) => dispatch(setVehicleDetails(recordOf(fix)));

/** To the first card. */
const scrollTo = jest.fn();
const controls = {
  collapseBottomSheet: () => {},
  scrollRef: { current: { scrollTo } },
} as unknown as SheetControls;

function SheetAndData() {
  useVehicleData();
  return <BottomSheetView />;
}

const sheet = () => (
  <Provider store={store}>
    <ConfigProvider>
      <VehicleBottomSheetContext value={controls}>
        <SheetAndData />
      </VehicleBottomSheetContext>
    </ConfigProvider>
  </Provider>
);

async function openSheet() {
  const view = render(sheet());
  await pass(0);
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  setConfig({ baseUrl: 'https://api.example/', token: 'token' });
  get.mockReset().mockResolvedValue({ ...OK, address: 'Pune', v: [] });
  store = createAppStore(jest.fn());
  store.addModules([
    createVehicleModule(),
    createMapModule(MAIN_MAP_PAGE),
    createFuelModule(),
    createAdBlueModule(),
    createDriverModule(),
  ]);
  store.dispatch(setVehicleDetails(recordOf()));
  store.dispatch(setCurrentVehicle('v1'));
});
afterEach(() => jest.useRealTimers());

test('a burst of speeds costs one refresh, and its equal drivers fetch no tank again', async () => {
  await openSheet();
  for (const sp of [10, 20, 30, 40, 50]) {
    await pass(200);
    await report({ sp });
  }
  await pass(999);
  expect(asked('vehicle/getlist')).toBe(0);
  await pass(5000);
  expect(['vehicle/getlist', 'fuel/infoV2', 'adblue/info', 'driver'].map(asked)).toEqual([1, 1, 1, 1]);
});

test('after a position from the future the back end is asked until it knows a true one', async () => {
  const [ahead, now] = [Date.now() + 3 * 3_600_000, Date.now()];
  const passHalfMinutes = async (count: number) => {
    for (let second = 0; second < 30 * count; second += 1) await pass(1000);
    return asked('vehicle/getlist');
  };
  const answer = (timestamp: number) => {
    const { last_state, ...record } = recordOf();
    get.mockResolvedValue({ ...OK, v: [{ ...record, last_state: { ...last_state, timestamp } }] });
  };
  await openSheet();
  answer(ahead);
  expect(await passHalfMinutes(4)).toBeGreaterThan(3);
  answer(now);
  const requests = await passHalfMinutes(2);
  expect(store.getState().vehicle?.vehicleList.hashedVehicles.v1?.last_state?.timestamp).toBe(now);
  expect(await passHalfMinutes(4)).toBe(requests);
});

test('the app comes back to the vehicle as it is by then, and minds no mere notice', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openSheet();
  const turn = async (...states: AppStateStatus[]) => {
    for (const state of states) act(() => listen.mock.calls.forEach(([, onChange]) => void onChange(state)));
    await pass(1000);
  };
  await turn('inactive', 'active');
  expect(asked('vehicle/getlist')).toBe(1);
  await turn('inactive', 'background', 'inactive', 'active');
  expect(asked('vehicle/getlist')).toBe(2);
});

test.each([
  ['the sheet', () => {}, 1],
  ['the session', closeEra, 0],
])('a refresh that is due when %s ends', async (_, end, requests) => {
  (await openSheet()).unmount();
  end();
  await pass(1000);
  expect(asked('vehicle/getlist')).toBe(requests);
});

test('another place is looked up at once, the same one every two minutes, a failed one at the next report', async () => {
  await openSheet();
  await pass(119_000);
  await report();
  expect(asked('geo/address')).toBe(1);
  await pass(1000);
  await report();
  expect(asked('geo/address')).toBe(2);

  get.mockResolvedValueOnce(undefined);
  await report({ lat: 19 });
  expect(store.getState().vehicle?.vehicleList.hashedAddresses?.v1).toBe('Pune');
  await report({ lat: 19 });
  await report({ lat: 19 });
  expect(asked('geo/address/19,73')).toBe(2);
});

test('no address is waited for once its lookup has failed', async () => {
  get.mockResolvedValue(undefined);
  await openSheet();
  expect(store.getState().vehicle?.vehicleList.hashedAddresses?.v1).toBe('--');
});

test('nothing is fetched under the history, and all again after it', async () => {
  await dispatch(setMapHistoryVisible(true));
  await openSheet();
  expect(get).not.toHaveBeenCalled();
  await dispatch(setMapHistoryVisible(false));
  expect(['geo/address', 'fuel/infoV2', 'adblue/info', 'driver'].map(asked)).toEqual([1, 1, 1, 1]);
});

test('lowered behind another screen, it begins with its first card again', async () => {
  const { rerender } = await openSheet();
  mockIsFocused = false;
  rerender(sheet());
  scrollTo.mockClear();
  mockIsFocused = true;
  rerender(sheet());
  expect(scrollTo).toHaveBeenCalledWith({ y: 0, animated: false });
});
