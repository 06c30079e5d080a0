import type { Paging } from '@/core/http/fetchAllPages';
import type { AlertLog } from '@/core/records/alert';

export interface PushNotificationRecord {
  /** A UUID. */
  not_id?: string;
  type?: string;
  subtype?: string;
  vehicle_id?: string;
  account_id?: string;
  account_name?: string;
  notificationSentAt?: number;
  notificationData?: AlertLog;
  [field: string]: unknown;
}

export interface NotificationPaging extends Paging {
  pageNumber?: number;
  pageSize?: number;
}

export interface NotificationPage extends NotificationPaging {
  data?: PushNotificationRecord[];
}

type OneOrMore = string | readonly string[] | null;

export interface NotificationQuery {
  notificationTypes?: OneOrMore;
  subtypes?: OneOrMore;
  types?: OneOrMore;
  vehicles?: OneOrMore;
  accountIds?: OneOrMore;
  users?: OneOrMore;
  accountFilter?: string | null;
  startTime?: number | null;
  endTime?: number | null;
  pnum?: number;
  psize?: number;
  not_id?: string;
  notificationId?: string;
  pushOpened?: boolean;
  push_opened?: boolean;
  sort?: string;
}

export interface AlertDetailsParams {
  /** The alert as the opener holds it. */
  data?: AlertLog;
  /** The item of the notification list that was tapped. */
  notification?: PushNotificationRecord;
  /** Of an opened push, whose notification is still on its way into the store. `loc` and `subtype` serve till then. */
  notificationId?: string;
  loc?: AlertLog['loc'];
  subtype?: string;
  /** `data` is a row of the alerts list. */
  isAlert?: boolean;
  /** `data` is an exception row of a report. */
  isException?: boolean;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AlertDetailsScreen: AlertDetailsParams | undefined;
  }
}
