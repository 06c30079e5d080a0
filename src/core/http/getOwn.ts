import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { requireSuccess } from './envelope';
import { type GetOptions, httpGet } from './httpGet';
import { type QueryEntry, type QueryValue, withQuery } from './query';

export interface OwnSession {
  /** Asks in another session or account than the current one; only what is set counts. */
  as?: Omit<ConfigOverrides, 'storage'>;
  /** The query names the session and its account, unless the endpoint wants neither of them or no account. */
  without?: 'account' | 'session';
}

/** What the query of a request to our own back end says of the session. */
export function sessionOf({ as, without }: OwnSession) {
  const { baseUrl, token, accountId } = getConfig(as);
  return {
    baseUrl,
    token: without === 'session' ? undefined : token,
    accountId: without ? undefined : accountId,
  };
}

export type Query = Record<string, QueryValue> | QueryEntry[];

type Options = OwnSession & Omit<GetOptions, 'token' | 'accountId'>;

/** Reads from our own back end. Throws what isn't a success, unless the caller takes a refusal as an answer. */
export async function getOwn<Answer>(path: string, query?: Query, options?: Options): Promise<Answer>;
export async function getOwn<Answer>(
  path: string,
  query: Query | undefined,
  options: Options & { takesRefusal: true },
): Promise<Answer | undefined>;
export async function getOwn<Answer>(
  path: string,
  query: Query = {},
  { as, without, takesRefusal, ...options }: Options & { takesRefusal?: boolean } = {},
): Promise<Answer | undefined> {
  const { baseUrl, ...session } = sessionOf({ as, without });
  const answer = await httpGet<Answer>(withQuery(baseUrl + path, query), { ...session, ...options });
  return takesRefusal ? answer : requireSuccess(answer);
}
