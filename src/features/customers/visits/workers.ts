import { latest, type Run } from '@/core/store/workers';
import { setCheckedInUser } from '@/features/data/accountList/state/accountList';
import { checkinApi } from './api/checkin';
import { getDevicesCount } from './api/devicesCount';
import {
  checkin,
  checkinFailed,
  checkinSuccess,
  getDeviceCount,
  getDeviceCountFailed,
  getDeviceCountSuccess,
} from './state/amCheckin';

async function checkinSaga({ payload }: ReturnType<typeof checkin>, { dispatch, isOver }: Run) {
  const { type, accountId, userId, onSuccess, onError } = payload;
  const isCheckout = type === 'checkout';
  try {
    const result = await checkinApi(payload);
    if (isOver()) return;
    dispatch(checkinSuccess(result));
    // The account's card follows its record, and only a search would fetch that again.
    dispatch(setCheckedInUser(accountId, isCheckout ? undefined : userId));
    const visit = isCheckout ? result?.user_activity?.[0] : undefined;
    if (visit) onSuccess?.({ checkinTime: visit.start_timestamp, checkoutTime: visit.end_timestamp });
    else onSuccess?.();
  } catch (failure) {
    dispatch(checkinFailed(failure));
    if (!isOver()) onError?.(failure);
  }
}

async function getDeviceCountSaga({ payload }: ReturnType<typeof getDeviceCount>, { dispatch, signal }: Run) {
  try {
    dispatch(getDeviceCountSuccess(await getDevicesCount(payload, signal)));
  } catch {
    dispatch(getDeviceCountFailed());
  }
}

export const watchCheckin = latest(checkin, checkinSaga);
export const watchDeviceCount = latest(getDeviceCount, getDeviceCountSaga);
