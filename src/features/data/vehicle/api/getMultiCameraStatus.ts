import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';

/** Which of these cameras are online. */
export async function getMultiCameraStatus({
  ids,
  signal,
}: {
  ids?: readonly string[];
  signal?: AbortSignal;
}) {
  if (!ids?.length) throw new Error('ids is required');
  const { baseUrl, token } = getConfig();
  const url = withQuery(`${baseUrl}camera/isonline`, { ids });
  return requireSuccess(await httpGet<ResponseEnvelope<Record<string, unknown>>>(url, { token, signal }));
}
