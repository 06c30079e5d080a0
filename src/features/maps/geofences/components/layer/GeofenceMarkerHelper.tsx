import { createContext, type ReactNode, use, useState } from 'react';
import type { Coordinate } from '@/platform/map/types';

/** The one marker of a map whose callout names a geofence. */
interface NameMarker {
  /** There is no marker without them. */
  coordinates?: Coordinate;
  geofenceMarkerText?: string;
  /** Stays set until the marker has opened its callout: the geofence may be picked before the map draws the marker. */
  isCalloutWanted?: boolean;
}

const MarkerContext = createContext<NameMarker>({});
const PlaceMarkerContext = createContext<((marker: NameMarker) => void) | null>(null);

export function GeofenceMarkerHelper({ children }: { children: ReactNode }) {
  const [marker, placeMarker] = useState<NameMarker>({});
  return (
    <PlaceMarkerContext value={placeMarker}>
      <MarkerContext value={marker}>{children}</MarkerContext>
    </PlaceMarkerContext>
  );
}

export const useGeofenceMarkerContext = () => use(MarkerContext);

/** Apart from the marker itself, so that moving it redraws neither shapes nor rows. */
export function usePlaceMarker() {
  const placeMarker = use(PlaceMarkerContext);
  if (!placeMarker) throw new Error('A map with geofences needs a GeofenceMarkerHelper.');
  return placeMarker;
}
