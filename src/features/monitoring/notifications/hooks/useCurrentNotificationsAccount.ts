import { useDispatch, useStore } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import { WAIT_LIMIT } from '@/core/http/limits';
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

  /** Changes the copy as it is by now: it may have been read again during a slow save. */
  function changeAccount(change: (held: AccountRecord) => AccountRecord): void {
    const held = store.getState().notifyAccount?.currentAccount;
    if (held && held.id === currentAccount?.id) setCurrentAccount(change(held));
  }

  /** The account as it is now. The copy takes it over, unless another choice or a save has overtaken the answer. */
  async function readAccount(id: string): Promise<AccountRecord> {
    const before = store.getState().notifyAccount?.currentAccount;
    const [account] = (await getAccountListAPI({ accIds: [id], timeout: WAIT_LIMIT })).accounts;
    if (!account) throw new Error(`The account list lacks the account ${id}`);
    const now = store.getState().notifyAccount;
    if (now?.currentAccount === before && (now?.currentAccountId || id) === id) setCurrentAccount(account);
    return account;
  }

  /** A failure leaves the account as it was. */
  async function loadAccount(id: string | null | undefined): Promise<void> {
    if (id) await readAccount(id).catch(() => {});
  }

  const reloadCurrentAccount = () => loadAccount(currentAccountId || getConfig().accountId);

  return {
    currentAccountId,
    currentAccount,
    setCurrentAccountId,
    setCurrentAccount,
    changeAccount,
    readAccount,
    loadAccount,
    reloadCurrentAccount,
  };
}
