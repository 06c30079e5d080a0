import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { useLiveInfoWindow } from '@/features/map/hooks/useLiveInfoWindow';
import { useMapHistoryState } from '@/features/map/hooks/useMapHistoryState';
import { useTerritoryFrame } from '@/features/map/hooks/useTerritoryFrame';
import { useVehiclePosition } from '@/features/map/hooks/useVehiclePosition';
import { useMapLayout } from '../MapLayoutProvider';

/** Takes an untouched map along to each live position. A component of its own, so that the page isn't redrawn. */
export function FollowVehicle({ isOTVTab }: { isOTVTab: boolean }) {
  const { animateToCurrentLocation } = useMapLayout();
  const position = useVehiclePosition(useCurrentVehicleId());
  const frame = useTerritoryFrame(isOTVTab);
  const isFocused = useIsFocused();
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  const { showLiveInfoWindow } = useLiveInfoWindow();
  const follows = isFocused && !mapHistoryVisible && !isRegionChanged && !(isOTVTab && showLiveInfoWindow);

  useEffect(() => {
    if (follows && position) animateToCurrentLocation(frame);
  }, [follows, position, frame, animateToCurrentLocation]);
  return null;
}
