import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import type { UserRecord } from '@/core/records/user';

/** Saves the signed-in user's record on the server. */
export async function updateUserAPI({ body }: { body: Partial<UserRecord> }): Promise<ResponseEnvelope> {
  const { baseUrl, token, accountId } = getConfig();
  const answer = await httpPost<ResponseEnvelope>(`${baseUrl}v2/user/update?`, { token, accountId, body });
  return requireSuccess(answer);
}
