import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { createAppStore } from '@/core/store/createAppStore';
import { createVehicleModule } from '@/features/data/vehicle/module';
import {
  getVehicleUtilization,
  getVehicleUtilizationSuccess,
} from '@/features/data/vehicle/state/actions/reports';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { UtilizationInfo } from './UtilizationInfo';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

function open() {
  const store = createAppStore(jest.fn());
  store.addModules([{ ...createVehicleModule(), workers: [] }]);
  const dispatch = jest.spyOn(store, 'dispatch');
  const asked = () => dispatch.mock.calls.filter(([{ type }]) => type === getVehicleUtilization.type).length;
  const draw = () => (
    <Provider store={store}>
      <ConfigProvider>
        <UtilizationInfo />
      </ConfigProvider>
    </Provider>
  );
  const { rerender } = renderWithTheme(draw());
  return { store, asked, drawAgain: () => rerender(draw()) };
}

test('no data is found only once there is an answer', async () => {
  const { store } = open();
  expect(screen.queryByText(/no data/i)).toBeNull();
  await act(async () => void store.dispatch(getVehicleUtilizationSuccess({})));
  expect(screen.getByText(/no data/i)).toBeTruthy();
});

test('an app that comes back with another screen in front fetches the figures once they are in sight', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { asked, drawAgain } = open();
  mockIsFocused = false;
  drawAgain();
  const turn = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([, onChange]) => void onChange(state)));
  turn('background');
  turn('active');
  expect(asked()).toBe(1);
  mockIsFocused = true;
  drawAgain();
  expect(asked()).toBe(2);
});
