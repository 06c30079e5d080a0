import { getConfig } from '@/core/config/configStore';
import { sendRequest } from './client';
import { isSessionExpired } from './envelope';
import { getCommonHeaders, type Headers } from './headers';
import { TOKEN_HEADER } from './httpGet';
import { showAlert } from './sessionAlert';

export interface PostOptions {
  token?: string | null;
  accountId?: string | null;
  /** A record, or JSON text that is sent as it is. */
  body?: object | string;
  /** These win over the common headers. */
  headers?: Headers;
  signal?: AbortSignal;
  /** Milliseconds; none unless given. */
  timeout?: number;
}

/** The back end wants "…?&token=…&acc_id=…", so callers end their URL with "?" or with a query of their own. */
function withSession(url: string, { token, accountId }: PostOptions): string {
  const tokenPart = token ? `&token=${encodeURIComponent(token)}` : '';
  const accountPart = accountId ? `&acc_id=${encodeURIComponent(accountId)}` : '';
  return `${url}${tokenPart}${accountPart}`;
}

/** Rejects on every failure; an answer that says no resolves, and the caller looks at its code. */
export async function httpPost<Body>(url: string, options: PostOptions): Promise<Body> {
  const target = withSession(url, options);
  const headerToken = getConfig().token;
  const { data } = await sendRequest<Body>({
    method: 'POST',
    url: target,
    data: options.body,
    signal: options.signal,
    timeout: options.timeout,
    headers: {
      ...(headerToken && !target.includes('token=') ? { [TOKEN_HEADER]: headerToken } : {}),
      Accept: 'application/json',
      'Content-Type': 'application/json',
      ...getCommonHeaders(),
      ...options.headers,
    },
  });
  if (isSessionExpired(data) && !url.includes('v2/user/getbytoken')) showAlert();
  return data;
}
