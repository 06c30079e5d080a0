import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { postOwn } from '@/core/http/postOwn';
import type { QueryValue } from '@/core/http/query';
import { withoutSessionOverrides } from '@/core/http/withoutSessionOverrides';

/** The back end wants the double quotes. */
export const description = (isWanted?: boolean) => (isWanted ? '"true"' : undefined);

export async function read<Answer>(
  path: string,
  query: Record<string, QueryValue>,
  overrides: ConfigOverrides,
) {
  return getOwn<Answer>(path, query, { as: overrides });
}

/** The body is posted whole, but a form's field that happens to be named `baseUrl` or `token` redirects nothing. */
export async function write<Result>(path: string, body: object & ConfigOverrides) {
  return postOwn<ResponseEnvelope<Result | null>>(`${path}`, body, { as: withoutSessionOverrides(body) });
}
