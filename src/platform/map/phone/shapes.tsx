import { PixelRatio, Platform } from 'react-native';
import { Circle, Polygon, Polyline } from 'react-native-maps';
import { isOnEarth } from '../guards';
import type { CircleProps, PolygonProps, PolylineProps } from '../types';

export function PhonePolyline({ coordinates, ...look }: PolylineProps) {
  const points = coordinates.filter(isOnEarth);
  return points.length > 1 && <Polyline {...look} coordinates={points} />;
}

export function PhonePolygon({ coordinates, onPress, ...look }: PolygonProps) {
  const corners = coordinates.filter(isOnEarth);
  return (
    corners.length > 0 && (
      <Polygon {...look} coordinates={corners} tappable={Boolean(onPress)} onPress={() => onPress?.()} />
    )
  );
}

/** Android takes a circle's stroke in device pixels, and that of every other shape in points. */
const toCircleStroke = (points: number) => (Platform.OS === 'android' ? points * PixelRatio.get() : points);

export const PhoneCircle = (props: CircleProps) =>
  isOnEarth(props.center) &&
  props.radius > 0 && <Circle {...props} strokeWidth={toCircleStroke(props.strokeWidth)} />;
