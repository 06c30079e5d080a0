import { getConfig } from '@/core/config/configStore';
import { isUnanswered } from '@/core/http/isUnanswered';
import { sendOnce } from '@/core/http/sendOnce';
import { executeJobAPI } from '@/core/shared/executeJob';
import { every, save } from '@/core/store/workers';
import { findCancelled, isVisibilityChanged } from '../api/findChanged';
import { revertCancellation } from '../api/revertCancellation';
import { updateVehiclesVisiblity } from '../api/updateVehiclesVisiblity';
import {
  cancelSubscriptionFailed,
  cancelSubscriptions,
  cancelSubscriptionsSuccess,
  revertCancelSubscriptionFailed,
  revertCancelSubscriptions,
  revertCancelSubscriptionsSuccess,
  subscriptionsChanged,
  updateVehicleVisiblity,
  updateVehicleVisiblityFailed,
  updateVehicleVisiblitySuccess,
} from '../state/subscriptions';
import type { CancellationJob, VisibilityChange } from '../types';

interface InAccount<Change> {
  change: Change;
  /** A push may have led on to another account before the answer is given up. */
  accountId: string | null | undefined;
}

const sendVisibility = sendOnce(
  async ({ change }: InAccount<VisibilityChange>) => {
    await updateVehiclesVisiblity(change);
    return true;
  },
  async ({ change, accountId }) => (await isVisibilityChanged(change, accountId)) || undefined,
);

const sendCancellation = sendOnce(
  ({ change: body, accountId }: InAccount<CancellationJob>) => executeJobAPI({ body, accountId }),
  async ({ change, accountId }) => (await findCancelled(change.input.item_ids, accountId)) && {},
);

export const changeVisibility = save(
  updateVehicleVisiblity,
  {
    failureText: ({ payload: { vehicles, target = 'vehicle' } }) =>
      `Something went wrong while ${vehicles.disable.length > 0 ? 'disabling' : 'enabling'} ${target}s`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      await sendVisibility({ change: payload, accountId: getConfig().accountId });
      dispatch(updateVehicleVisiblitySuccess());
    } catch (error) {
      if (isUnanswered(error)) dispatch(subscriptionsChanged());
      dispatch(updateVehicleVisiblityFailed(error));
      throw error;
    }
  },
);

export const cancelWorker = save(
  cancelSubscriptions,
  { failureText: 'Something went wrong while cancelling subscriptions', oneAtATime: true },
  async ({ payload }, { dispatch }) => {
    try {
      const answer = await sendCancellation({ change: payload, accountId: getConfig().accountId });
      dispatch(subscriptionsChanged());
      dispatch(cancelSubscriptionsSuccess(answer));
    } catch (error) {
      if (isUnanswered(error)) dispatch(subscriptionsChanged());
      dispatch(cancelSubscriptionFailed(error));
      throw error;
    }
  },
);

export const changeWorkers = [
  changeVisibility,
  cancelWorker,
  every(revertCancelSubscriptions, async ({ payload }, { dispatch }) => {
    try {
      dispatch(revertCancelSubscriptionsSuccess(await revertCancellation(payload.itemIds)));
    } catch (error) {
      dispatch(revertCancelSubscriptionFailed(error));
    }
  }),
];
