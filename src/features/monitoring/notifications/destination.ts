import { navigate } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routeParams';

type Name =
  | 'AlertDetailsScreen'
  | 'FaultCodeTabsNavigator'
  | 'VehicleHealthDetailsScreen'
  | 'ReportsNavigator'
  | 'SubscriptionsInfoScreen';

/** Where a notification leads. */
export type Destination = { [Each in Name]: { name: Each; params?: RouteParams[Each] } }[Name];

export const openDestination = ({ name, params }: Destination) => navigate(name, params);

/** "daily_report" names none of the tabs, so reports that are open stay on theirs. */
export const toDailyReport = (day: unknown, notificationId: string | null | undefined): Destination => ({
  name: 'ReportsNavigator',
  params: {
    screen: 'daily_report',
    params: {
      notificationId,
      fromNotification: true,
      startTime: typeof day === 'number' || typeof day === 'string' ? day : undefined,
    },
  },
});
