import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { UserRecord } from '@/core/records/user';
import type { ActiveSessionRecord } from '../types';
import { storeSession } from './storeSession';

interface TempTokenLogin {
  user: UserRecord;
  token: string;
  accountId?: string;
  msg?: string;
}

function requireIds(sessionIds: string[] | undefined): void {
  if (!sessionIds) throw new Error('Please pass the valid value for all the parameters :  sessionIds');
}

/** Where the signed-in person is signed in. */
export async function getActiveSessionsAPI(signal?: AbortSignal): Promise<ActiveSessionRecord[]> {
  const { baseUrl, token } = getConfig();
  const answer = await httpGet<ResponseEnvelope<ActiveSessionRecord[]>>(`${baseUrl}v2/user/active_sessions`, {
    token,
    signal,
  });
  const { result } = requireSuccess(answer);
  return Array.isArray(result) ? result.filter(Boolean) : [];
}

export async function logoutSessionsAfterLoginAPI({ sessionIds }: { sessionIds: string[] }): Promise<void> {
  requireIds(sessionIds);
  const { baseUrl, token } = getConfig();
  const url = `${baseUrl}v2/user/logout_sessions_after_login?`;
  requireSuccess(
    await httpPost<ResponseEnvelope>(url, {
      token,
      body: { sessions_to_logout: sessionIds },
      timeout: WAIT_LIMIT,
    }),
  );
}

/** Ends the sessions that block a login; the answer signs the person in. */
export async function logoutSessionsBeforeLoginAPI({
  sessionIds,
  tempToken,
}: {
  sessionIds: string[];
  tempToken: string;
}): Promise<TempTokenLogin> {
  requireIds(sessionIds);
  const { baseUrl } = getConfig();
  const url = `${baseUrl}v2/user/logout_sessions_before_login?`;
  const answer = await httpPost<ResponseEnvelope<TempTokenLogin>>(url, {
    body: { temp_user_token: tempToken, sessions_to_logout: sessionIds },
    timeout: WAIT_LIMIT,
  });
  const { result } = requireSuccess(answer);
  return { ...result, ...(await storeSession({ ...result, baseUrl })) };
}
