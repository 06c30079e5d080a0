import { useEffect, useEffectEvent, useRef } from 'react';
import { distanceBetween } from '@/core/geo/distance';
import { regionAround } from '@/core/geo/regions';
import type { Coordinate } from '@/platform/map/types';
import { useMapLayout } from '../components/MapLayoutProvider';
import { useChangeRegion } from './useChangeRegion';
import { useMapHistoryState } from './useMapHistoryState';

/** Degrees that the map spans around the replay's position. */
export const ZOOM_LEVEL = 0.5;
/** Metres that a replay may go from its first position before the map follows each step. */
const RECENTER_DISTANCE = 1000;

/** Has the map follow the replay's position, unless the user has moved it. */
export function useHistoryLocation(position: Coordinate | null | undefined): void {
  const { mapRef } = useMapLayout();
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  const reference = useRef<Coordinate>(undefined);

  useEffect(() => {
    if (!mapHistoryVisible) reference.current = undefined;
  }, [mapHistoryVisible]);

  const follow = useEffectEvent((reached: Coordinate) => {
    if (!mapHistoryVisible || isRegionChanged) return;
    if (reference.current && distanceBetween(reference.current, reached) <= RECENTER_DISTANCE) return;
    if (!reference.current) reference.current = reached;
    mapRef.current?.animateToRegion(regionAround(reached, ZOOM_LEVEL));
  });
  useEffect(() => {
    if (position) follow(position);
  }, [position]);
}
