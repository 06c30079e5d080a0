import { createAction } from '@reduxjs/toolkit';
import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';

export type ChosenDealer = AccountRecord & { accountId?: string; displayName?: string };

export interface AccountSearchState {
  /** The dealers whose vehicles a maker's fleet map shows. */
  selectedAccounts: ChosenDealer[] | null;
}

export const setSelectedAccount = createAction<readonly ChosenDealer[]>('account/SET_SELECTED_ACCOUNTS');

const on = casesOf<AccountSearchState>();

export const accountSearchReducer = caseReducer<AccountSearchState>({ selectedAccounts: null }, [
  on(setSelectedAccount, (_state, { payload }) => ({ selectedAccounts: [...payload] })),
]);
