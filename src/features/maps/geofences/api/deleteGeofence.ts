import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { withQuery } from '@/core/http/query';

export async function deleteGeofenceAPI({ geofenceId }: { geofenceId: string }) {
  const { accountId } = getConfig();
  const acc_id = String(accountId);
  return postOwn<ResponseEnvelope>(
    withQuery(pathOf`account/${acc_id}/remove/geofences?`, { acc_id }),
    { geofences: [geofenceId] },
    { without: 'account' },
  );
}
