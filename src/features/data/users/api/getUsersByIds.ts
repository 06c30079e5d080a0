import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { UserRecord } from '@/core/records/user';

/** Ids that the back end doesn't know are left out. */
export async function getUsersByIds(ids: readonly string[]): Promise<UserRecord[]> {
  const answer = await postOwn<ResponseEnvelope<(UserRecord | null)[] | null>>('v2/user/getbyids', { ids });
  return dropNulls(answer.result) ?? [];
}
