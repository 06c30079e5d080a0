import { useEffect, useEffectEvent, useRef } from 'react';
import type { MapRef, Region } from '@/platform/map/types';
import { useMapContext } from '../components/MapContextProvider';

/** By then a sheet that closes has made room. */
const FIT_DELAY = 1000;

/**
 * Fits the map to the fleet after each fetch, until the user moves it. Returns what has it do so again. A fleet that
 * has changed its region is framed by `ClusterMapView` in any case.
 */
export function useFitToFleet(mapRef: MapRef, region: Region | undefined, isLoaded: boolean) {
  const { isRegionChanged, setRegionChanged } = useMapContext();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const fitSoon = (target: Region) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => mapRef.current?.animateToRegion(target), FIT_DELAY);
  };
  const fitByItself = useEffectEvent(fitSoon);
  useEffect(() => {
    // A fit that is still waiting must not pull the map from under a finger.
    if (isRegionChanged) clearTimeout(timer.current);
    else if (isLoaded && region) fitByItself(region);
  }, [isRegionChanged, isLoaded, region]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    if (!region) return;
    setRegionChanged(false);
    fitSoon(region);
  };
}
