import { createContext, type ReactNode, use, useRef } from 'react';
import { getDrawingBounds } from '@/features/maps/geofences/shapes';
import type { Drawing } from '@/features/maps/geofences/state/newGeofence';
import type { MapHandle, MapRef } from '@/platform/map/types';

const insets = { top: 75, right: 75, bottom: 75, left: 75 };

interface DrawGeofenceValue {
  mapRef: MapRef;
  /** Moves nothing while nothing is drawn. */
  fitToDrawing: (drawing: Drawing, animated?: boolean) => void;
}

const DrawGeofenceContext = createContext<DrawGeofenceValue | null>(null);

/** Lets all tools of the draw screen move its map. */
export function DrawGeofenceHelper({ children }: { children: ReactNode }) {
  const mapRef = useRef<MapHandle>(null);
  const fitToDrawing = (drawing: Drawing, animated = true) =>
    mapRef.current?.fitToCoordinates(getDrawingBounds(drawing), { insets, animated });
  return <DrawGeofenceContext value={{ mapRef, fitToDrawing }}>{children}</DrawGeofenceContext>;
}

export function useDrawGeofenceHelper(): DrawGeofenceValue {
  const value = use(DrawGeofenceContext);
  if (!value) throw new Error('The draw screen needs a DrawGeofenceHelper.');
  return value;
}
