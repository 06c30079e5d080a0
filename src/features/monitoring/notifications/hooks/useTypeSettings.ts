import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { updateUserNotification } from '../api/updateUserNotification';
import { getDisableAllBody, getRows, rowWith, withAccountTypes } from '../typeSettings';
import type { NotificationTypeSetting } from '../types';
import { useAlertUser } from './useAlertUser';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';

/** One user's channels for every alert type in one account: the app's own account, unless the staff chose another. */
export function useTypeSettings() {
  const { user, changeUser } = useAlertUser();
  const ownAccountId = useCurrentAccountIdInConfig();
  const {
    currentAccountId: accountId,
    currentAccount: account,
    setCurrentAccountId,
    loadAccount,
    reloadCurrentAccount,
  } = useCurrentNotificationsAccount();

  const [isLoading, setLoading] = useState(!accountId && Boolean(ownAccountId));
  const chooseAccount = useEffectEvent((id: string) => {
    void loadAccount(id).then(() => setLoading(false));
    setCurrentAccountId(id);
  });
  useEffect(() => {
    if (!accountId && ownAccountId) chooseAccount(ownAccountId);
  }, [accountId, ownAccountId]);

  // What was just saved shows at once, until the user or the account has been read again.
  const [saved, setSaved] = useState<{ user: unknown; account: unknown; rows: NotificationTypeSetting[] }>();
  const rows =
    saved && saved.user === user && saved.account === account ? saved.rows : getRows(user, account);

  const changeValueHandler = (changed: NotificationTypeSetting) =>
    setSaved({
      user,
      account,
      rows: rows.map((row) => (row.name === changed.name ? { ...row, ...changed } : row)),
    });

  async function disableAll(): Promise<void> {
    if (!user) return;
    const types = rows.map(({ name }) => name);
    try {
      await updateUserNotification({ accountId, body: getDisableAllBody({ user, accountId }, types) });
    } catch {
      return;
    }
    setSaved({ user, account, rows: types.map((type) => rowWith(type, [])) });
    await reloadCurrentAccount();
    changeUser((held) => withAccountTypes(held, accountId, []));
  }

  return { user, isLoading, rows, changeValueHandler, disableAll };
}
