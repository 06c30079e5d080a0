import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import type { UserRecord } from '@/core/records/user';

/** Ids that the back end doesn't know are left out. */
export async function getUsersByIds(ids: readonly string[]): Promise<UserRecord[]> {
  const { baseUrl, token, accountId } = getConfig();
  const answer = await httpPost<ResponseEnvelope<UserRecord[] | null>>(`${baseUrl}v2/user/getbyids?`, {
    token,
    accountId,
    body: { ids },
  });
  return requireSuccess(answer).result ?? [];
}
