/*
 * Runs the hook against a real store and plays out the race between choosing a place, typing
 * coordinates and the answer of the look-up. The steps share one store and one hook, so each part
 * starts from what the former left behind.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createAppStore } from '@/core/store/createAppStore';
import { createGooglePlacesModule } from '@/features/services/places/module';
import { getPlaceByIdSuccess } from '@/features/services/places/state/googlePlaces';
import { createGeofenceModule } from '../module';
import { clearLocationSearchValues, setLatLngValue } from '../state/newGeofence';
import { useChosenPlace } from './useChosenPlace';

// The look-up never answers by itself. A place arrives only when the test dispatches the success
// action, so typing can be put in between.
jest.mock('@/features/services/places/api/placeDetails', () => ({
  getPlacesList: () => new Promise(() => {}),
}));

test('a place counts at each choice, not over coordinates typed while it was looked up, nor once it is cleared', () => {
  const store = createAppStore(jest.fn());
  store.addModules([createGeofenceModule(), createGooglePlacesModule()]);
  const { result } = renderHook(useChosenPlace, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const choose = (placeId: string) => act(() => result.current(placeId));
  const type = (latitude: number) =>
    act(() => void store.dispatch(setLatLngValue({ latitude, longitude: 70 })));
  const find = (placeId: string, lat: number) =>
    act(
      () => void store.dispatch(getPlaceByIdSuccess({ placeId, geometry: { location: { lat, lng: 70 } } })),
    );
  // toEqual ignores undefined properties, so an expected value of only typed also says that no
  // place is set.
  const goal = () => {
    const { searchedPlace, latlngInput } = store.getState().newGeofence ?? {};
    return { place: searchedPlace?.latitude, typed: latlngInput?.latlngValue?.latitude };
  };

  // The coordinates typed after the choice differ from those it was to replace, so the late answer
  // is dropped.
  choose('a');
  type(1);
  find('a', 10);
  expect(goal()).toEqual({ typed: 1 });
  // The place is already in the store, so the new choice alone is enough to make it count.
  choose('a');
  expect(goal()).toEqual({ place: 10 });
  // Typed before the choice, these coordinates are the ones it replaces.
  type(2);
  choose('b');
  find('b', 20);
  expect(goal()).toEqual({ place: 20 });

  choose('a');
  type(3);
  // Clearing changes neither the choice nor the place found, so the effect doesn't run again and
  // bring the place back.
  act(() => void store.dispatch(clearLocationSearchValues()));
  expect(goal()).toEqual({});
});
