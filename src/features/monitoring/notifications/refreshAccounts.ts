import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { accountList } from '@/features/data/accountList/state/accountList';

/** Not while the account list shows a search, among whose results the answer would land. */
export function refreshAccounts({ dispatch, getState }: Store<AppState>): void {
  if (!getState().accountSearch?.searchQuery) dispatch(accountList());
}
