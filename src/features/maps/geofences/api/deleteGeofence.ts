import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';

export async function deleteGeofenceAPI({ geofenceId }: { geofenceId: string }) {
  const { baseUrl, token, accountId } = getConfig();
  const acc_id = String(accountId);
  const url = withQuery(baseUrl + pathOf`account/${acc_id}/remove/geofences?`, { acc_id });
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { token, body: { geofences: [geofenceId] } }));
}
