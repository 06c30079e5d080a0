import { distanceBetween } from '@/core/geo/distance';
import { toCoordinate } from '@/core/geo/toCoordinate';
import { useVehicleValue } from '@/core/store/selectors';
import { Polyline } from '@/platform/map';
import type { Coordinate } from '@/platform/map/types';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Metres, more than any tracker lets a vehicle go between two fixes: what is longer was driven while nobody watched. */
const LONGEST_LEG = 5000;

function splitAtGaps(points: readonly Coordinate[]): Coordinate[][] {
  const stretches: Coordinate[][] = [];
  for (const point of points) {
    const stretch = stretches.at(-1);
    const last = stretch?.at(-1);
    if (stretch && last && distanceBetween(last, point) <= LONGEST_LEG) stretch.push(point);
    else stretches.push([point]);
  }
  return stretches;
}

/** The way that a vehicle has come while it was watched. */
export function VehiclePolyline({ vehicleId }: { vehicleId?: string }) {
  const { colors } = useAppTheme();
  const trail = useVehicleValue('polyline', vehicleId) || [];
  const stretches = splitAtGaps(trail.flatMap((place) => toCoordinate(place) ?? []));
  return stretches.map((coordinates, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a long trail loses its first points, so only its place tells a stretch
    <Polyline key={index} coordinates={coordinates} strokeColor={colors.good} strokeWidth={5} />
  ));
}
