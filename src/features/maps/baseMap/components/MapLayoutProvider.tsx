import { createContext, type ReactNode, use, useRef } from 'react';
import type { Coordinate, MapHandle, MapRef } from '@/platform/map/types';
import { type LayerChoice, useMapLayerSelector } from '@/ui/map/useMapLayerSelector';
import { frameVehicle } from '../frameVehicle';
import { getCurrentPosition } from '../getCurrentPosition';

interface MapLayoutValue {
  /** Empty until the vehicle has a position and its map stands. */
  mapRef: MapRef;
  /** Held here, since the choice lasts from one vehicle to the next and the map doesn't. */
  layers: LayerChoice;
  /** Moves the map to the vehicle in focus; with points, so that they show too. */
  animateToCurrentLocation: (points?: readonly Coordinate[]) => void;
}

const MapLayoutContext = createContext<MapLayoutValue | null>(null);

/** Lets all that belongs to a vehicle's tabs move its one map. */
export function MapLayoutProvider({ children }: { children: ReactNode }) {
  const mapRef = useRef<MapHandle>(null);
  const layers = useMapLayerSelector();
  const animateToCurrentLocation = (points?: readonly Coordinate[]) => {
    const region = frameVehicle(getCurrentPosition(), points);
    if (region) mapRef.current?.animateToRegion(region);
  };
  return <MapLayoutContext value={{ mapRef, layers, animateToCurrentLocation }}>{children}</MapLayoutContext>;
}

export const useMapLayoutContext = () => use(MapLayoutContext);

/** For what can't stand outside a vehicle's tabs. */
export function useMapLayout(): MapLayoutValue {
  const layout = useMapLayoutContext();
  if (!layout) throw new Error("The vehicle's map needs a MapLayoutProvider.");
  return layout;
}
