import { useUpdateNearestGeofence } from '@/features/maps/nearby/hooks/useUpdateNearestGeofence';

/** A component of its own, so that live positions don't redraw the page. */
export function NearestGeofenceUpdater() {
  useUpdateNearestGeofence();
  return null;
}
