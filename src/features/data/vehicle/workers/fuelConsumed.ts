/*
 * Fetches the total fuel consumed and stores the answer's data or the failure.
 */
import { latest } from '@/core/store/workers';
import { getTotalFuelConsumedAPI } from '../api/getTotalFuelConsumed';
import {
  getTotalFuelConsumed,
  getTotalFuelConsumedFailed,
  getTotalFuelConsumedSuccess,
} from '../state/actions/emissions';

export const fuelConsumedWorker = latest(getTotalFuelConsumed, async ({ body }, { dispatch, signal }) => {
  try {
    // A signal in body replaces the worker's own. The default covers only undefined; null data
    // goes through as null.
    const { data = {} } = await getTotalFuelConsumedAPI({ signal, ...body });
    dispatch(getTotalFuelConsumedSuccess(data));
  } catch (failure) {
    dispatch(getTotalFuelConsumedFailed(failure));
  }
});
