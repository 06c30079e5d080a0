import type { NotificationMethod } from '@/core/records/user';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';

export interface NotificationPreferenceChange {
  /** The one account that the change is about. */
  account_ids: string[];
  alert_types: readonly string[];
  user_ids: readonly string[];
  add_notification_methods: readonly NotificationMethod[];
  remove_notification_methods: readonly NotificationMethod[];
  /** Concerns the subscription to every geofence instead of single ones. */
  all_geofences?: boolean;
  geofence_ids?: readonly string[];
  lang_pref?: { add: string };
}

export interface UserNotificationUpdate {
  add: NotificationPreferenceChange[];
  remove: NotificationPreferenceChange[];
}

/** The channels by which one alert type reaches a user. */
export interface NotificationTypeSetting {
  name: string;
  /** Only of the types that can come by SMS. */
  sms?: boolean;
  push: boolean;
  email: boolean;
}

export interface GeofenceOption {
  id: string;
  label: string;
  value: GeofenceRecord;
}
