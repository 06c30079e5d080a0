import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { MapFacility, MapHandle } from '@/platform/map/types';

/** Every map of a test answers with this handle, so that the test can see where it was sent. */
export const mapMoves = {
  animateToRegion: jest.fn(),
  animateCamera: jest.fn(),
  fitToCoordinates: jest.fn(),
  getCamera: async () => ({ center: { latitude: 0, longitude: 0 }, zoom: 10 }),
  holdPicture: async () => () => {},
} satisfies MapHandle;

/** Stands in for the map in component tests, which have no page to draw on: shows what lies on it as a list. */
export const MapView: MapFacility['MapView'] = ({ ref, testID, onReady, children }) => {
  useImperativeHandle(ref, () => mapMoves);
  const announce = useEffectEvent(() => onReady?.());
  useEffect(() => announce(), []);
  return <View testID={testID}>{children}</View>;
};

export const Marker: MapFacility['Marker'] = ({ title, callout, testID, onPress, children }) => (
  <Pressable testID={testID} onPress={onPress}>
    {children}
    {callout ?? <Text>{title}</Text>}
  </Pressable>
);
export const Polyline: MapFacility['Polyline'] = () => null;
export const Polygon: MapFacility['Polygon'] = () => null;
export const Circle: MapFacility['Circle'] = () => null;
