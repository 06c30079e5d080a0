import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { PhoneMapView } from './PhoneMapView';
import { PhoneMarker } from './PhoneMarker';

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

test("a marker on the phone's own map turns, and stands on its anchor", () => {
  render(
    <PhoneMarker coordinate={pune} rotation={90} anchor={{ x: 0.5, y: 1 }}>
      <Text>pin</Text>
    </PhoneMarker>,
  );
  fireEvent(screen.getByText('pin'), 'layout', { nativeEvent: { layout: { width: 20, height: 40 } } });
  expect(screen.UNSAFE_getByType(Marker).props.centerOffset).toEqual({ x: 0, y: -20 });
  expect(screen.UNSAFE_getByProps({ collapsable: false }).props.style).toEqual({
    transform: [{ rotate: '90deg' }],
  });
});
