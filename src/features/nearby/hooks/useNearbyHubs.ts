import { toCoordinate } from '@/core/geo/toCoordinate';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { findNearest } from '@/features/geofences/findNearest';
import { useGeofences } from '@/features/geofences/hooks/useGeofences';
import type { NearbyHub } from '@/features/geofences/types';

const COUNT = 5;

/** The geofences nearest to the vehicle in focus, hubs or not, out of those that are loaded. */
export function useNearbyHubs(): NearbyHub[] {
  const geofences = useGeofences();
  // Older trackers spell the coordinates out.
  const loc: Partial<Record<'lat' | 'lng' | 'latitude' | 'longitude', unknown>> =
    useVehicleValue('last_state.loc', useCurrentVehicleId()) || {};
  const position = toCoordinate({ lat: loc.lat || loc.latitude, lng: loc.lng || loc.longitude });
  const nearest = position ? findNearest(geofences, position, COUNT) : [];
  return nearest.map(({ geofence, distance }) => ({ ...geofence, distanceFromVehicle: distance }));
}
