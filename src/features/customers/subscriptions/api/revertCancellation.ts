/*
 * Posts the given item ids to have their cancellation taken back, and returns the answer
 * unchanged.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';

export async function revertCancellation(itemIds: readonly string[]) {
  return postOwn<ResponseEnvelope>(
    'subscription/revert_cancel',
    { item_ids: itemIds },
    { without: 'account' },
  );
}
