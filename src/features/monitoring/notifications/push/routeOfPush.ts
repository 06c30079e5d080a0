import type { AlertLog } from '@/core/records/alert';
import { isRecord } from '@/core/shared/isRecord';
import { type Destination, toDailyReport } from '../destination';

const IGNORED_INFO_TYPES: readonly unknown[] = ['payment_settlement', 'invoice_raised'];
const SUBSCRIPTION_INFO_TYPES: readonly unknown[] = [
  'inform_subscription_transition',
  'inform_subscription_already_in_due',
  'subscription_is_about_to_end',
  'subscription_is_about_to_end_ortex',
  'inform_subscription_already_in_due_ortex',
  'inform_subscription_transition_ortex',
];

/** It comes from outside: any field may be missing or of another type. */
type PushNotificationPayload = Record<string, unknown>;

/** What a tap on a push does. */
export interface PushRoute {
  /** Of the record to fetch. */
  notificationId?: string;
  /** Becomes the account that the app works in. */
  account?: { accountId: string; displayName?: string };
  destination?: Destination;
}

const textOf = (value: unknown) => (typeof value === 'string' && value.trim() ? value : undefined);

function accountOf({ account_id, accountDisplayName }: PushNotificationPayload): PushRoute['account'] {
  const accountId = textOf(account_id);
  const displayName = Array.isArray(accountDisplayName) ? textOf(accountDisplayName[0]) : undefined;
  return accountId ? { ...(displayName && { displayName }), accountId } : undefined;
}

function locationOf({ loc }: PushNotificationPayload): AlertLog['loc'] {
  if (Array.isArray(loc)) return loc.map(Number);
  return isRecord(loc) ? loc : undefined;
}

function toAlert(payload: PushNotificationPayload, notificationId?: string): Destination | undefined {
  const subtype = textOf(payload.subtype);
  const health = { notificationId, dataFromNotification: null, name: null };
  switch (subtype) {
    case 'dtc':
      return {
        name: 'FaultCodeTabsNavigator',
        params: {
          notificationId,
          subtype,
          dtcInfo: null,
          vehicle_tag: null,
          manufacturer: null,
          vehicle_model: null,
          timestamp: null,
        },
      };
    case 'algo_output':
      return { name: 'VehicleHealthDetailsScreen', params: { ...health, vehicleId: null } };
    case 'diesel_particulate_filter':
      return {
        name: 'VehicleHealthDetailsScreen',
        params: {
          ...health,
          vehicleId: textOf(payload.vehicle_id),
          accountId: textOf(payload.account_id),
          isDPF: true,
          subtype,
          algo_name: 'dpf',
        },
      };
    case 'def_low_level':
      return undefined;
    default:
      return { name: 'AlertDetailsScreen', params: { notificationId, loc: locationOf(payload), subtype } };
  }
}

export function routeOfPush(payload: unknown, mayOpenDailyReport: boolean): PushRoute {
  if (!isRecord(payload) || IGNORED_INFO_TYPES.includes(payload.info_type)) return {};
  const notificationId = textOf(payload.not_id)?.replaceAll('-', '') || undefined;

  if (SUBSCRIPTION_INFO_TYPES.includes(payload.info_type) || payload.info_type === 'subs') {
    return { notificationId, account: accountOf(payload), destination: { name: 'SubscriptionsInfoScreen' } };
  }
  if (payload.info_type === 'fleet_daily_report') {
    const destination = mayOpenDailyReport ? toDailyReport(payload.start_time, notificationId) : undefined;
    return { notificationId, account: accountOf(payload), destination };
  }
  return { notificationId, destination: toAlert(payload, notificationId) };
}
