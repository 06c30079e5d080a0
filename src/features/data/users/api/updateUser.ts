import { getConfig, setConfig } from '@/core/config/configStore';
import { loggedOutError } from '@/core/http/client';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { isUnanswered } from '@/core/http/isUnanswered';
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
  /** The record to post, made from the signed-in user's as it is when this update's turn has come. */
  body: (user: UserRecord) => Partial<UserRecord>;
  /** Called before the next update is made: the place to put the saved record into the configuration. */
  onSaved?: (answer: UpdateUserAnswer) => void;
  /** The profile names an account and a language of its own. */
  profile?: { acc_id: string; lang: string };
}

let lastUpdate: Promise<unknown> = Promise.resolve();
/** An update got no answer, and may have been done: one made from the record as it was before would undo it. */
let isRecordOld = false;
onSessionEnd(() => {
  lastUpdate = Promise.resolve();
  isRecordOld = false;
});

async function readRecord(): Promise<void> {
  const { user } = await getUserByTokenAPI({ token: getConfig().token });
  if (user) setConfig({ user });
  isRecordOld = false;
}

async function post({ body, onSaved, profile }: UserUpdate, hasSessionEnded: () => boolean) {
  if (isRecordOld && !hasSessionEnded()) await readRecord();
  const { user } = getConfig();
  if (hasSessionEnded() || !user) throw loggedOutError();

  // Without a limit, one dead connection would hold back all later updates.
  const answer = await postOwn<UpdateUserAnswer>(
    profile ? withQuery('v2/user/update', profile) : 'v2/user/update',
    stripTemplateSeries(body(user)),
    {
      timeout: WAIT_LIMIT,
      ...(profile && { without: 'session', headers: { 'Accept-Language': profile.lang } }),
    },
  ).catch(async (failure: unknown) => {
    isRecordOld = isUnanswered(failure) && !hasSessionEnded();
    if (isRecordOld) await readRecord().catch(() => {});
    throw failure;
  });
  onSaved?.(answer);
  return answer;
}

/** Saves the signed-in user's record. Each post carries all of it and would undo one that it overlaps, so they queue. */
export function updateUserAPI(update: UserUpdate): Promise<UpdateUserAnswer> {
  const hasSessionEnded = watchSession();
  const answer = lastUpdate.then(() => post(update, hasSessionEnded));
  lastUpdate = answer.catch(() => {});
  return answer;
}
