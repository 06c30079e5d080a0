/*
 * Reduces the forms of an alert's place to one coordinate: loc wins over location, and a text, a
 * pair or a point object all end in toCoordinate, which settles the result.
 */
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { AlertLog, AlertPoint } from '@/core/records/alert';
import type { Coordinate } from '@/platform/map/types';
import { parseLatLong } from '../parseLatLong';

const getLatitudeLongitude = ({ lat, lng, latitude, longitude }: AlertPoint) =>
  toCoordinate({ lat: lat || latitude, lng: lng || longitude });

/** Where an alert happened, in whichever form its record says so. */
export function getAlertLocation({
  loc,
  location,
}: Pick<AlertLog, 'loc' | 'location'>): Coordinate | undefined {
  const place = loc || location;
  if (!place) return undefined;
  if (typeof place === 'string') return getLatitudeLongitude(parseLatLong(place) ?? {});
  // A pair has its latitude first, as in [18.5, 73.8].
  return 'length' in place ? toCoordinate({ lat: place[0], lng: place[1] }) : getLatitudeLongitude(place);
}
