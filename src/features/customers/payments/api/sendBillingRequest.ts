import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { sendRequest } from '@/core/http/client';
import { isSuccess, NoAnswerError, type ResponseEnvelope } from '@/core/http/envelope';
import type { Headers } from '@/core/http/headers';
import { withQuery } from '@/core/http/query';

interface BillingRequest {
  /** With a body it is a POST. */
  body?: object;
  headers?: Headers;
  timeout?: number;
}

/**
 * These endpoints take the token in the query and no account id. Nothing is sent twice. A refusal is thrown as
 * `{ data: envelope }`: the whole response would carry the token into the store and to analytics.
 */
export async function sendBillingRequest<Result>(
  path: string,
  { body, headers, timeout }: BillingRequest,
  overrides?: ConfigOverrides,
): Promise<Result | null | undefined> {
  const { baseUrl, token } = getConfig(overrides);
  const { data } = await sendRequest<ResponseEnvelope<Result | null>>({
    method: body ? 'POST' : 'GET',
    url: withQuery(baseUrl + path, { token }),
    data: body,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
    timeout,
  });
  // What has no status is somebody else's answer, such as a proxy's, and no refusal.
  if (data?.status?.code === undefined) throw new NoAnswerError();
  if (!isSuccess(data)) throw { data };
  return data.result;
}
