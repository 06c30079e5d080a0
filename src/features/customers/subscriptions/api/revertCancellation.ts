import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';

export async function revertCancellation(itemIds: readonly string[]) {
  const { baseUrl, token } = getConfig();
  const url = `${baseUrl}subscription/revert_cancel?`;
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { token, body: { item_ids: itemIds } }));
}
