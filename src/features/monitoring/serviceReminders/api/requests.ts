import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { type QueryValue, withQuery } from '@/core/http/query';
import { withoutSessionOverrides } from '@/core/http/withoutSessionOverrides';

/** The back end wants the double quotes. */
export const description = (isWanted?: boolean) => (isWanted ? '"true"' : undefined);

export async function read<Answer>(
  path: string,
  query: Record<string, QueryValue>,
  overrides: ConfigOverrides,
) {
  const { baseUrl, token, accountId } = getConfig(overrides);
  return requireSuccess(await httpGet<Answer>(withQuery(baseUrl + path, query), { token, accountId }));
}

/** The body is posted whole, but a form's field that happens to be named `baseUrl` or `token` redirects nothing. */
export async function write<Result>(path: string, body: object & ConfigOverrides) {
  const { baseUrl, token, accountId } = getConfig(withoutSessionOverrides(body));
  return requireSuccess(
    await httpPost<ResponseEnvelope<Result | null>>(`${baseUrl}${path}?`, { token, accountId, body }),
  );
}
