import { isUnanswered } from '@/core/http/isUnanswered';
import { WAIT_LIMIT } from '@/core/http/limits';
import { sendOnce } from '@/core/http/sendOnce';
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
import type { CheckinRequest } from './types';

/** Who is checked in to an account, if anybody. */
async function findCheckedIn(accountId: string): Promise<string | undefined> {
  const { accounts } = await getAccountListAPI({
    accIds: [accountId],
    getCheckedInUser: true,
    timeout: WAIT_LIMIT,
  });
  const account = accounts.find(({ id }) => id === accountId);
  if (!account) throw new Error("The account isn't open to the user.");
  return account.user_checked_in ?? undefined;
}

const isCheckout = ({ type }: CheckinRequest) => type === 'checkout';

/**
 * The back end refuses to check anybody in or out twice, so a lost answer is looked up before the next try. The body
 * differs at each try, by its time and place: account and user tell that it is the same visit.
 */
const call = sendOnce(
  async (request: CheckinRequest) => ({
    result: await checkinApi(request),
    checkedIn: isCheckout(request) ? undefined : request.userId,
  }),
  async (request) => {
    const checkedIn = await findCheckedIn(request.accountId);
    return (checkedIn === request.userId) !== isCheckout(request) && { result: null, checkedIn };
  },
  (request) => [isCheckout(request), request.accountId, request.userId],
);

async function checkinSaga({ payload }: ReturnType<typeof checkin>, { dispatch, isOver }: Run) {
  const { accountId, onSuccess, onError } = payload;
  // The account's card follows its record, and only a search would fetch that again.
  const noteCheckedIn = (userId: string | undefined) => void dispatch(setCheckedInUser(accountId, userId));
  try {
    const { result, checkedIn } = await call(payload);
    noteCheckedIn(checkedIn);
    dispatch(checkinSuccess(result));
    if (isOver()) return;
    const visit = isCheckout(payload) ? result?.user_activity?.[0] : undefined;
    if (visit) onSuccess?.({ checkinTime: visit.start_timestamp, checkoutTime: visit.end_timestamp });
    else onSuccess?.();
  } catch (failure) {
    // It may have been refused because the visit was begun or ended from another phone.
    if (!isUnanswered(failure)) await findCheckedIn(accountId).then(noteCheckedIn, () => {});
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
