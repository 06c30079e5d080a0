import axios, { type AxiosResponse } from 'axios';
import { saveFile } from '@/platform/files';
import { isCancelled, loggedOutError, toRequestError } from './client';
import { failWhenSilent } from './failWhenSilent';
import { withQuery } from './query';
import { rejectRefusal } from './rejectRefusal';
import { watchSession } from './sessionEra';

interface DownloadOptions {
  token?: string | null;
  accountId?: string | null;
  method?: 'GET' | 'POST';
  body?: object;
  headers?: Record<string, string>;
  responseType?: 'blob' | 'arraybuffer';
  /** "sheet" when empty. */
  fileName?: string;
  file_type?: string;
}

/** Fetches a file without the app's headers and keeps it in the download folder; `save: false` hands it over instead. */
export async function downloadFile(url: string, options: DownloadOptions): Promise<true>;
export async function downloadFile<Data>(
  url: string,
  options: DownloadOptions & { save: false },
): Promise<AxiosResponse<Data>>;
export async function downloadFile(
  url: string,
  options: DownloadOptions & { save?: boolean },
): Promise<true | AxiosResponse> {
  const { token, accountId, method = 'GET', body, responseType = 'blob', file_type = 'xlsx' } = options;
  const hasSessionEnded = watchSession();
  try {
    const response = await failWhenSilent((watch) =>
      axios.request({
        ...watch,
        method,
        url: withQuery(url, { token, acc_id: accountId }),
        data: body,
        headers: options.headers,
        responseType,
      }),
    );
    await rejectRefusal(response.data);
    if (hasSessionEnded()) throw loggedOutError();
    if (options.save === false) return response;
    await saveFile(`${options.fileName || 'sheet'}-${Date.now()}.${file_type}`, response.data);
    return true;
  } catch (error) {
    throw isCancelled(error) ? error : toRequestError(error);
  }
}
