import { getConfig, setConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { isRecord } from '@/core/shared/isRecord';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { latest, type Run } from '@/core/store/workers';
import { handleSubscriptionLoader } from '@/features/customers/subscriptions/state/reminders';
import { accountPages } from '@/features/data/accountList/api/accountList';
import { fetchDealershipAccounts } from '@/features/data/accountList/api/dealershipAccounts';
import {
  accountList,
  accountsListFailed,
  accountsListSuccess,
  debouncedAccountList,
} from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import {
  type AccountListAnswer,
  type AccountListQuery,
  OPEN_STAGES,
} from '@/features/data/accountList/types';
import { getAccountConfigAPI } from './api/accountConfig';
import { getCurrentFromLocalStorage, setCurrentAccount } from './state/account';
import {
  fetchAccountConfig,
  fetchAccountConfigFailure,
  fetchAccountConfigSuccess,
} from './state/accountConfig';

async function getDealerships(query: AccountListQuery): Promise<AccountListAnswer> {
  const { status, accounts, result } = await fetchDealershipAccounts(query, query.signal);
  return { status, accounts, paging: result?.paging ?? { isLastPage: true } };
}

async function accountsList(
  { body = {} }: Pick<ReturnType<typeof accountList>, 'body'>,
  { dispatch, isOver, signal }: Run,
) {
  const { refreshAccountState, callDealersList, ...query } = body;
  const byId = Boolean(query.accountId);
  const request = callDealersList ? getDealerships : accountPages.ask;
  try {
    const answer = await request({ stage: OPEN_STAGES, ...query, signal });
    const accounts = normalizeAccountList(answer);
    dispatch(accountsListSuccess(accounts, { paging: answer.paging, byId }));
    dispatch(handleSubscriptionLoader({ key: 'fetchedAccounts', value: true }));

    const { user } = getConfig();
    if (refreshAccountState || isOver() || user?.type !== 'customer' || !user.accountId) return;
    setConfig({ accountId: user.accountId, account: accounts.entities.accounts?.[user.accountId] });
  } catch (failure) {
    if (!isCancelled(failure)) dispatch(accountsListFailed(failure, { byId }));
  }
}

/** One account is asked for beside a page, not in its place. */
const plainRequests = (byId: boolean) =>
  latest(
    {
      match: (action): action is ReturnType<typeof accountList | typeof debouncedAccountList> =>
        // A new search ends a plain request too, or that one's accounts would land among the search's results.
        debouncedAccountList.match(action) ||
        (accountList.match(action) && Boolean(action.body?.accountId) === byId),
    },
    (action, run) => accountList.match(action) && accountsList(action, run),
  );

/** Nothing where the device holds no account, or something else under its key. */
async function readStoredAccount() {
  try {
    const stored: unknown = JSON.parse(
      (await getConfig().storage?.getItem(STORAGE_KEYS.CURRENT_ACCOUNT)) ?? 'null',
    );
    return isRecord(stored) && typeof stored.id === 'string' ? { ...stored, id: stored.id } : undefined;
  } catch {
    return undefined;
  }
}

export const accountWorkers = [
  plainRequests(false),
  plainRequests(true),
  latest(debouncedAccountList, accountsList),

  latest(getCurrentFromLocalStorage, async (_action, { dispatch, isOver }) => {
    const account = await readStoredAccount();
    if (!account || isOver()) return;
    setConfig({ accountId: account.id });
    dispatch(setCurrentAccount(account));
  }),

  latest(fetchAccountConfig, async (_action, { dispatch, isOver, signal }) => {
    const { accountId } = getConfig();
    if (!accountId) return;
    try {
      const { result } = await getAccountConfigAPI({ signal });
      if (isOver() || getConfig().accountId !== accountId) return;
      if (!result) {
        dispatch(fetchAccountConfigFailure("API response is missing 'result' or is invalid."));
        return;
      }
      setConfig({ accountConfig: result });
      dispatch(fetchAccountConfigSuccess(result));
    } catch (failure) {
      dispatch(fetchAccountConfigFailure(failure));
    }
  }),
];
