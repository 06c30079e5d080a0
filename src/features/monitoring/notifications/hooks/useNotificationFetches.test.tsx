import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { store } from '@/core/store/store';
import { getNotificationsAPI } from '@/features/monitoring/alerts/api/notifications';
import { createAlertModule } from '@/features/monitoring/alerts/module';
import { setNotificationFilterValue } from '@/features/monitoring/alerts/state/notifications';
import { useNotificationFetches } from './useNotificationFetches';

let mockReturns = 0;
jest.mock('@/core/shared/useReturnCount', () => ({ useReturnCount: () => mockReturns }));
jest.mock('@/features/monitoring/alerts/api/notifications', () => ({ getNotificationsAPI: jest.fn() }));

test('each refresh, visit and return to the app asks once, up to that moment, until a period is picked', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  let shownRoute = 'NotificationsNavigator';
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ShownDrawerRoute value={shownRoute}>{children}</ShownDrawerRoute>
    </Provider>
  );
  store.addModules([createAlertModule()]);
  const { result, rerender } = await renderHook(useNotificationFetches, { wrapper });
  const leaveAndReturn = async () => {
    for (shownRoute of ['VehicleScreen', 'NotificationsNavigator']) await rerender(undefined);
  };

  now.mockReturnValue(2000);
  await act(() => result.current.refresh());
  now.mockReturnValue(3000);
  await leaveAndReturn();
  now.mockReturnValue(4000);
  mockReturns = 1;
  await rerender(undefined);
  const value = { startTime: 1, endTime: 5, timeString: 'Yesterday' };
  await act(() => store.dispatch(setNotificationFilterValue({ key: 'timeRange', value })));
  await act(() => result.current.refresh());
  await leaveAndReturn();
  mockReturns = 2;
  await rerender(undefined);

  const ends = jest.mocked(getNotificationsAPI).mock.calls.map(([{ endTime }]) => endTime);
  expect(ends).toEqual([1000, 2000, 3000, 4000, 5, 5, 5]);
  now.mockRestore();
});
