import { isAnyOf } from '@reduxjs/toolkit';
import { getConfig, setConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { isSuccess } from '@/core/http/envelope';
import { asFailure } from '@/core/http/failure';
import { isRecord } from '@/core/shared/isRecord';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { normalizeAccounts } from '@/core/store/normalise';
import { latest, type Run } from '@/core/store/workers';
import { handleSubscriptionLoader } from '@/features/customers/subscriptions/state/reminders';
import { accountPages, getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { fetchDealershipAccounts } from '@/features/data/accountList/api/dealershipAccounts';
import {
  accountList,
  accountsListFailed,
  accountsListSuccess,
  dealersList,
  debouncedAccountList,
} from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import {
  type AccountListAnswer,
  type AccountListQuery,
  OPEN_STAGES,
} from '@/features/data/accountList/types';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { getAccountConfigAPI } from './api/accountConfig';
import { getEldSigninUrlAPI } from './api/eldSigninUrl';
import {
  getCurrentFromLocalStorage,
  getEldUrl,
  getEldUrlFailed,
  getEldUrlSuccess,
  setCurrentAccount,
} from './state/account';
import {
  fetchAccountConfig,
  fetchAccountConfigFailure,
  fetchAccountConfigSuccess,
} from './state/accountConfig';
import { accountSearch, accountSearchFailed, accountSearchSuccess } from './state/accountSearch';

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

async function accountSearchHandler({ body }: ReturnType<typeof accountSearch>, { dispatch, signal }: Run) {
  try {
    dispatch(
      accountSearchSuccess(normalizeAccounts(await getAccountListAPI({ ...body, psize: 10, signal }))),
    );
  } catch (failure) {
    dispatch(accountSearchFailed(failure));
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
  latest(accountSearch, accountSearchHandler),

  latest(dealersList, async ({ body }, { dispatch, signal }) => {
    try {
      const answer = await getAccountListAPI({ stage: OPEN_STAGES, ...body, signal });
      dispatch(accountsListSuccess(normalizeAccountList(answer), { concat: true }));
    } catch (failure) {
      dispatch(accountsListFailed(failure));
    }
  }),

  latest(getCurrentFromLocalStorage, async (_action, { dispatch, isOver }) => {
    const account = await readStoredAccount();
    if (!account || isOver()) return;
    setConfig({ accountId: account.id });
    dispatch(setCurrentAccount(account));
  }),

  latest(getEldUrl, async (_action, { dispatch }) => {
    try {
      const answer = await getEldSigninUrlAPI();
      if (!isSuccess(answer)) throw answer;
      dispatch(getEldUrlSuccess(answer?.data?.signin_url));
    } catch (failure) {
      const message = asFailure(failure).message || 'Fetching ELD url failed.';
      const anchorOrigin = { vertical: 'top', horizontal: 'center' } as const;
      dispatch(getEldUrlFailed(message));
      dispatch(setSnackbarObj(snackbarMessageGenerator({ message, severity: 'error', anchorOrigin })));
    }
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
