import { isAnyOf } from '@reduxjs/toolkit';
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
  { dispatch, getState, isOver, signal }: Run,
) {
  const { refreshAccountState, callDealersList, ...query } = body;
  const request = callDealersList ? getDealerships : accountPages.ask;
  try {
    const answer = await request({ stage: OPEN_STAGES, ...query, signal });
    const accounts = normalizeAccountList(answer);
    // What is asked for one account's sake is no page of the list, which goes on where it was.
    const paging = query.accountId ? getState().accountList?.paging : answer.paging;
    dispatch(accountsListSuccess(accounts, { paging }));
    dispatch(handleSubscriptionLoader({ key: 'fetchedAccounts', value: true }));

    const { user } = getConfig();
    if (refreshAccountState || isOver() || user?.type !== 'customer' || !user.accountId) return;
    setConfig({ accountId: user.accountId, account: accounts.entities.accounts?.[user.accountId] });
  } catch (failure) {
    if (!isCancelled(failure)) dispatch(accountsListFailed(failure));
  }
}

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
  // A restart ends a plain request too, whose page would otherwise land among the search's results.
  latest(
    { match: isAnyOf(accountList, debouncedAccountList) },
    (action, run) => accountList.match(action) && accountsList(action, run),
  ),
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
      const { result } = await getAccountConfigAPI(signal);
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
