import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { regionAround } from '@/core/geo/regions';
import type { Coordinate } from '@/platform/map/types';

/** The region that shows a vehicle, alone or together with other points. */
export const frameVehicle = (position: Coordinate | undefined, others: readonly Coordinate[] = []) =>
  position && (others.length ? getRegionForCoordinates([...others, position]) : regionAround(position));
