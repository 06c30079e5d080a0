import type { GeofenceRecord } from '@/features/data/geofenceList/types';

/** In any case, anywhere in the name. A geofence without one shows only while nothing is searched for. */
export function findByName(geofences: GeofenceRecord[], text: string): GeofenceRecord[] {
  const wanted = text.toLowerCase();
  return wanted ? geofences.filter(({ tag }) => tag?.toLowerCase().includes(wanted)) : geofences;
}
