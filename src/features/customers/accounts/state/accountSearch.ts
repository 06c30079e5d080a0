import { createAction } from '@reduxjs/toolkit';
import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { type AccountListState, initialListState } from '@/features/data/accountList/state/accountList';
import type { AccountListQuery } from '@/features/data/accountList/types';

export type ChosenDealer = AccountRecord & { accountId?: string; displayName?: string };

/** Its list is that of `accountSearch`, which no screen uses yet: the account screen searches the account list itself. */
export interface AccountSearchState extends AccountListState {
  /** The text in the account screen's search field. */
  searchQuery: string;
  /** The dealers whose vehicles a maker's fleet map shows. */
  selectedAccounts: ChosenDealer[] | null;
}

interface FoundAccounts {
  result: { accounts: string[] };
  entities: { accounts?: Record<string, AccountRecord> };
}

export const accountSearch = flatAction('account/ACCOUNT_SEARCH', (body?: AccountListQuery) => ({ body }));
export const accountSearchSuccess = flatAction(
  'account/ACCOUNT_SEARCH_SUCCESS',
  (accounts: FoundAccounts) => ({ accounts }),
);
export const accountSearchFailed = flatAction('account/ACCOUNT_SEARCH_FAILED', (error: unknown) => ({
  error,
}));
export const setSearchQuery = flatAction('account/SET_SEARCH_QUERY', (query: string) => ({ query }));
export const setSelectedAccount = createAction<readonly ChosenDealer[]>('account/SET_SELECTED_ACCOUNTS');

const initialSearchState: AccountSearchState = {
  ...initialListState,
  searchQuery: '',
  selectedAccounts: null,
};

const on = casesOf<AccountSearchState>();

export const accountSearchReducer = caseReducer(initialSearchState, [
  on(accountSearch, () => ({ fetching: true, fetched: false, error: null })),
  on(accountSearchSuccess, ({ hashedAccounts }, { accounts: { result, entities } }) => ({
    fetching: false,
    fetched: true,
    error: null,
    list: result.accounts,
    hashedAccounts: { ...hashedAccounts, ...entities.accounts },
  })),
  on(accountSearchFailed, (_state, { error }) => ({ fetching: false, fetched: false, error, list: [] })),
  on(setSearchQuery, (_state, { query }) => ({ searchQuery: query })),
  on(setSelectedAccount, (_state, { payload }) => ({ selectedAccounts: [...payload] })),
]);
