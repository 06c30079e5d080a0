import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { GeofenceObject } from '@/features/data/geofenceList/types';

export async function updateGeofence(body: GeofenceObject) {
  return postOwn<ResponseEnvelope>('v2/geofence/update', body);
}
