/*
 * Renders the fault code and health screens in a real navigator and store, with `httpGet` replaced
 * so that each request stays open until a test answers it. `hold` puts a vehicle in the store,
 * `open` mounts the screens at a route, `asked` finds the requests made so far and `answer`
 * settles the latest of them. The clock is fake and is moved through `pass`, which also lets
 * promises and renders catch up. Each test begins with a new store, no requests and truck `a` as
 * the current vehicle. What is checked is both the text on the screen and the number of requests
 * behind it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import type { RouteParamList } from '@/core/navigation/routeParams';
import type { VehicleRecord } from '@/core/records/vehicle';
import { createAppStore } from '@/core/store/createAppStore';
import { createEntityModule } from '@/features/data/entity/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import {
  getVehicleById,
  getVehicleByIdSuccess,
  setCurrentVehicle,
} from '@/features/data/vehicle/state/actions/records';
import { createAlertModule } from '@/features/monitoring/alerts/module';
import { getNotificationsSuccess } from '@/features/monitoring/alerts/state/notifications';
import { createDtcModule } from '@/features/monitoring/faultCodes/module';
import { FaultCodeScreen } from '@/features/monitoring/faultCodes/screens/FaultCodeScreen';
import { FaultsHistoryScreen } from '@/features/monitoring/faultCodes/screens/FaultsHistoryScreen';
import { setDtcSearchValue } from '@/features/monitoring/faultCodes/state/actions';
import { BCT } from '@/features/monitoring/health/components/cards/BCT';
import { createHealthAlgosModule } from '@/features/monitoring/health/module';
import { VehicleHealthDetailsScreen } from '@/features/monitoring/health/screens/VehicleHealthDetailsScreen';
import { VehicleHealthScreen } from '@/features/monitoring/health/screens/VehicleHealthScreen';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

const Stack = createStackNavigator<RouteParamList>();
const navigation = createNavigationContainerRef<RouteParamList>();

/**
 * `answer` is the resolve function of the promise that the screen is waiting on.
 */
let requests: { url: string; answer: (body?: object) => void }[];
let store: ReturnType<typeof createAppStore>;

/**
 * Even 0 ms is of use: it runs the timers that are due and the promises that are ready, inside
 * `act`, so that React has rendered the result.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const dispatch = (action: { type: string }) => act(async () => void store.dispatch(action));
const hold = (vehicle: VehicleRecord) => dispatch(getVehicleByIdSuccess({ [vehicle.id]: vehicle }));
/**
 * Matches a part of the address and keeps the order of asking. Answered requests stay in the list,
 * so a count covers the whole test so far.
 */
const asked = (path: string) => requests.filter(({ url }) => url.includes(path));

/**
 * Settles the latest request for the path, with a status of 200 that `body` may override. If
 * nothing was asked it does nothing, and the test fails at its next check.
 */
async function answer(path: string, body: object) {
  asked(path)
    .at(-1)
    ?.answer({ status: { code: 200 }, ...body });
  await pass();
}

async function open<Name extends keyof RouteParamList>(
  name: Name,
  params?: RouteParamList[Name],
  Health = VehicleHealthScreen,
) {
  const tree = await renderWithTheme(
    <Provider store={store}>
      <ConfigProvider>
        <NavigationContainer ref={navigation} initialState={{ routes: [{ name, params }] }}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="FaultCodeScreen" component={FaultCodeScreen} />
            <Stack.Screen name="FaultsHistoryScreen" component={FaultsHistoryScreen} />
            <Stack.Screen name="VehicleHealthScreen" component={Health} />
            <Stack.Screen name="VehicleHealthDetailsScreen" component={VehicleHealthDetailsScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </ConfigProvider>
    </Provider>,
  );
  await pass();
  return tree;
}

beforeEach(async () => {
  jest.useFakeTimers();
  requests = [];
  jest
    .mocked(httpGet)
    .mockImplementation(
      (url) => new Promise((answer) => requests.push({ url, answer: answer as () => void })),
    );
  // The config lies outside the store and outlives a test, so it is set anew each time. One test
  // below changes `userTypeFeatureConfig`, which has to be null again for the next.
  setConfig({
    token: 't',
    accountId: '7',
    user: { id: 'u', type: 'customer', accountId: '7' },
    userTypeFeatureConfig: null,
  });
  // An error that the store reports is thrown on, so it can't pass unnoticed.
  store = createAppStore((error) => {
    throw error;
  });
  store.addModules([
    createVehicleModule(),
    createAlertModule(),
    createEntityModule(),
    createDtcModule(),
    createHealthAlgosModule(),
  ]);
  await hold({ id: 'a', tag: 'TRUCK A' });
  await dispatch(setCurrentVehicle('a'));
});
afterEach(() => jest.useRealTimers());

describe('fault codes', () => {
  test('the tables wait for their first descriptions only', async () => {
    // A function, so that each call gives a new array with the same codes, as a vehicle fetched
    // again would.
    const codes = () => ({ id: 'a', dtcs_new: [{ code: '520372', fmi: 16, status: 1 }] });
    await hold(codes());
    await open('FaultCodeScreen');
    expect(screen.queryByText('Active Codes')).toBeNull();
    // The answer describes nothing, yet the tables appear: they wait for an answer and not for a
    // description.
    await answer('dtc/listV2', { dtcs: [] });
    expect(screen.getByText('520372')).toBeTruthy();

    await hold(codes());
    // The code still has no description, so it is asked for again. That request stays open here,
    // and the table must not vanish meanwhile.
    expect(asked('dtc/listV2')).toHaveLength(2);
    expect(screen.getByText('520372')).toBeTruthy();
  });

  test('the history opens with one request, without the search of the visit before', async () => {
    await dispatch(setDtcSearchValue('110'));
    await open('FaultsHistoryScreen');
    // One comparison checks two things: there is one request, and its address has no `code=`,
    // though a search was left in the store.
    expect(asked('/history').map(({ url }) => url.includes('code='))).toEqual([false]);

    await answer('/history', {
      result: [
        { type: '110-0', status: 'active' },
        { type: 'P1956', status: 'removed' },
      ],
    });
    await act(() => fireEvent.press(screen.getByRole('radio', { name: 'Removed' })));
    // The second request is not answered yet, so the row comes from those already held, narrowed
    // to the removed ones.
    expect(screen.getByText('P1956')).toBeTruthy();
    expect(screen.queryByText('110')).toBeNull();
    expect(asked('/history')).toHaveLength(2);
  });
});

describe('the health tab', () => {
  test('only a good rail pressure is replaced by the live one', async () => {
    const pressure = (value: number) => ({ description: { curr_reading: { value } } });
    // The stored reading is 27 throughout and only the status changes: 1 asks for no live value, 0
    // does.
    const withStatus = (health_status: number) => ({
      id: 'a',
      health_algos: { frp: { time: 1e12, algos: { health_status, values: pressure(27) } } },
    });
    await hold(withStatus(1));
    await open('VehicleHealthScreen');
    expect(asked('graph/frp')).toHaveLength(0);

    await hold(withStatus(0));
    await answer('graph/frp/a', { result: { algos: { values: pressure(81) } } });
    // The live 81 has taken the place of 27; the pattern leaves room for a unit after it.
    expect(screen.getByText(/^81/)).toBeTruthy();
    expect(asked('graph/frp')).toHaveLength(1);
  });

  test('battery temperatures are asked for at each focus and every five minutes, while their tab is in front', async () => {
    const tree = await open('VehicleHealthScreen', undefined, BCT);
    expect(asked('health_algos')).toHaveLength(1);
    // Until it is answered a placeholder moves, and ten minutes of frames take longer than the test may.
    await answer('health_algos', {});
    // 300,000 ms are the five minutes after which the next request is due.
    await pass(300_000);
    expect(asked('health_algos')).toHaveLength(2);
    await answer('health_algos', {});
    await act(async () => navigation.navigate('FaultCodeScreen'));
    // The screen below stays mounted in the stack, so a timer bound to mounting alone would have
    // asked a third time here.
    await pass(300_000);
    expect(asked('health_algos')).toHaveLength(2);
    // Coming back asks at once, without waiting for the five minutes to run out.
    await act(async () => navigation.goBack());
    expect(asked('health_algos')).toHaveLength(3);
    await tree.unmount();
    // Twice the interval passes after unmounting, so a timer left running would show.
    await pass(600_000);
    expect(asked('health_algos')).toHaveLength(3);
  });
});

describe('health details', () => {
  // The push is about truck `b`, while `a` is the current vehicle.
  const PUSH = { notificationId: 'n1', isDPF: true, algo_name: 'dpf', vehicleId: 'b' };
  // `status` is that of the soot loading, which decides the advice. The health status is always 1,
  // shown as a minor issue. The time is in seconds and falls on 11 March 2026, and 187.6 is shown
  // rounded as 188 %.
  const filterOf = (id: string, status: number) => ({
    id,
    tag: `TRUCK ${id.toUpperCase()}`,
    health_algos: { dpf: { time: 1_773_200_000, algos: { health_status: 1, causes: ['short trips'] } } },
    state_params: { dpf_soot_loading: { status, value: 187.6 } },
  });

  test("a push about another truck's filter advises by that truck, and stays while it is fetched again", async () => {
    // Truck `a` has a filter too, with another soot status, so advice taken from the wrong truck
    // would differ.
    await hold(filterOf('a', 0));
    await open('VehicleHealthDetailsScreen', PUSH);
    expect(screen.queryByTestId('dpf-card')).toBeNull();
    await answer('vehicle/getlist', { v: [filterOf('b', 2)] });

    // Fetches the truck again and leaves the request open. All the texts below must be there in
    // the meantime.
    await dispatch(getVehicleById(['b']));
    for (const text of [
      'TRUCK B',
      'MINOR ISSUE',
      '188 %',
      'Regeneration is required',
      /Mar 2026/,
      'Short trips',
    ]) {
      expect(screen.getByText(text)).toBeTruthy();
    }
    // The causes go because only `symptoms` is allowed for this type of user. The screen is
    // already open, so it has to follow a change of the config.
    await act(async () =>
      setConfig({
        userTypeFeatureConfig: {
          customer: { predictive_alerts: { summary: { allowed_fields: ['symptoms'] } } },
        },
      }),
    );
    expect(screen.queryByText('Short trips')).toBeNull();
  });

  test('a filter without a result is not called good', async () => {
    await open('VehicleHealthDetailsScreen', PUSH);
    // The truck is found but has no result for the filter, which must not be read as a status of
    // 0.
    await answer('vehicle/getlist', { v: [{ id: 'b', tag: 'TRUCK B' }] });
    expect(screen.getByText('TRUCK B')).toBeTruthy();
    expect(screen.queryByText('GOOD')).toBeNull();
    // The push named its vehicle, so there is no entity to look up.
    expect(asked('entity/details')).toHaveLength(0);
  });

  test('a push shows nothing until its notification is there, and then finds its entity', async () => {
    // Only the id of the notification is given, so the vehicle and the algorithm have to come from
    // the notification itself.
    await open('VehicleHealthDetailsScreen', { notificationId: 'n1' });
    expect(screen.getByTestId('empty-state-infographic')).toBeTruthy();

    const notificationData = {
      vehicle_id: 'b',
      alert_type: 'algo_output',
      timestamp: 5,
      alerts_meta: [{ name: 'ect', health_status: 3 }],
    };
    // The list writes the id as `n-1` and the push as `n1`, and the two must still be matched.
    await dispatch(getNotificationsSuccess({ result: { data: [{ not_id: 'n-1', notificationData }] } }));
    expect(screen.getByText('CRITICAL ISSUE')).toBeTruthy();
    // The short name `ect` is written back to the route's params as a readable one.
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ name: 'engine temperature check' });
    // The id of the alert log is put together from the vehicle, the alert type and the timestamp:
    // `b`, `algo_output` and 5.
    expect(asked('alert_log/b-algo_output-5')).toHaveLength(1);
  });
});
