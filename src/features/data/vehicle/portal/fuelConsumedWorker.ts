/*
 * Requests the fuel total for `getTotalFuelConsumed` and dispatches either the figures or the
 * failure. An answer without `data` is stored as an empty object and counts as a success.
 */
import { latest } from '@/core/store/workers';
import {
  getTotalFuelConsumed,
  getTotalFuelConsumedFailed,
  getTotalFuelConsumedSuccess,
} from './emissionsActions';
import { getTotalFuelConsumedAPI } from './getTotalFuelConsumed';

export const fuelConsumedWorker = latest(getTotalFuelConsumed, async ({ body }, { dispatch, signal }) => {
  try {
    const { data = {} } = await getTotalFuelConsumedAPI({ signal, ...body });
    dispatch(getTotalFuelConsumedSuccess(data));
  } catch (failure) {
    dispatch(getTotalFuelConsumedFailed(failure));
  }
});
