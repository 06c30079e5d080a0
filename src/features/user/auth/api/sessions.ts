import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { WAIT_LIMIT } from '@/core/http/limits';
import { postOwn } from '@/core/http/postOwn';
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
  const answer = await getOwn<ResponseEnvelope<ActiveSessionRecord[]>>(
    'v2/user/active_sessions',
    {},
    { without: 'account', signal },
  );
  const { result } = answer;
  return Array.isArray(result) ? result.filter(Boolean) : [];
}

export async function logoutSessionsAfterLoginAPI({ sessionIds }: { sessionIds: string[] }): Promise<void> {
  requireIds(sessionIds);
  await postOwn<ResponseEnvelope>(
    'v2/user/logout_sessions_after_login',
    { sessions_to_logout: sessionIds },
    { without: 'account', timeout: WAIT_LIMIT },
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
  const answer = await postOwn<ResponseEnvelope<TempTokenLogin>>(
    'v2/user/logout_sessions_before_login',
    { temp_user_token: tempToken, sessions_to_logout: sessionIds },
    { without: 'session', timeout: WAIT_LIMIT },
  );
  const { result } = answer;
  return { ...result, ...(await storeSession({ ...result, baseUrl })) };
}
