import type { AxiosProgressEvent, AxiosResponse } from 'axios';
import { getConfig } from '@/core/config/configStore';
import { ASSETS_URL } from '@/core/env/constants';
import { isCancelled } from './client';
import { dropGoneRecords } from './dropGoneRecords';
import { getCommonHeaders, TOKEN_HEADER } from './headers';
import { withQuery } from './query';
import { sendToBackEnd } from './sendToBackEnd';
import { guardSession } from './sessionGuard';

export interface GetOptions {
  token?: string | null;
  accountId?: string | null;
  pnum?: number;
  psize?: number;
  requestIndex?: number;
  onDownloadProgress?: (event: AxiosProgressEvent) => void;
  /** Milliseconds; 0 means none. */
  timeout?: number;
  signal?: AbortSignal;
  retryCount?: number;
}

/** The token stays out of the headers when the address carries one, and on the way to the picture host. */
const carriesTokenHeader = (url: string) =>
  !url.includes('token=') && !(ASSETS_URL !== '' && url.startsWith(ASSETS_URL));

function sendGet<Body>(url: string, options: GetOptions): Promise<AxiosResponse<Body>> {
  const { requestIndex, pnum, psize, token, accountId, timeout, ...rest } = options;
  const headers = getCommonHeaders();
  const headerToken = token || getConfig().token;
  if (headerToken && carriesTokenHeader(url)) headers[TOKEN_HEADER] = headerToken;

  return sendToBackEnd<Body>({
    ...rest,
    ...(timeout ? { timeout } : {}),
    method: 'GET',
    url: withQuery(url, { requestIndex, pnum, psize, token, acc_id: accountId }),
    headers,
  });
}

/**
 * Failures other than a cancellation resolve with nothing; callers find out when they read the envelope.
 * With `fullResponse` the whole HTTP answer comes back and nobody looks at the session.
 */
export async function httpGet<Body>(url: string, options?: GetOptions): Promise<Body | undefined>;
export async function httpGet<Body>(
  url: string,
  options: GetOptions & { fullResponse: true },
): Promise<AxiosResponse<Body> | undefined>;
export async function httpGet<Body>(
  url: string,
  { fullResponse, ...options }: GetOptions & { fullResponse?: boolean } = {},
): Promise<Body | AxiosResponse<Body> | undefined> {
  const checkSession = guardSession(url, options.token);
  try {
    const response = await sendGet<Body>(url, options);
    if (fullResponse) return response;
    checkSession(response.data);
    dropGoneRecords(response.data);
    return response.data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    return undefined;
  }
}
