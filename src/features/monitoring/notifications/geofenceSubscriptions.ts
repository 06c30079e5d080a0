import type { AccountRecord, GeofenceRecipients } from '@/core/records/account';
import type { NotificationMethod } from '@/core/records/user';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { GeofenceOption, UserNotificationUpdate } from './types';

const ALL_FENCES = 'all_fences';
export const GEOFENCE_METHODS = ['push', 'email'] as const;

/** What users get of an account's geofence alerts. */
interface GeofenceSubscription {
  userIds: readonly string[];
  isForAll: boolean;
  geofenceIds: readonly string[];
  methods: readonly NotificationMethod[];
}

/** Turns the users of each geofence into the geofences of each user. */
export function getUsersWithGefence(recipients: GeofenceRecipients): Record<string, string[]> {
  const byUser = new Map<string, string[]>();
  for (const [fence, entry] of Object.entries(recipients)) {
    for (const userId of entry?.users ?? []) {
      const fences = [...(byUser.get(userId) ?? []), fence];
      byUser.set(userId, fences.includes(ALL_FENCES) ? [ALL_FENCES] : fences);
    }
  }
  return Object.fromEntries(byUser);
}

export const getAlertRules = (account: AccountRecord | null) =>
  account?.alert_config ?? account?.alertConfig ?? {};

/** The geofences whose alerts a user gets in an account: their ids, or just "all_fences". */
export const getFencesOf = (account: AccountRecord | null, userId = ''): readonly string[] =>
  getUsersWithGefence(getAlertRules(account).geofence ?? {})[userId] ?? [];

/** Subscribes a user to all geofences, unless they have some already, or takes them out of each. */
export function withGeofenceUser(
  recipients: GeofenceRecipients,
  userId: string,
  isSubscribed: boolean,
): GeofenceRecipients {
  if (isSubscribed) {
    if (getUsersWithGefence(recipients)[userId]) return recipients;
    const users = [...(recipients[ALL_FENCES]?.users ?? []), userId];
    return { ...recipients, [ALL_FENCES]: { ...recipients[ALL_FENCES], users } };
  }
  const withoutUser = Object.entries(recipients).map(([fence, entry]) => {
    const users = entry?.users?.filter((id) => id !== userId);
    return [fence, { ...entry, users }];
  });
  return Object.fromEntries(withoutUser);
}

/** How an update names a user's geofences. Without the ids of single ones it would concern all of the account's. */
export const nameFences = (fences: readonly string[]) =>
  fences.length === 0 || fences[0] === ALL_FENCES
    ? { all_geofences: true }
    : { all_geofences: false, geofence_ids: fences };

export const toGeofenceOption = (geofence: GeofenceRecord): GeofenceOption => ({
  id: geofence.id,
  label: String(geofence.tag || geofence.id),
  value: geofence,
});

/** A user's stored list as the form's choice. A geofence that the app doesn't hold goes by its id. */
export function readFences(fences: readonly string[], known: Readonly<Record<string, GeofenceRecord>>) {
  const allSelected = fences[0] === ALL_FENCES;
  return {
    allSelected,
    selectedHub: allSelected ? [] : fences.map((id) => toGeofenceOption(known[id] ?? { id })),
  };
}

/** What keeps the form from being sent. */
export function findMissingChoice({ userIds, isForAll, geofenceIds, methods }: GeofenceSubscription) {
  if (userIds.length === 0) return 'Please select a user';
  if (!isForAll && geofenceIds.length === 0) return 'Please select geofences';
  return methods.length === 0 ? 'Please select notification methods' : undefined;
}

const toChange = (accountId: string, { userIds, isForAll, geofenceIds, methods }: GeofenceSubscription) => ({
  alert_types: ['geofence'],
  add_notification_methods: methods,
  remove_notification_methods: GEOFENCE_METHODS.filter((method) => !methods.includes(method)),
  all_geofences: isForAll,
  account_ids: [accountId],
  geofence_ids: geofenceIds,
  user_ids: userIds,
});

/** Geofences that were there before and are no longer chosen are taken away. */
export function getSubscriptionBody(
  accountId: string,
  subscription: GeofenceSubscription,
  formerIds: readonly string[],
): UserNotificationUpdate {
  const change = toChange(accountId, subscription);
  const dropped = formerIds.filter((id) => !subscription.geofenceIds.includes(id));
  return { add: [change], remove: subscription.isForAll ? [] : [{ ...change, geofence_ids: dropped }] };
}

export const getRemovalBody = (
  accountId: string,
  subscription: GeofenceSubscription,
): UserNotificationUpdate => ({
  add: [],
  remove: [toChange(accountId, subscription)],
});
