import { startOfDay, subDays } from 'date-fns';
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  getNotifications,
  setNotificationFilterValue,
} from '@/features/monitoring/alerts/state/notifications';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';

const getFirstPage = () => getNotifications({ concat: false, sort: 'desc' });
const dropPeriod = () => setNotificationFilterValue({ key: 'timeRange', value: null });

/** Today and the seven days before it, up to this moment. */
function renewPeriod() {
  const now = Date.now();
  const value = { startTime: startOfDay(subDays(now, 7)).getTime(), endTime: now };
  return setNotificationFilterValue({ key: 'timeRange', value });
}

/**
 * Fetches the first page for each period and choice of filters, while the drawer shows the list. A period that nobody
 * picked ends now, so each visit and each refresh makes a new one.
 */
export function useNotificationFetches(): { refresh: () => void } {
  const dispatch = useDispatch();
  const isShown = useShownDrawerRoute() === 'NotificationsNavigator';
  const accountId = useCurrentAccountIdInConfig();
  const filters = useFilterValues(['accountIds', 'vehicleIds', 'alerts']);
  const period = useStateAtPath('pushNotifications.filters.timeRange');
  const isPicked = period?.timeString !== undefined;

  // Before the paint, which would show the rows of the last visit.
  useLayoutEffect(() => {
    if (isShown && !period) dispatch(renewPeriod());
    if (!isShown && period && !isPicked) dispatch(dropPeriod());
  }, [dispatch, isShown, period, isPicked]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the request reads the filters and the account itself
  useLayoutEffect(() => {
    if (isShown && period) dispatch(getFirstPage());
  }, [dispatch, isShown, period, filters, accountId]);

  useEffect(() => () => void dispatch(dropPeriod()), [dispatch]);

  return { refresh: () => void dispatch(isPicked ? getFirstPage() : renewPeriod()) };
}
