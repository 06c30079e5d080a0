import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import { ifAny, withQuery } from '@/core/http/query';
import type { NearestGeofenceOptions, NearestGeofences } from '@/features/data/geofenceList/types';

export async function getNearestGeofenceDistanceAPI(options: NearestGeofenceOptions) {
  const { accountId } = getConfig();
  return postOwn<ResponseEnvelope<NearestGeofences>>(
    withQuery('vehicle/getnearestgeofencedistance', {
      acc_id: ifAny(options.accountId || accountId),
      lastloc: options.lastloc,
      geofence_count: options.geofenceCount,
      distance: options.distance,
      use_geokdbush: true,
    }),
    { vids: options.vids },
    { without: 'account' },
  );
}
