import { isUnanswered } from '@/core/http/isUnanswered';
import { WAIT_LIMIT } from '@/core/http/limits';
import { latest, type Run } from '@/core/store/workers';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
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

/** Nothing where the account can't be read. */
const readAccount = (accountId: string) =>
  getAccountListAPI({ accIds: [accountId], getCheckedInUser: true, timeout: WAIT_LIMIT }).then(
    ({ accounts }) => accounts.find(({ id }) => id === accountId),
    () => undefined,
  );

/** The call that may have been carried out, as text: without an answer nor a look at the account nobody knows. */
let unclear: string | undefined;

async function checkinSaga({ payload }: ReturnType<typeof checkin>, { dispatch, isOver }: Run) {
  const { type, accountId, userId, onSuccess, onError } = payload;
  const isCheckout = type === 'checkout';
  const call = JSON.stringify([isCheckout, accountId, userId]);
  try {
    const result = await checkinApi(payload);
    unclear = undefined;
    if (isOver()) return;
    dispatch(checkinSuccess(result));
    // The account's card follows its record, and only a search would fetch that again.
    dispatch(setCheckedInUser(accountId, isCheckout ? undefined : userId));
    const visit = isCheckout ? result?.user_activity?.[0] : undefined;
    if (visit) onSuccess?.({ checkinTime: visit.start_timestamp, checkoutTime: visit.end_timestamp });
    else onSuccess?.();
  } catch (failure) {
    // It may have been carried out all the same, or from another phone.
    const account = await readAccount(accountId);
    // A second try is refused where the first one was carried out.
    const mayBeDone = isUnanswered(failure) || unclear === call;
    unclear = mayBeDone && !account ? call : undefined;
    if (account) dispatch(setCheckedInUser(accountId, account.user_checked_in ?? undefined));
    const isDone = account && (account.user_checked_in === userId) !== isCheckout;
    if (isDone && mayBeDone) {
      dispatch(checkinSuccess(null));
      if (!isOver()) onSuccess?.();
    } else {
      dispatch(checkinFailed(failure));
      if (!isOver()) onError?.(failure);
    }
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
