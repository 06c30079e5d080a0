/*
 * Derives the five geofences nearest to the vehicle in focus from its last position and the loaded
 * geofences.
 */
import { toCoordinateOfFix } from '@/core/geo/toCoordinate';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import type { GeofenceRecord, NearbyHub } from '@/features/data/geofenceList/types';
import { findNearest } from '@/features/maps/geofences/findNearest';
import { useGeofences } from '@/features/maps/geofences/hooks/useGeofences';
import type { Coordinate } from '@/platform/map/types';
import { useSameContent } from '@/ui/text/useSameContent';

const COUNT = 5;

/**
 * Without a position nothing can be ranked, so the list is empty. Each result is a copy that
 * carries its distance, which leaves the geofence records unchanged.
 */
function findNearbyHubs(geofences: readonly GeofenceRecord[], position: Coordinate | undefined): NearbyHub[] {
  const nearest = position ? findNearest(geofences, position, COUNT) : [];
  return nearest.map(({ geofence, distance }) => ({ ...geofence, distanceFromVehicle: distance }));
}

/** The geofences nearest to the vehicle in focus, hubs or not, out of those that are loaded. */
export function useNearbyHubs(): NearbyHub[] {
  const geofences = useGeofences();
  const loc = useVehicleValue('last_state.loc', useCurrentVehicleId());
  // The search builds a new array each time. Passed on as it is, it would run the effect in
  // NearbyHubs, which depends on the list, after every render.
  return useSameContent(findNearbyHubs(geofences, toCoordinateOfFix(loc)));
}
