import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { UserRecord } from '@/core/records/user';

export interface UserByTokenAnswer extends ResponseEnvelope {
  user?: UserRecord;
}

/** The user behind a session token; an expired token is refused without the alert that other requests raise. */
export async function getUserByTokenAPI(session: {
  token: string | null;
  baseUrl?: string;
}): Promise<UserByTokenAnswer> {
  if (!session.token) throw new Error('Please provide correct token');
  const answer = await getOwn<UserByTokenAnswer>(
    `v2/user/getbytoken/${encodeURIComponent(session.token)}`,
    {},
    { as: { baseUrl: session.baseUrl }, without: 'session', timeout: WAIT_LIMIT },
  );
  // The back end's own, which never travel back.
  delete answer.user?.attributes;
  return answer;
}
