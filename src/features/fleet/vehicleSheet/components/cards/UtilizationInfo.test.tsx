import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { createAppStore } from '@/core/store/createAppStore';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { getVehicleUtilizationSuccess } from '@/features/data/vehicle/state/actions/reports';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { UtilizationInfo } from './UtilizationInfo';

jest.mock('@/platform/network', () => ({
  getReachability: async () => true,
  onReachabilityChange: () => () => {},
}));

test('no data is found only once there is an answer', async () => {
  const store = createAppStore(jest.fn());
  store.addModules([{ ...createVehicleModule(), workers: [] }]);
  renderWithTheme(
    <Provider store={store}>
      <ConfigProvider>
        <UtilizationInfo />
      </ConfigProvider>
    </Provider>,
  );
  expect(screen.queryByText(/no data/i)).toBeNull();
  await act(async () => void store.dispatch(getVehicleUtilizationSuccess({})));
  expect(screen.getByText(/no data/i)).toBeTruthy();
});
