import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setAlertUser } from '@/features/data/users/state/user';
import { updateUserNotification } from '../api/updateUserNotification';
import { getDisableAllBody, getRows, rowWith, withAccountTypes } from '../typeSettings';
import type { NotificationTypeSetting } from '../types';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';

/** One user's channels for every alert type in one account: the app's own account, unless the staff chose another. */
export function useTypeSettings() {
  const dispatch = useDispatch();
  const user = useStateAtPath('user.currentAlertUser') ?? null;
  const ownAccountId = useCurrentAccountIdInConfig();
  const {
    currentAccountId: accountId,
    currentAccount: account,
    setCurrentAccountId,
    loadAccount,
    reloadCurrentAccount,
  } = useCurrentNotificationsAccount();

  const chooseAccount = useEffectEvent((id: string) => {
    void loadAccount(id);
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
    dispatch(setAlertUser(withAccountTypes(user, accountId, [])));
  }

  return { user, rows, changeValueHandler, disableAll };
}
