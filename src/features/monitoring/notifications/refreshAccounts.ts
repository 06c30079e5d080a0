import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { accountsListSuccess } from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import { OPEN_STAGES } from '@/features/data/accountList/types';

/** Reads the accounts' names and rules again. Nobody has asked for the list itself, so a failure leaves it as it was. */
export async function refreshAccounts({ dispatch, getState }: Store<AppState>): Promise<void> {
  const answer = await getAccountListAPI({ stage: OPEN_STAGES }).catch(() => undefined);
  // While the list shows a search, the answer would land among its results.
  if (answer && !getState().accountSearch?.searchQuery)
    dispatch(accountsListSuccess(normalizeAccountList(answer), answer));
}
