import type { Store } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useCanAccessPage } from '@/core/access/pages';
import { getOTV } from '@/core/access/territory';
import { isParentUser } from '@/core/access/users';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { getConfig, setConfig } from '@/core/config/configStore';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { buildConfig } from '@/core/env/buildConfig';
import { navigate } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';
import type { AppState } from '@/core/store/appState';
import { accountList } from '@/features/data/accountList/state/accountList';
import { setMapFilterValue } from '@/features/data/mapState/state/map';
import { getPushedNotification } from '@/features/monitoring/alerts/state/pushedNotifications';
import { initializeFilters } from '@/features/shared/filters/state/filters';
import {
  enablePushNotifications,
  hasPushPermission,
  requestPushPermission,
  sendPushTag,
  setExternalUserId,
  setOpenedHandler,
  startPushNotifications,
} from '@/platform/pushNotifications';
import type { OpenedHandler } from '@/platform/pushNotifications/types';
import { openDestination } from '../destination';
import { getPushAppId } from './getPushAppId';
import { getPushUserTags } from './getPushUserTags';
import { type PushRoute, routeOfPush } from './routeOfPush';

/** The change of account reaches the screens first. */
const SWITCH_DELAY = 200;

/** Tells whether the person works in another account now. */
function switchAccount(
  named: NonNullable<PushRoute['account']>,
  { dispatch, getState }: Store<AppState>,
): boolean {
  const { accountId } = named;
  const config = getConfig();
  const isElsewhere = config.accountId !== accountId;
  // Whoever can't choose accounts would have no way back from one that they may not see.
  if (isElsewhere ? !isParentUser(config.user) : config.account) return false;
  // A push tells only id and name; the chat button and the territory rules read more of the account.
  const held = getState().accountList;
  const record = held?.hashedAccounts[accountId];
  const account = { ...record, ...named };
  setConfig({ accountId, account });
  dispatch(setMapFilterValue(MAIN_MAP_PAGE, { otv: getOTV(account).makeOnlyOtvVisible }));
  // Reports that are open stay so, and would go on looking for the vehicles of the account before.
  dispatch(initializeFilters({ currentAccountId: accountId }));
  // Its units and switches are read from its record, which may lie beyond the pages that were fetched.
  if (held && !held.fetching && !record)
    dispatch(accountList({ accountId, refreshAccountState: true, getCheckedInUser: true }));
  return isElsewhere;
}

function onNotificationOpened(
  { notificationId, account, destination }: PushRoute,
  store: Store<AppState>,
): void {
  if (notificationId) store.dispatch(getPushedNotification(notificationId));
  const isSwitched = account && switchAccount(account, store);
  // What is open was begun for the account before, and would be saved in this one.
  if (isSwitched) navigate('VehicleScreen');
  if (!destination) return;
  // The person may not have the destination, and of two steps at once the navigators take only the second.
  if (isSwitched || destination.name === 'ReportsNavigator')
    setTimeout(() => openDestination(destination), SWITCH_DELAY);
  else openDestination(destination);
}

async function start(): Promise<void> {
  startPushNotifications(getPushAppId(buildConfig));
  if (!(await hasPushPermission())) await requestPushPermission();
}

function register(user: UserRecord | null | undefined, onOpened: OpenedHandler): void {
  try {
    if (user) {
      setExternalUserId(user.id || 'no-user-id');
      for (const [key, value] of Object.entries(getPushUserTags(user, buildConfig))) sendPushTag(key, value);
    }
    setOpenedHandler(onOpened);
    enablePushNotifications();
  } catch {
    // The app works without pushes, and the next change of the user tries again.
  }
}

/** Registers the signed-in user with the push service, and opens what a tapped push is about. The logout undoes it. */
export function OneSignalHelper() {
  const store = useStore<AppState>();
  const user = useUserInConfig();
  const mayOpenDailyReport = useCanAccessPage().canAccessPage('daily_report');

  useEffect(() => {
    start().catch(() => {});
    // Android may drop the screens and keep the process: the tap that brings them back must wait for them.
    return () => setOpenedHandler(undefined);
  }, []);

  useEffect(
    () => register(user, (payload) => onNotificationOpened(routeOfPush(payload, mayOpenDailyReport), store)),
    [user, mayOpenDailyReport, store],
  );

  return null;
}
