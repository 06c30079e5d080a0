import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import {
  setFloatingMapInfo,
  setLiveInfoWindow,
  setMapHistoryVisible,
  setMultimodesVisible,
  setNearbyHubsVisible,
  setRegionChanged,
} from '@/features/data/mapState/state/map';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useTerritoryFrame } from './useTerritoryFrame';

/** The ways back to the live vehicle. */
export function useMapPageActions(isOTVTab: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const sheet = useSheetHeight();
  const { animateToCurrentLocation } = useMapLayout();
  const { isHistory, isNearbyHubs } = useMapOverlays();
  const frame = useTerritoryFrame(isOTVTab);

  /** Shows the vehicle and follows it again. */
  const recenter = () => {
    if (!isFocused) return;
    dispatch(setRegionChanged(false));
    animateToCurrentLocation(frame);
  };

  return {
    recenter,
    recenterAndTidy() {
      recenter();
      dispatch(setFloatingMapInfo(null));
      dispatch(setLiveInfoWindow(false));
    },
    /** Goes to the vehicle once; a map that had stopped following doesn't begin again. */
    showCallout() {
      if (isFocused) animateToCurrentLocation();
      dispatch(setLiveInfoWindow(true));
      dispatch(setFloatingMapInfo(null));
    },
    /** Also closes the nearby hubs. */
    hideMapHistory() {
      if (!isHistory && !isNearbyHubs) return;
      sheet?.setBottomSheetHeight('large');
      dispatch(setMapHistoryVisible(false));
      dispatch(setMultimodesVisible(false));
      dispatch(setNearbyHubsVisible(false));
      recenter();
    },
  };
}
