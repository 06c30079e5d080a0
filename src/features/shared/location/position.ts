import { toCoordinate } from '@/core/geo/toCoordinate';
import { getPosition } from '@/platform/location';
import type { PositionOptions } from '@/platform/location/types';
import { hasLocationPermission } from './hasLocationPermission';

const locationOptions: PositionOptions = { highAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** The phone's position, once the permission is given; nothing for a reading of 0. Rejects when the service fails. */
export async function readPosition() {
  const { latitude, longitude } = await getPosition(locationOptions);
  return toCoordinate({ lat: latitude, lng: longitude });
}

/** Asks for the permission first; without it there is no position. */
export const getUserCurrentLocation = async () =>
  (await hasLocationPermission()) ? readPosition() : undefined;
