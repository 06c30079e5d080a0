import { createContext, type ReactNode, use, useState } from 'react';
import type { RegionListener } from '@/platform/map/types';

interface MapContextValue {
  /** The user has moved the fleet map. The store's flag of this name is that of the vehicle's map. */
  isRegionChanged: boolean;
  setRegionChanged: (isChanged: boolean) => void;
  handleRegionChange: RegionListener;
}

const MapContext = createContext<MapContextValue | null>(null);

export function MapContextProvider({ children }: { children: ReactNode }) {
  const [isRegionChanged, setRegionChanged] = useState(false);
  const handleRegionChange: RegionListener = (_, { isGesture }) => {
    if (isGesture) setRegionChanged(true);
  };
  return (
    <MapContext value={{ isRegionChanged, setRegionChanged, handleRegionChange }}>{children}</MapContext>
  );
}

export function useMapContext(): MapContextValue {
  const value = use(MapContext);
  if (!value) throw new Error('The fleet map needs a MapContextProvider.');
  return value;
}
