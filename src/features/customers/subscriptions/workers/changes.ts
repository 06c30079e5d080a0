import { isUnanswered } from '@/core/http/isUnanswered';
import { sendOnce } from '@/core/http/sendOnce';
import { executeJobAPI } from '@/core/shared/executeJob';
import { every, save } from '@/core/store/workers';
import { findCancelled, isVisibilityChanged } from '../api/findChanged';
import { revertCancellation } from '../api/revertCancellation';
import { updateVehiclesVisiblity } from '../api/updateVehiclesVisiblity';
import {
  cancellationDropped,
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

const sendVisibility = sendOnce(async (change: VisibilityChange) => {
  await updateVehiclesVisiblity(change);
  return true;
}, isVisibilityChanged);

const sendCancellation = sendOnce(
  (body: CancellationJob, accountId) => executeJobAPI({ body, accountId }),
  async ({ input }, accountId) => (await findCancelled(input.item_ids, accountId)) && {},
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
      await sendVisibility(payload);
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
  async ({ payload }, { dispatch, getState }) => {
    try {
      const answer = await sendCancellation(payload);
      dispatch(subscriptionsChanged());
      dispatch(cancelSubscriptionsSuccess(answer));
    } catch (error) {
      const asked = getState().subscriptions?.askedToCancel ?? [];
      // A second try may be refused because the first one is being carried out: what was asked for twice stays cancelled.
      const refused = payload.input.item_ids.filter((id) => asked.indexOf(id) === asked.lastIndexOf(id));
      dispatch(isUnanswered(error) ? subscriptionsChanged() : cancellationDropped(refused));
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
      const answer = await revertCancellation(payload.itemIds);
      dispatch(cancellationDropped(payload.itemIds));
      dispatch(revertCancelSubscriptionsSuccess(answer));
    } catch (error) {
      dispatch(revertCancelSubscriptionFailed(error));
    }
  }),
];
