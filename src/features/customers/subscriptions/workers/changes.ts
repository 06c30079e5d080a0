import { executeJobAPI } from '@/core/shared/executeJob';
import { latest } from '@/core/store/workers';
import { revertCancellation } from '../api/revertCancellation';
import { updateVehiclesVisiblity } from '../api/updateVehiclesVisiblity';
import {
  cancelSubscriptionFailed,
  cancelSubscriptions,
  cancelSubscriptionsSuccess,
  revertCancelSubscriptionFailed,
  revertCancelSubscriptions,
  revertCancelSubscriptionsSuccess,
  updateVehicleVisiblity,
  updateVehicleVisiblityFailed,
  updateVehicleVisiblitySuccess,
} from '../state/subscriptions';

/** None of these requests gets its run's signal: what was sent is carried out, whoever still waits for it. */
export const changeWorkers = [
  latest(updateVehicleVisiblity, async ({ payload }, { dispatch }) => {
    try {
      await updateVehiclesVisiblity(payload);
      dispatch(updateVehicleVisiblitySuccess());
    } catch (error) {
      dispatch(updateVehicleVisiblityFailed(error));
    }
  }),

  latest(cancelSubscriptions, async ({ payload }, { dispatch }) => {
    try {
      dispatch(cancelSubscriptionsSuccess(await executeJobAPI({ body: payload })));
    } catch (error) {
      dispatch(cancelSubscriptionFailed(error));
    }
  }),

  latest(revertCancelSubscriptions, async ({ payload }, { dispatch }) => {
    try {
      dispatch(revertCancelSubscriptionsSuccess(await revertCancellation(payload.itemIds)));
    } catch (error) {
      dispatch(revertCancelSubscriptionFailed(error));
    }
  }),
];
