/*
 * Tests how the map page's hooks and FollowVehicle share the map and the live topic, on the app's
 * real store. A small page mounts them together, with a mocked map that records its moves and a
 * mocked socket that keeps a set of topics. Tests dispatch actions or redraw the page, then
 * compare the recorded latitudes or topics. The modules are added before each test and removed
 * after it, so that state doesn't pass from one to the next.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Provider } from 'react-redux';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { store } from '@/core/store/store';
import { createMapModule } from '@/features/data/mapState/module';
import { setMapHistoryVisible, setRegionChanged } from '@/features/data/mapState/state/map';
import { createVehicleModule } from '@/features/data/vehicle/module';
import {
  getVehicleByIdSuccess,
  setCurrentVehicle,
  vehicleLiveLocationReceived,
} from '@/features/data/vehicle/state/actions/records';
import { MapLayoutProvider, useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { subscribeToLiveLoc, unsubscribeFromLiveLoc } from '@/features/services/realtime/realtimeSocket';
import type { Coordinate, MapHandle } from '@/platform/map/types';
import { FollowVehicle } from '../components/FollowVehicle';
import { useFocusToVehicle } from './useFocusToVehicle';
import { useHistoryLocation } from './useHistoryLocation';

// Jest lifts these mocks above the imports, so the components get the mocked focus too.
jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
jest.mock('@/features/services/realtime/realtimeSocket');

const { mapMoves }: { mapMoves: jest.Mocked<MapHandle> } = jest.requireActual('@/platform/map');
const modules = [createVehicleModule(), createMapModule(MAIN_MAP_PAGE)];
const topics = new Set<string>();

function Page({ replayed }: { replayed?: Coordinate }) {
  const { mapRef } = useMapLayout();
  // Fills the ref in the layout phase, before FollowVehicle's first effect needs a map to move.
  useImperativeHandle(mapRef, () => mapMoves);
  useFocusToVehicle();
  useHistoryLocation(replayed);
  return <FollowVehicle isOTVTab={false} />;
}

const page = (replayed?: Coordinate) => (
  <Provider store={store}>
    <MapLayoutProvider>
      <Page replayed={replayed} />
    </MapLayoutProvider>
  </Provider>
);
const send = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
/**
 * The timestamp rises with the latitude: 19 gives 19000 and 20 gives 20000, both later than the
 * first record's 1.
 */
const driveTo = (lat: number) =>
  send(
    vehicleLiveLocationReceived({
      vehicle: { id: 'a' },
      tracker: { vid: 'a', geocode: { lat, lng: 73 }, timestamp: lat * 1000 },
    }),
  );
const shownLatitudes = () => mapMoves.animateToRegion.mock.calls.map(([{ latitude }]) => latitude);

beforeEach(() => {
  // Clears the recorded calls, among them the moves that shownLatitudes reads.
  jest.clearAllMocks();
  jest.mocked(useIsFocused).mockReturnValue(true);
  jest.mocked(subscribeToLiveLoc).mockImplementation((id) => void topics.add(id));
  jest.mocked(unsubscribeFromLiveLoc).mockImplementation((id) => void topics.delete(id));
  store.addModules(modules);
  store.dispatch(
    getVehicleByIdSuccess({ a: { id: 'a', last_state: { loc: { lat: 18, lng: 73 }, timestamp: 1 } } }),
  );
  store.dispatch(setCurrentVehicle('a'));
});
// Wrapped in act because a page that is still mounted may redraw when its state goes.
afterEach(() => act(() => store.removeModules(modules)));

test('the map follows the vehicle until it is dragged, and catches up when asked to', () => {
  render(page());
  driveTo(19);
  send(setRegionChanged(true));
  driveTo(20);
  driveTo(21);
  send(setRegionChanged(false));
  // 18 is the stored position at mounting and 19 the first drive. 20 passes while the map counts
  // as dragged, and clearing the flag brings the latest, 21.
  expect(shownLatitudes()).toEqual([18, 19, 21]);
});

test('the live topic is held only in front and outside history, and only for the vehicle in focus', () => {
  const { rerender } = render(page());
  send(setMapHistoryVisible(true));
  expect([...topics]).toEqual([]);
  send(setMapHistoryVisible(false));
  send(setCurrentVehicle('b'));
  expect([...topics]).toEqual(['b']);
  jest.mocked(useIsFocused).mockReturnValue(false);
  // Changing the mock redraws nothing by itself, so the page is rendered again to notice the lost
  // focus.
  rerender(page({ latitude: 1, longitude: 1 }));
  expect([...topics]).toEqual([]);
});

test('a demo vehicle that the list did not hold is subscribed anew when its record comes', () => {
  store.dispatch(setCurrentVehicle('demo'));
  render(page());
  send(getVehicleByIdSuccess({ demo: { id: 'demo', demo_vehicle: true, location_vehicle_id: 'a' } }));
  // Both calls carry the vehicle's own id, not the location_vehicle_id of its record.
  expect(jest.mocked(subscribeToLiveLoc).mock.calls).toEqual([['demo'], ['demo']]);
});

test('a replay is followed at each step once it is a kilometre from its first position', () => {
  store.dispatch(setMapHistoryVisible(true));
  const { rerender } = render(page());
  for (const latitude of [10, 10.008, 10.01, 10.011]) rerender(page({ latitude, longitude: 73 }));
  // A hundredth of a degree of latitude is about 1.1 km. 10.008 is some 0.9 km from the start and
  // is skipped, 10.01 is past the kilometre, and 10.011 counts although it is just 0.1 km further,
  // as the distance is taken from the first position.
  expect(shownLatitudes()).toEqual([10, 10.01, 10.011]);
});
