import { requireSuccess } from './envelope';
import { type OwnSession, sessionOf } from './getOwn';
import { httpPost, type PostOptions } from './httpPost';
import { WAIT_LIMIT } from './limits';

type Options = OwnSession & Omit<PostOptions, 'token' | 'accountId' | 'body'>;

/** Writes to our own back end. Throws what isn't a success, unless the caller takes a refusal as an answer. */
export async function postOwn<Answer>(
  path: string,
  body?: PostOptions['body'],
  { as, without, takesRefusal, timeout = WAIT_LIMIT, ...options }: Options & { takesRefusal?: boolean } = {},
): Promise<Answer> {
  const { baseUrl, ...session } = sessionOf({ as, without });
  const answer = await httpPost<Answer>(baseUrl + path, { ...session, body, timeout, ...options });
  return takesRefusal ? answer : requireSuccess(answer);
}
