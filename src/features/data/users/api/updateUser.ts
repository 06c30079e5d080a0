import { getConfig } from '@/core/config/configStore';
import { loggedOutError } from '@/core/http/client';
import { isSessionExpired, NoAnswerError, type ResponseEnvelope } from '@/core/http/envelope';
import { WAIT_LIMIT } from '@/core/http/limits';
import { postOwn } from '@/core/http/postOwn';
import { withQuery } from '@/core/http/query';
import { onSessionEnd, watchSession } from '@/core/http/sessionEra';
import type { UserRecord } from '@/core/records/user';
import { getUserByTokenAPI } from '@/features/services/session/api/getUserByToken';
import { stripTemplateSeries } from '../userObjects';

export interface UpdateUserAnswer extends ResponseEnvelope {
  user?: UserRecord & { __updated_fields?: Record<string, unknown> };
}

interface UserUpdate {
  /** Makes the record to post from the one that the back end has when this update's turn has come. */
  body: (fresh: UserRecord) => Partial<UserRecord>;
  /** The profile names an account and a language of its own. */
  profile?: { acc_id: string; lang: string };
}

let lastUpdate: Promise<unknown> = Promise.resolve();
onSessionEnd(() => {
  lastUpdate = Promise.resolve();
});

/** As the back end has it now. It stays out of the configuration, where a change of the user asks for another update. */
export async function readOwnUser(): Promise<UserRecord> {
  const { user } = await getUserByTokenAPI({ token: getConfig().token });
  if (!user) throw new NoAnswerError();
  return user;
}

/** An expired session is told by the post, not by the read: so the post goes out, with the record that the app holds. */
function takeHeldRecord(failure: unknown): UserRecord {
  const { user } = getConfig();
  if (!isSessionExpired(failure) || !user) throw failure;
  return user;
}

async function post({ body, profile }: UserUpdate, hasSessionEnded: () => boolean) {
  if (hasSessionEnded()) throw loggedOutError();
  const fresh = await readOwnUser().catch(takeHeldRecord);
  // Without a limit, one dead connection would hold back all later updates.
  return postOwn<UpdateUserAnswer>(
    profile ? withQuery('v2/user/update', profile) : 'v2/user/update',
    stripTemplateSeries(body(fresh)),
    {
      timeout: WAIT_LIMIT,
      ...(profile && { without: 'session', headers: { 'Accept-Language': profile.lang } }),
    },
  );
}

/**
 * Saves fields of the signed-in user. A post carries the whole record, so it is read afresh each time, or what another
 * phone has changed would be undone; and posts queue, or one would undo what it overlaps.
 */
export function updateUserAPI(update: UserUpdate): Promise<UpdateUserAnswer> {
  const hasSessionEnded = watchSession();
  const answer = lastUpdate.then(() => post(update, hasSessionEnded));
  lastUpdate = answer.catch(() => {});
  return answer;
}
