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

export const PhoneCircle = (props: CircleProps) =>
  isOnEarth(props.center) && props.radius > 0 && <Circle {...props} />;
