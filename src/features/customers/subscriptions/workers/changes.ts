import { executeJobAPI } from '@/core/shared/executeJob';
import { every, latest } from '@/core/store/workers';
import { showSnackbar } from '@/ui/controls/snackbar';
import { revertCancellation } from '../api/revertCancellation';
import { updateVehiclesVisiblity } from '../api/updateVehiclesVisiblity';
import {
  cancelSubscriptionFailed,
  cancelSubscriptions,
  cancelSubscriptionsSuccess,
  revertCancelSubscriptionFailed,
  revertCancelSubscriptions,
  revertCancelSubscriptionsSuccess,
  selectCancellation,
  subscriptionsCancelled,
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

  every(cancelSubscriptions, async ({ payload }, { dispatch, getState }) => {
    const isAwaited = () => selectCancellation(getState()).job === payload;
    try {
      const answer = await executeJobAPI({ body: payload });
      dispatch(subscriptionsCancelled());
      if (isAwaited()) dispatch(cancelSubscriptionsSuccess(answer));
    } catch (error) {
      if (isAwaited()) dispatch(cancelSubscriptionFailed(error));
      else showSnackbar("Couldn't cancel subscriptions", { color: 'critical' });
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
