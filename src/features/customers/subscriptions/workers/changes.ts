import { executeJobAPI } from '@/core/shared/executeJob';
import { every, save } from '@/core/store/workers';
import { revertCancellation } from '../api/revertCancellation';
import { updateVehiclesVisiblity } from '../api/updateVehiclesVisiblity';
import {
  cancelSubscriptionFailed,
  cancelSubscriptions,
  cancelSubscriptionsSuccess,
  revertCancelSubscriptionFailed,
  revertCancelSubscriptions,
  revertCancelSubscriptionsSuccess,
  subscriptionsCancelled,
  updateVehicleVisiblity,
  updateVehicleVisiblityFailed,
  updateVehicleVisiblitySuccess,
} from '../state/subscriptions';

export const changeVisibility = save(
  updateVehicleVisiblity,
  { failureText: ({ payload: { target } }) => `Couldn't enable or disable the ${target ?? 'vehicle'}s` },
  async ({ payload }, { dispatch }) => {
    try {
      await updateVehiclesVisiblity(payload);
      dispatch(updateVehicleVisiblitySuccess());
    } catch (error) {
      dispatch(updateVehicleVisiblityFailed(error));
      throw error;
    }
  },
);

export const cancelWorker = save(
  cancelSubscriptions,
  { failureText: "Couldn't cancel subscriptions", oneAtATime: true },
  async ({ payload }, { dispatch }) => {
    try {
      const answer = await executeJobAPI({ body: payload });
      dispatch(subscriptionsCancelled());
      dispatch(cancelSubscriptionsSuccess(answer));
    } catch (error) {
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
