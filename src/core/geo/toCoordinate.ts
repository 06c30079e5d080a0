import type { Coordinate } from '@/platform/map/types';

/** A position as the back end writes it, in numbers or in texts. Trackers without a fix send 0, which is no place. */
export function toCoordinate(
  place: { lat?: unknown; lng?: unknown } | '' | null | undefined,
): Coordinate | undefined {
  if (!place) return undefined;
  const [latitude, longitude] = [Number(place.lat), Number(place.lng)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Whether both coordinates are there: 0 counts as missing, as does what is no number. */
export const isPlace = <Point extends Partial<Coordinate>>(
  point: Point | null | undefined,
): point is Point & Coordinate => Boolean(point?.latitude && point.longitude);

/** Of a tracker's fix: older ones spell the coordinates out. */
export function toCoordinateOfFix(
  loc: Partial<Record<'lat' | 'lng' | 'latitude' | 'longitude', unknown>> | '' | undefined,
): Coordinate | undefined {
  return toCoordinate(loc && { lat: loc.lat || loc.latitude, lng: loc.lng || loc.longitude });
}
