/*
 * Converts history records into the flat list of points that the map draws, and picks the start
 * position from it. A record gives one point, or several if it holds more than one geocode.
 */
import type { HistoryRecord } from '@/features/data/positionHistory/api/historyRecord';
import type { Position } from '@/features/data/positionHistory/modeInstances';
import { flattenPath } from '@/features/data/positionHistory/portal/multiModeData';
import type { HistoryResult } from '../types/history';

/** A point itself, or the first one of a sub-path that has a position. */
export const getCurrentPath = <Point extends Partial<Position>>(step: Point | readonly Point[] | undefined) =>
  (step && flattenPath([step])[0]) ?? null;

export function processHistoryPath({ hist }: { hist: HistoryRecord[] }): HistoryResult {
  // Running count of single-position records with a latitude. A single, a double and a single
  // record give `multi_geo` 1, then 1 and 1, then 2.
  let singles = 0;
  const steps = hist.map(({ loc, multi_geo, hd, sp, timestamp, rmc_status }) => {
    const several = multi_geo ?? [];
    const isSingle = several.length <= 1;
    if (isSingle && typeof loc?.lat === 'number') singles += 1;
    // With just one entry in `multi_geo`, the record's own `loc` is used.
    const places = isSingle ? [loc] : several.map(({ geocode }) => geocode);
    return places.map((place) => ({
      lat: place?.lat,
      lng: place?.lng,
      hd,
      sp,
      timestamp,
      multi_geo: singles,
      rmc_status,
    }));
  });
  const path = flattenPath(steps);
  return { list: hist, path, currentPosition: getCurrentPath(path) };
}
