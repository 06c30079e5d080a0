import type { Coordinate } from '@/platform/map/types';
import { openUrl } from '@/platform/urls';
import { getDirectionsLink } from './getDirectionsLink';
import { isPlace } from './toCoordinate';

/** Has the phone's maps lead to a place. A phone without any maps has nothing to show. */
export function openLocationInMaps(place: Coordinate | undefined, label?: string): void {
  if (isPlace(place)) openUrl(getDirectionsLink(place, label)).catch(() => {});
}
