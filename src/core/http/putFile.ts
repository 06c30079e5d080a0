import { upload } from '@/platform/uploads';
import type { UploadContent, UploadOptions } from '@/platform/uploads/types';
import { cancelTokenSource } from './cancelSource';
import { loggedOutError, RequestError } from './client';
import { watchSession } from './sessionEra';
import { watchStall } from './watchStall';

/** A large file may take long on a poor connection, but not so long without a byte going out. */
const STALL_LIMIT = 60_000;

/**
 * Sends content to a presigned address: without the session's headers, and once. Rejects unless the host took it. The
 * address is a credential, so no error names it.
 */
export async function putFile(
  url: string,
  content: UploadContent,
  { contentType, onProgress }: Omit<UploadOptions, 'signal'> = {},
): Promise<void> {
  const logout = cancelTokenSource.signal;
  const hasSessionEnded = watchSession();
  const transfer = new AbortController();
  const abort = () => transfer.abort();
  const stall = watchStall(STALL_LIMIT, abort);
  logout.addEventListener('abort', abort);

  const status = await upload(url, content, {
    contentType,
    signal: transfer.signal,
    onProgress: (progress) => {
      stall.move();
      onProgress?.(progress);
    },
  }).catch(() => undefined);
  stall.end();
  logout.removeEventListener('abort', abort);

  if (hasSessionEnded()) throw loggedOutError();
  if (status === undefined) throw new RequestError('Network Error');
  if (status < 200 || status > 299)
    throw new RequestError(`Request failed with status code ${status}`, undefined, status);
}
