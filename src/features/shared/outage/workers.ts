/*
 * Runs the status request for the actions of `./state/infraStatus`: the outcome goes to the store
 * first, then to the caller's callback unless `isOver()` is true.
 */
import { every } from '@/core/store/workers';
import { getInfraStatusAPI } from './api/infraStatus';
import { getInfraStatus, getInfraStatusFailed, getInfraStatusSuccess } from './state/infraStatus';

export const watchGetInfraStatus = every(getInfraStatus, async ({ payload }, { dispatch, isOver }) => {
  try {
    const data = await getInfraStatusAPI(payload.service);
    dispatch(getInfraStatusSuccess(data));
    if (!isOver()) payload.onSuccess?.(data);
  } catch (failure) {
    dispatch(getInfraStatusFailed(failure));
    if (!isOver()) payload.onFailure?.(failure);
  }
});
