import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { ifAny, withQuery } from '@/core/http/query';
import type { NearestGeofenceOptions, NearestGeofences } from '@/features/data/geofenceList/types';

export async function getNearestGeofenceDistanceAPI(options: NearestGeofenceOptions) {
  const { baseUrl, token, accountId } = getConfig();
  const url = withQuery(`${baseUrl}vehicle/getnearestgeofencedistance`, {
    acc_id: ifAny(options.accountId || accountId),
    lastloc: options.lastloc,
    geofence_count: options.geofenceCount,
    distance: options.distance,
    use_geokdbush: true,
  });
  return requireSuccess(
    await httpPost<ResponseEnvelope<NearestGeofences>>(url, { token, body: { vids: options.vids } }),
  );
}
