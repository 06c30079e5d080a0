import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { DriverRecord } from '@/core/records/driver';
import { normalizeDrivers } from '@/core/store/normalise';
import { store } from '@/core/store/store';
import { every } from '@/core/store/workers';
import { assignDriverAPI, unassignDriverAPI } from '@/features/data/drivers/api/assignment';
import { createDriverModule } from '@/features/data/drivers/module';
import { driversListSuccess } from '@/features/data/drivers/state/driver';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { useDriverAssignment } from './useDriverAssignment';

jest.mock('@/features/data/drivers/api/assignment');
jest.mock('@/core/navigation/useLeaveScreen', () => ({ useLeaveScreen: () => jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const driver = (id: string) => ({ id, name: id }) as DriverRecord;

test('own drivers who arrive late stay, and a failure that comes after its sender has left refreshes the vehicle', async () => {
  const refreshed = jest.fn();
  const watch = every(getVehicleById, refreshed);
  store.addModules([createDriverModule(), { id: 'watch', reducerMap: {}, workers: [watch] }]);
  const { result, unmount } = await renderHook(() => useDriverAssignment(['own', 'leaving']), { wrapper });

  await act(() => result.current.addDriver(driver('new')));
  const drivers = [driver('own'), driver('leaving')];
  await act(() => store.dispatch(driversListSuccess(normalizeDrivers({ drivers }))));
  await act(() => result.current.removeDriverFromList(driver('leaving')));
  expect(result.current.chosen.map(({ id }) => id)).toEqual(['own', 'new']);

  let refuse = (_: Error) => {};
  const answer = new Promise<never>((_, reject) => {
    refuse = reject;
  });
  jest.mocked(unassignDriverAPI).mockReturnValue(answer);
  await act(() => {
    // As from a busy phone, which hands over both taps of a double tap at once.
    result.current.saveChangesHandler();
    result.current.saveChangesHandler();
  });
  expect(jest.mocked(assignDriverAPI).mock.calls).toMatchObject([[{ driverId: 'new' }]]);
  expect(jest.mocked(unassignDriverAPI).mock.calls).toMatchObject([[{ driverId: 'leaving' }]]);
  await unmount();
  expect(refreshed).not.toHaveBeenCalled();
  await act(async () => refuse(new Error('down')));
  expect(refreshed).toHaveBeenCalledTimes(1);
});
