import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import type { GeofenceObject } from '@/features/data/geofenceList/types';

export async function updateGeofence(body: GeofenceObject) {
  const { baseUrl, token, accountId } = getConfig();
  return requireSuccess(
    await httpPost<ResponseEnvelope>(`${baseUrl}v2/geofence/update?`, { token, accountId, body }),
  );
}
