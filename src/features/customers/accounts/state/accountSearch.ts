import { createAction } from '@reduxjs/toolkit';
import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { type AccountListState, initialListState } from '@/features/data/accountList/state/accountList';
import { searchCases } from '../portal/cases';

export type ChosenDealer = AccountRecord & { accountId?: string; displayName?: string };

/** Its list is that of `accountSearch`, which no screen uses yet: the account screen searches the account list itself. */
export interface AccountSearchState extends AccountListState {
  /** The text in the account screen's search field. */
  searchQuery: string;
  /** The dealers whose vehicles a maker's fleet map shows. */
  selectedAccounts: ChosenDealer[] | null;
}

export const setSearchQuery = flatAction('account/SET_SEARCH_QUERY', (query: string) => ({ query }));
export const setSelectedAccount = createAction<readonly ChosenDealer[]>('account/SET_SELECTED_ACCOUNTS');

const initialSearchState: AccountSearchState = {
  ...initialListState,
  searchQuery: '',
  selectedAccounts: null,
};

const on = casesOf<AccountSearchState>();

export const accountSearchReducer = caseReducer(initialSearchState, [
  on(setSearchQuery, (_state, { query }) => ({ searchQuery: query })),
  on(setSelectedAccount, (_state, { payload }) => ({ selectedAccounts: [...payload] })),
  ...searchCases,
]);
