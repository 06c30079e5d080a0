import { AxiosHeaders, type AxiosResponse } from 'axios';
import { isE2eTestRun } from '@/core/env/variants';
import { RequestError, type RequestOptions, sendRequest } from './client';
import { getCommonHeaders, TOKEN_HEADER } from './headers';
import { withQuery } from './query';

/** Tools that drive the app wait for the platform's own requests, and see no others. */
async function sendPlainly<Body>({
  method,
  url = '',
  data,
  headers,
  responseType,
}: RequestOptions): Promise<AxiosResponse<Body>> {
  // Some requests name their session by that header alone.
  const token = !url.includes('token=') && headers?.[TOKEN_HEADER];
  const response = await fetch(token ? withQuery(url, { token: String(token) }) : url, {
    method,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...getCommonHeaders() },
    body: typeof data === 'string' ? data : JSON.stringify(data),
  });
  const { ok, status, statusText } = response;
  if (!ok) throw new RequestError(`Request failed with status code ${status}`, undefined, status);
  const body = await (responseType === 'blob' ? response.blob() : response.json());
  return { data: body, status, statusText, headers: {}, config: { headers: new AxiosHeaders() } };
}

/** In an automated run a request has no token header, retries or limit, and can't be cancelled. */
export const sendToBackEnd = isE2eTestRun ? sendPlainly : sendRequest;
