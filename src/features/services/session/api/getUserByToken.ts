import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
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
  const { baseUrl } = getConfig({ baseUrl: session.baseUrl });
  const url = `${baseUrl}v2/user/getbytoken/${encodeURIComponent(session.token)}`;
  return requireSuccess(await httpGet<UserByTokenAnswer>(url, { timeout: WAIT_LIMIT }));
}
