import {
  AlertInfo,
  NotificationTypesVideoTelematics,
  notificationTypes,
  notificationTypeswithoutFuel,
} from '@/core/constants/alerts';
import { isZeltBuild } from '@/core/env/variants';
import { getShowableString } from '@/core/format/text';
import type { AccountRecord, AlertRules } from '@/core/records/account';
import type { NotificationMethod } from '@/core/records/user';
import { getAtPath } from '@/core/store/path';
import type { AlertUser } from '@/features/data/users/state/user';
import { getAlertRules, getFencesOf, nameFences, withGeofenceUser } from './geofenceSubscriptions';
import type { NotificationTypeSetting, UserNotificationUpdate } from './types';

const SMS_TYPES = [
  'dtc',
  'algo_output',
  'fuel_chori',
  'def_chori',
  'fuel_bhara',
  'dev_disconn',
  'device_reconnected',
];
export const LANG_PREF_ALERT_TYPES = [
  'fuel_chori',
  'fuel_bhara',
  'device_disconnected',
  'device_connected',
  'dev_disconn',
];
/** In the order in which they are shown. */
const CHANNELS = ['sms', 'push', 'email'] as const;

export const isSmsAvailable = (type: string) => SMS_TYPES.includes(type);

/** Path of the ids of a type's users in an account's alert configuration. Geofences list theirs one by one. */
const getUsersListKeyFromAlertItem = (type: string) => `${type}.users`;

/** In English. */
export const getTypeLabel = (type: string) => AlertInfo[type]?.label ?? getShowableString(type);

export const getChannelsOn = (row: NotificationTypeSetting) => CHANNELS.filter((channel) => row[channel]);

export const rowWith = (name: string, methods: readonly NotificationMethod[]): NotificationTypeSetting => ({
  name,
  ...(isSmsAvailable(name) && { sms: methods.includes('sms') }),
  push: methods.includes('push'),
  email: methods.includes('email'),
});

function isListed(account: AccountRecord | null, type: string, userId: string | undefined): boolean {
  if (type === 'geofence') return getFencesOf(account, userId).length > 0;
  const users: unknown = getAtPath(getAlertRules(account), getUsersListKeyFromAlertItem(type));
  return Array.isArray(users) && users.includes(userId);
}

/** A row for each type that the account offers. A channel is on only where the user's and the account's settings agree. */
export function getRows(user: AlertUser | null, account: AccountRecord | null): NotificationTypeSetting[] {
  const types = [
    ...(isZeltBuild ? notificationTypeswithoutFuel : notificationTypes),
    ...(account?.config?.ui?.video_telematics?.is_enabled ? NotificationTypesVideoTelematics : []),
  ];
  return types.map((type) => {
    const preference = user?.notification_config?.alert?.[type];
    const isOn = preference?.is_enabled && isListed(account, type, user?.id);
    return rowWith(type, (isOn && preference.notification_method) || []);
  });
}

/**
 * The channels by which a user gets a type in their other accounts. One list of channels holds in all accounts, so a
 * choice for one account may not take any away unasked.
 */
export function getSharedChannels(
  user: AlertUser | null,
  accountId: string,
  type: string,
): readonly NotificationMethod[] {
  const { alert, _accounts } = user?.notification_config ?? {};
  const isOnElsewhere = Object.entries(_accounts ?? {}).some(
    ([id, types]) => id !== accountId && types?.includes(type),
  );
  return (isOnElsewhere && alert?.[type]?.notification_method) || [];
}

/** Whose preferences change, and in which account. */
export interface Subject {
  user: AlertUser | null;
  accountId: string;
  /** The geofences whose alerts the user gets there: their ids, or just "all_fences". */
  fences: readonly string[];
}

interface TypeChoice {
  row: NotificationTypeSetting;
  language: string;
}

const addressTo = ({ user, accountId }: Subject) => ({
  account_ids: [accountId],
  user_ids: user?.id ? [user.id] : [],
});

export function getSaveBody(subject: Subject, { row, language }: TypeChoice): UserNotificationUpdate {
  const offered = (['push', 'sms', 'email'] as const).filter(
    (channel) => channel !== 'sms' || isSmsAvailable(row.name),
  );
  const change = {
    ...addressTo(subject),
    alert_types: [row.name],
    ...(row.name === 'geofence' && nameFences(subject.fences)),
    add_notification_methods: offered.filter((channel) => row[channel]),
    remove_notification_methods: offered.filter((channel) => !row[channel]),
  };
  const isOff = change.add_notification_methods.length === 0;
  if (isOff && getSharedChannels(subject.user, subject.accountId, row.name).length > 0)
    return { add: [], remove: [change] };
  return {
    add: [LANG_PREF_ALERT_TYPES.includes(row.name) ? { ...change, lang_pref: { add: language } } : change],
    remove: change.remove_notification_methods.length === CHANNELS.length ? [change] : [],
  };
}

export const getDisableAllBody = (subject: Subject, types: readonly string[]): UserNotificationUpdate => ({
  add: [],
  remove: [
    {
      ...addressTo(subject),
      alert_types: types,
      ...nameFences(subject.fences),
      add_notification_methods: [],
      remove_notification_methods: CHANNELS,
    },
  ],
});

export const withAccountTypes = (
  user: AlertUser,
  accountId: string,
  types: readonly string[],
): AlertUser => ({
  ...user,
  notification_config: {
    ...user.notification_config,
    _accounts: { ...user.notification_config?._accounts, [accountId]: types },
  },
});

/** The app's copy of an account after a save, until the account has been read again. */
export function withSavedRows(
  account: AccountRecord,
  userId: string,
  rows: readonly NotificationTypeSetting[],
): AccountRecord {
  const config: AlertRules = { ...getAlertRules(account) };
  for (const row of rows) {
    const isOn = getChannelsOn(row).length > 0;
    if (row.name === 'geofence') {
      config.geofence = withGeofenceUser(config.geofence ?? {}, userId, isOn);
      continue;
    }
    const users: unknown = getAtPath(config, getUsersListKeyFromAlertItem(row.name));
    const others = Array.isArray(users) ? users.filter((id) => id !== userId) : [];
    config[row.name] = { ...Object(config[row.name]), users: isOn ? [...others, userId] : others };
  }
  return { ...account, alert_config: config };
}

/** The app's copy of a user after a save: the back end's answer holds none. */
export function withSavedType(user: AlertUser, accountId: string, { row, language }: TypeChoice): AlertUser {
  const { alert, _accounts } = user.notification_config ?? {};
  const before = alert?.[row.name];
  const channels = getChannelsOn(row);
  const isOn = channels.length > 0;
  const kept = isOn
    ? (before?.notification_method ?? []).filter((channel) => row[channel])
    : getSharedChannels(user, accountId, row.name);
  const preference = {
    ...before,
    notification_method: [...new Set([...kept, ...channels])],
    ...(isOn && { is_enabled: true }),
    ...(LANG_PREF_ALERT_TYPES.includes(row.name) && { lang_pref: language }),
  };
  const types = _accounts?.[accountId] ?? [];
  return withAccountTypes(
    {
      ...user,
      notification_config: { ...user.notification_config, alert: { ...alert, [row.name]: preference } },
    },
    accountId,
    isOn ? [...new Set([...types, row.name])] : types.filter((type) => type !== row.name),
  );
}
