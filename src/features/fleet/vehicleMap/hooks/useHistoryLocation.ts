import { useEffect, useEffectEvent, useRef } from 'react';
import { distanceBetween } from '@/core/geo/distance';
import { regionAround } from '@/core/geo/regions';
import { getStoreValue } from '@/core/store/accessors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import type { Coordinate } from '@/platform/map/types';

/** Degrees that the map spans around the replay's position. */
const ZOOM_LEVEL = 0.5;
/** Metres that a replay may go from its first position before the map follows each step. */
const RECENTER_DISTANCE = 1000;

/** Takes the map back to the replay's position, and has it follow again. */
export function useRecenterToHistoryVehicle(): () => void {
  const { mapRef } = useMapLayout();
  const { setRegionChanged } = useChangeRegion();
  return () => {
    const position = getStoreValue(null, 'locationHistory.currentPosition');
    if (!position) return;
    mapRef.current?.animateToRegion(regionAround(position, ZOOM_LEVEL));
    setRegionChanged(false);
  };
}

/** Has the map follow the replay's position, unless the user has moved it. */
export function useHistoryLocation(position: Coordinate | null | undefined): void {
  const { mapRef } = useMapLayout();
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  const reference = useRef<Coordinate>(undefined);
  const hasLeft = useRef(false);

  useEffect(() => {
    if (mapHistoryVisible) return;
    reference.current = undefined;
    hasLeft.current = false;
  }, [mapHistoryVisible]);

  const follow = useEffectEvent((reached: Coordinate) => {
    if (!mapHistoryVisible) return;
    const first = reference.current;
    if (!first) reference.current = reached;
    // From then on the map follows every step, also back near the start.
    else if (distanceBetween(first, reached) > RECENTER_DISTANCE) hasLeft.current = true;
    if (isRegionChanged || (first && !hasLeft.current)) return;
    mapRef.current?.animateToRegion(regionAround(reached, ZOOM_LEVEL));
  });
  useEffect(() => {
    if (position) follow(position);
  }, [position]);
}
