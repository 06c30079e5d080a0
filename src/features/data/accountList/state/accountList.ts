import type { Paging } from '@/core/http/fetchAllPages';
import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import type { AccountListQuery } from '../types';
import type { NormalisedAccounts } from './normalizeAccountList';

export interface AccountListState {
  fetching: boolean;
  fetched: boolean;
  error: unknown;
  list: string[];
  /** Only grows: an account that was once fetched stays readable. */
  hashedAccounts: Record<string, AccountRecord>;
  paging?: Paging;
}

interface ListBody extends AccountListQuery {
  /** Only the list is wanted: the account that the user works in stays as it is. */
  refreshAccountState?: boolean;
}

export const accountList = flatAction('account/GET_ACCOUNT_LIST', (body?: ListBody) => ({ body }));
export const accountsListSuccess = flatAction(
  'account/GET_ACCOUNT_LIST_SUCCESS',
  (accounts: NormalisedAccounts, { paging }: { paging?: Paging } = {}) => ({ accounts, paging }),
);
export const accountsListFailed = flatAction('account/GET_ACCOUNT_LIST_FAILED', (error: unknown) => ({
  error,
}));

/** Makes the user's own account the one that they work in. */
export const selectOwnAccount = flatAction('account/SELECT_OWN_ACCOUNT');

const initialListState: AccountListState = {
  fetching: false,
  fetched: false,
  error: null,
  list: [],
  hashedAccounts: {},
};

const on = casesOf<AccountListState>();

export const accountListReducer = caseReducer(initialListState, [
  on(accountList, () => ({ fetching: true, fetched: false, error: null })),
  on(accountsListSuccess, ({ list, hashedAccounts }, { accounts: { result, entities }, paging }) => ({
    fetching: false,
    fetched: true,
    error: null,
    list: [...new Set([...list, ...result.accounts])],
    hashedAccounts: { ...hashedAccounts, ...entities.accounts },
    paging,
  })),
  on(accountsListFailed, (_state, { error }) => ({ fetching: false, fetched: false, error, list: [] })),
]);
