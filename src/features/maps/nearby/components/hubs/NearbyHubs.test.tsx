/*
 * Renders the hub list and the floating card together on a real store, to check that a pick
 * follows its hub and not its place in the list. Six geofences lie in a row along one meridian,
 * and the list holds five, so driving along the row reorders them and in the end pushes one out.
 * The sheet's frame is mocked away, which leaves the cards, the hooks and the store under test.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { createAppStore } from '@/core/store/createAppStore';
import { getGeofenceListSuccess } from '@/features/data/geofenceList/state/geofence';
import { normalizeGeofences } from '@/features/data/geofenceList/state/normalizeGeofences';
import { createMapModule } from '@/features/data/mapState/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { normalizeVehicleListResponse } from '@/features/data/vehicle/normalizeVehicleListResponse';
import { getVehicleListSuccess } from '@/features/data/vehicle/state/actions/list';
import { setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';
import { MapLayoutProvider } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { GeofenceMarkerHelper } from '@/features/maps/geofences/components/layer/GeofenceMarkerHelper';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { ThemeWrapper } from '@/ui/theme/renderWithTheme';
import { CurrentNearbyHub } from './CurrentNearbyHub';
import { NearbyHubs } from './NearbyHubs';

// No bottom sheet takes the ref here, so it stays null and the pick skips its call to lower the
// sheet.
jest.mock('../frame/NearbySheet', () => ({
  NearbySheet: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('../frame/SheetPage', () => ({ SheetPage: ({ children }: { children: ReactNode }) => children }));

/**
 * One degree of latitude apart at the same longitude, so the order by distance can be read off the
 * latitudes.
 */
const gf = [11, 12, 13, 14, 15, 16].map((latitude) => ({
  id: `g${latitude}`,
  tag: `AT ${latitude}`,
  fence_center: { latitude, longitude: 73 },
}));

test('the floating card stays with the picked hub while the vehicle drives, until that is out of reach', async () => {
  const store = createAppStore(jest.fn());
  store.addModules([createVehicleModule(), createGeofenceModule(), createMapModule(MAIN_MAP_PAGE)]);
  // Replaces the vehicle list by the same vehicle at a new latitude, as a live update would. The
  // act call lets the effect that stores the new order finish before the next step.
  const driveTo = (lat: number) =>
    act(() => {
      const v = [{ id: 'v', last_state: { loc: { lat, lng: 73 } } }];
      store.dispatch(getVehicleListSuccess(normalizeVehicleListResponse({ v })));
    });
  store.dispatch(getGeofenceListSuccess(normalizeGeofences({ gf })));
  await driveTo(11);
  store.dispatch(setCurrentVehicle('v'));
  await render(
    <Provider store={store}>
      <MapLayoutProvider>
        <GeofenceMarkerHelper>
          <NearbyHubs hideNearbyHubs={jest.fn()} />
          <CurrentNearbyHub />
        </GeofenceMarkerHelper>
      </MapLayoutProvider>
    </Provider>,
    { wrapper: ThemeWrapper },
  );

  // At 11 the five nearest are 11 to 15, so the picked hub has index 0.
  await fireEvent.press(screen.getByText('AT 11'));
  // At 13 the same five are listed, but 11 is now two degrees off and among the last. An index
  // left at 0 would show "AT 13" on the card.
  await driveTo(13);
  expect(within(screen.getByTestId('current-nearby-hub')).getByText('AT 11')).toBeTruthy();
  // At 16 the five nearest are 16 down to 12. The picked hub is the sixth, so its pick is cleared
  // and the card goes.
  await driveTo(16);
  expect(screen.queryByTestId('current-nearby-hub')).toBeNull();
});
