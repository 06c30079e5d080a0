import { distanceBetween } from '@/core/geo/distance';
import type { AccountRecord } from '@/core/records/account';
import { mergeSort } from '@/core/shared/mergeSort';
import type { Coordinate } from '@/platform/map/types';
import type { ServiceNetworkAccount } from './types';

/** The nearest first; accounts without coordinates are left out. */
export function getNearbyAccounts(
  location: Coordinate | undefined,
  accounts: readonly AccountRecord[],
  count = 5,
): ServiceNetworkAccount[] {
  // Distances that are no numbers would let any five pass for the nearest.
  if (!location || Number.isNaN(location.latitude + location.longitude))
    throw new Error('No location provided');

  const measured = accounts.flatMap((account) => {
    if (!account.location?.coordinates?.length) return [];
    const [latitude, longitude] = account.location.coordinates;
    const point = { latitude: Number(latitude), longitude: Number(longitude) };
    const distanceFromCurrentLocation = distanceBetween(location, point);
    if (Number.isNaN(distanceFromCurrentLocation)) return [];
    return { ...account, ...point, locationCoordinates: point, distanceFromCurrentLocation };
  });
  return mergeSort(measured, 'distanceFromCurrentLocation').slice(0, count);
}
