import { memo } from 'react';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { getShapeLook } from '@/features/maps/geofences/getShapeLook';
import { isLatLngArray } from '@/features/maps/geofences/shapes';
import { Circle, Polygon } from '@/platform/map';
import { usePlaceMarker } from './GeofenceMarkerHelper';

interface Props {
  geofence: GeofenceRecord;
  color: string;
  disableTap: boolean;
}

/** Stays as it is while the map moves and others come and go. A polygon tells its name at a tap. */
export const GeofenceShape = memo(function GeofenceShape({ geofence, color, disableTap }: Props) {
  const placeMarker = usePlaceMarker();
  const { tag, fence_center, radius, points } = geofence;
  const look = getShapeLook(color);
  if (radius) return fence_center ? <Circle center={fence_center} radius={radius} {...look} /> : null;
  if (!isLatLngArray(points) || points.length === 0) return null;

  const showName = () =>
    placeMarker({ coordinates: fence_center, geofenceMarkerText: tag, isCalloutWanted: true });
  return <Polygon coordinates={points} {...look} onPress={disableTap ? undefined : showName} />;
});
