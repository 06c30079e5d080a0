import { startOfDay, subDays } from 'date-fns';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useReturnCount } from '@/core/shared/useReturnCount';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  getNotifications,
  setNotificationFilterValue,
} from '@/features/monitoring/alerts/state/notifications';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';

const dropPeriod = () => setNotificationFilterValue({ key: 'timeRange', value: null });

/** Today and the seven days before it, up to this moment. */
function renewPeriod() {
  const now = Date.now();
  const value = { startTime: startOfDay(subDays(now, 7)).getTime(), endTime: now };
  return setNotificationFilterValue({ key: 'timeRange', value });
}

/**
 * Fetches the first page for each period and choice of filters, while the drawer shows the list. Where nobody has picked
 * a period, each fetch asks up to its moment, and somebody who comes back to the app after a while gets another.
 */
export function useNotificationFetches(): { refresh: () => void } {
  const dispatch = useDispatch();
  const isShown = useShownDrawerRoute() === 'NotificationsNavigator';
  const accountId = useCurrentAccountIdInConfig();
  const filters = useFilterValues(['accountIds', 'vehicleIds', 'alerts']);
  const stored = useStateAtPath('pushNotifications.filters.timeRange');
  const picked = stored?.timeString === undefined ? undefined : stored;
  const returns = useReturnCount(Boolean(useStateAtPath('pushNotifications.ids.length')));
  const period = picked ?? returns;

  const fetchFirstPage = () => {
    if (!picked) dispatch(renewPeriod());
    dispatch(getNotifications({ concat: false, sort: 'desc' }));
  };
  const refresh = useEffectEvent(fetchFirstPage);

  // Before the paint, which would show the rows of the last visit.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the request reads the filters and the account itself
  useLayoutEffect(() => {
    if (isShown) refresh();
  }, [isShown, period, filters, accountId]);

  useEffect(() => () => void dispatch(dropPeriod()), [dispatch]);

  return { refresh: fetchFirstPage };
}
