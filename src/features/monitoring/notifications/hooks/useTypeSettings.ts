import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getDisableAllBody, getRows, rowWith, withAccountTypes, withSavedRows } from '../typeSettings';
import type { NotificationTypeSetting } from '../types';
import { useAlertUser } from './useAlertUser';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';
import { useTypeUpdate } from './useTypeUpdate';

/** One user's channels for every alert type in one account: the app's own account, unless the staff chose another. */
export function useTypeSettings() {
  const update = useTypeUpdate();
  const { user, changeUser } = useAlertUser();
  const ownAccountId = useCurrentAccountIdInConfig();
  const {
    currentAccountId: accountId,
    currentAccount: account,
    setCurrentAccountId,
    changeAccount,
    loadAccount,
    reloadCurrentAccount,
  } = useCurrentNotificationsAccount();

  const [isLoading, setLoading] = useState(!account);
  async function readAccount(): Promise<void> {
    const id = accountId || ownAccountId;
    if (id) setCurrentAccountId(id);
    setLoading(true);
    await loadAccount(id);
    setLoading(false);
  }
  const readFirst = useEffectEvent(() => {
    if (!account) void readAccount();
  });
  useEffect(() => readFirst(), []);

  // The copies hold what was saved, should the account not be read again.
  function showSaved(saved: readonly NotificationTypeSetting[]): void {
    const userId = user?.id;
    if (userId) changeAccount((held) => withSavedRows(held, userId, saved));
    void reloadCurrentAccount();
  }

  // Without the account every type would read "off", and a save from there would make it so.
  const rows = account ? getRows(user, account) : [];

  async function disableAll(): Promise<void> {
    if (!user) return;
    const types = rows.map(({ name }) => name);
    if (!(await update(types, (subject) => getDisableAllBody(subject, types)))) return;
    changeUser((held) => withAccountTypes(held, accountId, []));
    showSaved(types.map((type) => rowWith(type, [])));
  }

  return {
    user,
    rows,
    isLoading: isLoading && !account,
    tryAgain: isLoading || account ? undefined : () => void readAccount(),
    changeValueHandler: (row: NotificationTypeSetting) => showSaved([row]),
    disableAll,
  };
}
