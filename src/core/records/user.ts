export interface PhoneNumber {
  country_code?: string | null;
  /** Some records hold it as a number. */
  phone?: string | number | null;
  is_verified?: boolean | null;
}

export type NotificationMethod = 'push' | 'sms' | 'email';

interface AlertPreference {
  is_enabled?: boolean | null;
  notification_method?: readonly NotificationMethod[] | null;
  /** "en" or "hin". */
  lang_pref?: string | null;
}

/** Which alerts reach a user, and how. */
interface NotificationConfig {
  /** By alert type. */
  alert?: Readonly<Record<string, AlertPreference | null>> | null;
  /** By account id, the types for which the user has a channel there. */
  _accounts?: Readonly<Record<string, readonly string[] | null>> | null;
}

/** A person's record as the back end gives it; fields that the app doesn't name travel back with an update. */
export interface UserRecord {
  id: string;
  /** Some answers have this in place of `id`. */
  _id?: string;
  type?: string;
  role?: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  /** Some records spell the names in lower case. */
  firstname?: string;
  lastname?: string;
  email?: string;
  accountId?: string;
  phone_obj?: PhoneNumber | null;
  /** National numbers that notifications go to. */
  notify_phones?: string[] | null;
  notification_config?: NotificationConfig | null;
  is_marsolv_user?: boolean;
  is_branch_manager?: boolean;
  config?: { ui_pages?: string[] };
  access_config?: AccessConfig;
  /** What this person's phone allows the app, by permission. */
  mobilePermissions?: Record<string, { status: string }>;
  /** Of the support chat. */
  restoreId?: string;
  /** Those of the graphs in the operator's web portal. */
  multiTraceTemplates?: unknown;

  /** The back end's own, which never travel back. */
  __createdby?: unknown;
  __lastcreatedtime?: unknown;
  __lastupdatetime?: unknown;
  __thirdParty?: unknown;
  __updatedby?: unknown;
  templates?: unknown;
  attributes?: unknown;
}

/** Feature switches of one user. */
export interface AccessConfig {
  serviceReminders?: boolean;
  driverManagement?: boolean;
  /** Sees no vehicles but those in use by their owners. */
  retail_only?: boolean;
  /** Counts for the efficiency of electric vehicles alone. */
  imperial_units?: boolean;
  languageSelection?: boolean;
  manage_geofences?: { delete?: boolean };
  hide_subscription_banner?: boolean;
  /** `manage_vehicles` is the right to enable and disable vehicles. */
  finance_management?: { manage_vehicles?: boolean };
}
