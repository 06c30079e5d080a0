/*
 * Finds out, by reading the subscription list again, whether a requested change has taken effect.
 * The check on visibility reads once, the one on cancellation repeats its read at intervals. Both
 * demand a confirmation for every id, so an id that the list doesn't contain counts as not changed
 * yet.
 */
import { poll } from '@/core/http/poll';
import type { AccountId } from '@/core/http/sendOnce';
import { PICKER_STATUSES } from '../pickerRows';
import { getItemId, isCancelled } from '../subscriptionItem';
import type { SubscriptionStatus, VisibilityChange } from '../types';
import { accountListQuery, getSubscriptionListAPI } from './getSubscriptionList';

async function readItems(accountId: AccountId, status: readonly SubscriptionStatus[]) {
  const query = { ...accountListQuery(accountId), accountId, status, targetExists: true };
  return (await getSubscriptionListAPI(query)).result ?? [];
}

/** Whether vehicles are enabled and disabled as was asked. */
export async function isVisibilityChanged(
  { vehicles: { enable, disable } }: VisibilityChange,
  accountId: AccountId,
): Promise<boolean> {
  // `areAll` is true for an empty list of ids, so a change that only enables isn't held up by its
  // empty `disable`.
  const items = await readItems(accountId, PICKER_STATUSES.inactive);
  const areAll = (isEnabled: boolean, ids: readonly string[]) =>
    ids.every((id) =>
      items.some(({ target_id, vehicle }) => target_id === id && vehicle?.is_enabled === isEnabled),
    );
  return areAll(true, enable) && areAll(false, disable);
}

const CANCELLATION_READS = 3;
const READ_INTERVAL = 3000;

/** Gives true once the subscriptions are cancelled, for which their job may need a moment. */
export const findCancelled = (itemIds: readonly string[], accountId: AccountId) =>
  poll(
    async () => {
      const items = await readItems(accountId, ['due', 'inactive']);
      // A due item counts only if `isCancelled` says so, an inactive one in any case. The
      // comparison relies on the small letters that `getSubscriptionListAPI` gives to each status.
      const cancelled = items
        .filter((item) => item.status === 'inactive' || isCancelled(item))
        .map(getItemId);
      // With ids a and b and only a cancelled, `every` gives false and the read yields undefined,
      // so a read gives true or nothing.
      return itemIds.every((id) => cancelled.includes(id)) || undefined;
    },
    { every: READ_INTERVAL, reads: CANCELLATION_READS },
  );
