import { useDispatch, useStore } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import type { AccountRecord } from '@/core/records/account';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { notifyAccount } from '@/features/customers/accounts/state/notifyAccount';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';

/** The account whose notification preferences are being edited. */
export function useCurrentNotificationsAccount() {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const currentAccountId = useStateAtPath('notifyAccount.currentAccountId') ?? '';
  const currentAccount = useStateAtPath('notifyAccount.currentAccount') ?? null;

  const setCurrentAccountId = (id: string) => void dispatch(notifyAccount.actions.setCurrentAccountId(id));
  const setCurrentAccount = (account: AccountRecord | null) =>
    void dispatch(notifyAccount.actions.setCurrentAccount(account));

  /** A failure leaves the account as it was, and so does an answer that comes after another was chosen. */
  async function loadAccount(id: string | null | undefined): Promise<void> {
    if (!id) return;
    const account = (await getAccountListAPI({ accIds: [id] }).catch(() => undefined))?.accounts[0];
    const chosenId = store.getState().notifyAccount?.currentAccountId || id;
    if (account && chosenId === id) setCurrentAccount(account);
  }

  async function reloadCurrentAccount(): Promise<void> {
    if (currentAccountId) await loadAccount(currentAccountId);
    else void loadAccount(getConfig().accountId);
  }

  return {
    currentAccountId,
    currentAccount,
    setCurrentAccountId,
    setCurrentAccount,
    loadAccount,
    reloadCurrentAccount,
  };
}
