import type { AxiosProgressEvent } from 'axios';
import { getConfig } from '@/core/config/configStore';
import { getCommonHeaders, type Headers, TOKEN_HEADER } from './headers';
import { saveExportFile } from './saveExportFile';
import { sendToBackEnd } from './sendToBackEnd';
import { guardSession } from './sessionGuard';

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
  onDownloadProgress?: (event: AxiosProgressEvent) => void;
  /** The answer is a file: it is saved under `fileName`, and given as a blob. */
  exportAsFile?: boolean;
  fileName?: string;
}

/** The back end knows these addresses as "…?&token=…&acc_id=…", or after a query of their own. */
function withSession(url: string, { token, accountId }: PostOptions): string {
  const tokenPart = token ? `&token=${encodeURIComponent(token)}` : '';
  const accountPart = accountId ? `&acc_id=${encodeURIComponent(accountId)}` : '';
  const start = (tokenPart || accountPart) && !url.includes('?') ? '?' : '';
  return `${url}${start}${tokenPart}${accountPart}`;
}

/** Rejects on every failure; an answer that says no resolves, and the caller looks at its code. */
export async function httpPost<Body>(url: string, options: PostOptions): Promise<Body> {
  const checkSession = guardSession(url, options.token);
  const target = withSession(url, options);
  const headerToken = getConfig().token;
  const { data } = await sendToBackEnd<Body>({
    method: 'POST',
    url: target,
    data: options.body,
    signal: options.signal,
    timeout: options.timeout,
    onDownloadProgress: options.onDownloadProgress,
    ...(options.exportAsFile && { responseType: 'blob' }),
    headers: {
      ...(headerToken && !target.includes('token=') ? { [TOKEN_HEADER]: headerToken } : {}),
      Accept: 'application/json',
      'Content-Type': 'application/json',
      ...getCommonHeaders(),
      ...options.headers,
    },
  });
  if (options.exportAsFile && data instanceof Blob) {
    await saveExportFile({ data }, options.fileName).catch((refusal: unknown) => {
      checkSession(refusal);
      throw refusal;
    });
  }
  checkSession(data);
  return data;
}
