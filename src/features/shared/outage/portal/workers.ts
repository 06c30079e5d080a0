/*
 * Turns `getInfraStatus` into a request and dispatches its outcome. The store hears of it even
 * when `isOver()` is true; the caller's callbacks are then left out.
 */
import { every } from '@/core/store/workers';
import { getInfraStatusAPI } from './infraStatusRequests';
import { getInfraStatus, getInfraStatusFailed, getInfraStatusSuccess } from './infraStatusState';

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
