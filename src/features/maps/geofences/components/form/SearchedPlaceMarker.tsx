import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { isPlace } from '@/core/geo/toCoordinate';
import { writeCoordinatePair } from '@/features/maps/geofences/coordinatePair';
import { useSearchedPoint } from '@/features/maps/geofences/hooks/useSearchedPoint';
import { setLatLngText, setLatLngValue } from '@/features/maps/geofences/state/newGeofence';
import { Marker } from '@/platform/map';
import type { Coordinate } from '@/platform/map/types';

interface Props {
  /** Goes into the editor as if its coordinates had been typed. */
  vehicleLocation?: Coordinate;
  onMarkerClicked?: (position: Coordinate) => void;
}

/** The pin on the place that was searched for, or on the vehicle that one came from. */
export function SearchedPlaceMarker({ vehicleLocation, onMarkerClicked }: Props) {
  const dispatch = useDispatch();
  const point = useSearchedPoint() ?? vehicleLocation;
  const { latitude, longitude } = vehicleLocation ?? {};

  useEffect(() => {
    if (!latitude || !longitude) return;
    dispatch(setLatLngValue({ latitude, longitude }));
    dispatch(setLatLngText(writeCoordinatePair({ latitude, longitude })));
  }, [dispatch, latitude, longitude]);

  if (!isPlace(point)) return null;
  const position = { latitude: point.latitude, longitude: point.longitude };
  return <Marker coordinate={position} testID="searched-place" onPress={() => onMarkerClicked?.(position)} />;
}
