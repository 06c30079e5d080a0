import { act, render, screen } from '@testing-library/react-native';
import NativeMap from 'react-native-maps';
import { PhoneMapView } from './PhoneMapView';

jest.mock('./provider', () => ({ isPhonesOwnMap: true }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'NativeMap', Marker: 'NativeMarker' }));

const pune = { latitude: 18.5, longitude: 73.8 };

test("a drag on the phone's own map is a gesture, though that map denies it", () => {
  const region = { ...pune, latitudeDelta: 1, longitudeDelta: 1 };
  const onRest = jest.fn();
  render(<PhoneMapView initialRegion={region} onRegionChangeComplete={onRest} />);
  const { props } = screen.UNSAFE_getByType(NativeMap);
  act(() => {
    props.onPanDrag();
    props.onRegionChangeComplete(region, { isGesture: false });
    props.onRegionChangeComplete(region, { isGesture: false });
  });
  expect(onRest.mock.calls.map(([, { isGesture }]) => isGesture)).toEqual([true, false]);
});
