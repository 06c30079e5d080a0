import { getConfig } from '@/core/config/configStore';
import { loggedOutError } from '@/core/http/client';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import { withQuery } from '@/core/http/query';
import { onSessionEnd, watchSession } from '@/core/http/sessionEra';
import type { UserRecord } from '@/core/records/user';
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
onSessionEnd(() => {
  lastUpdate = Promise.resolve();
});

async function post({ body, onSaved, profile }: UserUpdate, hasSessionEnded: () => boolean) {
  const { baseUrl, token, accountId, user } = getConfig();
  if (hasSessionEnded() || !user) throw loggedOutError();

  const url = `${baseUrl}v2/user/update`;
  // Without a limit, one dead connection would hold back all later updates.
  const request = { body: stripTemplateSeries(body(user)), timeout: WAIT_LIMIT };
  const answer = await (profile
    ? httpPost<UpdateUserAnswer>(withQuery(url, profile), {
        ...request,
        headers: { 'Accept-Language': profile.lang },
      })
    : httpPost<UpdateUserAnswer>(`${url}?`, { ...request, token, accountId }));
  requireSuccess(answer);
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
