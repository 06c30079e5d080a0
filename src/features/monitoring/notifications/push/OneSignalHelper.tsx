import type { Dispatch } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCanAccessPage } from '@/core/access/pages';
import { getOTV } from '@/core/access/territory';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { buildConfig } from '@/core/env/buildConfig';
import type { UserRecord } from '@/core/records/user';
import { setMapFilterValue } from '@/features/data/mapState/state/map';
import { getNotifications } from '@/features/monitoring/alerts/state/notifications';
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

/** The reports wait for the change of account to reach the screens. */
const REPORT_DELAY = 200;

/** Left out, these would be taken from the list, whose period and filters may hide the record. */
const UNFILTERED = { startTime: null, endTime: null, subtypes: null, accountIds: null, vehicles: null };

function onNotificationOpened({ notificationId, account, destination }: PushRoute, dispatch: Dispatch): void {
  if (notificationId) dispatch(getNotifications({ notificationId, concat: true, ...UNFILTERED }));
  if (account) {
    setConfig({ accountId: account.accountId, account });
    dispatch(setMapFilterValue(MAIN_MAP_PAGE, { otv: getOTV(account).makeOnlyOtvVisible }));
  }
  if (destination?.name === 'ReportsNavigator') setTimeout(() => openDestination(destination), REPORT_DELAY);
  else if (destination) openDestination(destination);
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
  const dispatch = useDispatch();
  const user = useUserInConfig();
  const mayOpenDailyReport = useCanAccessPage().canAccessPage('daily_report');

  useEffect(() => {
    start().catch(() => {});
  }, []);

  useEffect(
    () =>
      register(user, (payload) => onNotificationOpened(routeOfPush(payload, mayOpenDailyReport), dispatch)),
    [user, mayOpenDailyReport, dispatch],
  );

  return null;
}
