import { createContext, type RefObject, useContext, useEffect } from 'react';
import type { MapHandle } from '@/platform/map/types';

export type MapRef = RefObject<MapHandle | null>;

/** The maps inside the view that is shared. */
export const SharedMapsContext = createContext<Set<MapRef> | undefined>(undefined);

/** Has a map appear in the screenshot of the `ShareDetails` around it, which on Android it wouldn't by itself. */
export function useMapInScreenshot(map: MapRef): void {
  const maps = useContext(SharedMapsContext);
  useEffect(() => {
    maps?.add(map);
    return () => void maps?.delete(map);
  }, [maps, map]);
}
