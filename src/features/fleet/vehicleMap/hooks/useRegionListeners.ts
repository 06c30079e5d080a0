import { useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import {
  setFloatingMapInfo,
  setGeofenceRegion,
  setLiveInfoWindow,
  setRegionChanged,
} from '@/features/data/mapState/state/map';
import type { RegionListener } from '@/platform/map/types';

const SETTLE_MILLISECONDS = 1000;

/** What follows from a move of the vehicle's map. They run at every frame, so they ask the store before they tell it. */
export function useRegionListeners() {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const settle = useRef<() => void>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onRegionChange: RegionListener = (_, { isGesture }) => {
    const { map } = store.getState();
    if (isGesture && !map?.isRegionChanged) dispatch(setRegionChanged(true));
    if (isGesture && map?.showLiveInfoWindow) dispatch(setLiveInfoWindow(false));
  };

  const onRegionChangeComplete: RegionListener = (region, { isGesture }) => {
    // Read before the wait: a card that opens during it must not be closed by this move.
    const { mapHistoryVisible, floatingMapInfo } = store.getState().map ?? {};
    const isWaiting = Boolean(settle.current);
    settle.current = () => {
      settle.current = undefined;
      if (!mapHistoryVisible) dispatch(setGeofenceRegion(region));
      if (floatingMapInfo) dispatch(setFloatingMapInfo(null));
    };
    // Only a finger prolongs the wait: behind a vehicle that reports each second the map would never come to rest.
    if (isWaiting && !isGesture) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle.current?.(), SETTLE_MILLISECONDS);
  };

  return { onRegionChange, onRegionChangeComplete };
}
