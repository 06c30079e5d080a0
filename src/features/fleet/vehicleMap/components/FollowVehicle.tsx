/*
 * Draws nothing and moves the map from an effect. Screen focus, history mode, the changed-region
 * flag and the info window together decide whether it may follow; while it may, a new position or
 * frame leads to animateToCurrentLocation.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useVehiclePosition } from '@/features/maps/baseMap/hooks/useVehiclePosition';
import { useLiveInfoWindow } from '../hooks/useLiveInfoWindow';
import { useTerritoryFrame } from '../hooks/useTerritoryFrame';

/** Takes an untouched map along to each live position. A component of its own, so that the page isn't redrawn. */
export function FollowVehicle({ isOTVTab }: { isOTVTab: boolean }) {
  const { animateToCurrentLocation } = useMapLayout();
  const position = useVehiclePosition(useCurrentVehicleId());
  const frame = useTerritoryFrame(isOTVTab);
  const isFocused = useIsFocused();
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  const { showLiveInfoWindow } = useLiveInfoWindow();
  // On the OTV tab an open info window stops the following too, so the map keeps still under it.
  const follows = isFocused && !mapHistoryVisible && !isRegionChanged && !(isOTVTab && showLiveInfoWindow);

  useEffect(() => {
    // Since follows is a dependency, clearing the flag catches up at once instead of at the next
    // position.
    if (follows && position) animateToCurrentLocation(frame);
  }, [follows, position, frame, animateToCurrentLocation]);
  return null;
}
