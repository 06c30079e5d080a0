import type { Point } from './fleet/data/places';

/** From inside, a line to the east crosses the border an odd number of times. */
export function isInPolygon([lat, lng]: Point, corners: readonly Point[]): boolean {
  const crossed = corners.filter(([fromLat, fromLng], index) => {
    const [toLat, toLng] = corners.at(index - 1) ?? [fromLat, fromLng];
    return (
      fromLat > lat !== toLat > lat &&
      lng < fromLng + ((toLng - fromLng) * (lat - fromLat)) / (toLat - fromLat)
    );
  });
  return crossed.length % 2 === 1;
}
