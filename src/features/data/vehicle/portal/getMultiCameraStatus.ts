/*
 * Sends the camera ids in one request and hands back the answer as received. A missing or empty
 * list throws before any request is made.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';

/** Which of these cameras are online. */
export async function getMultiCameraStatus({
  ids,
  signal,
}: {
  ids?: readonly string[];
  signal?: AbortSignal;
}) {
  if (!ids?.length) throw new Error('ids is required');
  return getOwn<ResponseEnvelope<Record<string, unknown>>>(
    'camera/isonline',
    { ids },
    { without: 'account', signal },
  );
}
