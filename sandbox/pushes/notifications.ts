import { createHash } from 'node:crypto';
import type { Account } from '../world/accounts';
import { messageOf } from '../world/fleet/alertMessage';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { DAY, HOUR, localDaysBetween, localTimeText } from '../world/fleet/calendar';
import { entityRecordOf } from '../world/fleet/entityRecord';
import type { Period } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import { ALL_FENCES, type Preferences } from '../world/notificationPreferences';
import type { Person } from '../world/people';
import type { RegionWorld } from '../world/regionWorld';

/** How far back a notification can be asked for by its id. */
export const KEPT_FOR = 7 * DAY;

const DAILY_REPORT = 'fleet_daily_report';
const SUBSCRIPTION_REMINDER = 'subscription_is_about_to_end';
const PARTICULATE_FILTER = 'diesel_particulate_filter';

/** The alerts that the settings know by another name. */
const SETTING_NAMES: Partial<Record<string, string>> = { over_speed: 'speeding', overacc: 'over_acc' };

const HINDI_TITLES: Partial<Record<string, string>> = {
  fuel_chori: 'ईंधन चोरी',
  fuel_bhara: 'ईंधन भरा गया',
  dev_disconn: 'डिवाइस डिस्कनेक्ट हुआ',
};

/** Some alerts are told only at their end, at most this long after they began. */
const LONGEST_ALERT = 12 * HOUR;

/** Something that a person was told by push. */
export interface Notification {
  /** What its id is made from. */
  key: string;
  /** An alert type of the settings, the daily report or the subscription reminder. */
  kind: string;
  sentAt: number;
  account: Account;
  alert?: Alert;
  /** When the day of a daily report began. */
  reportedDay?: number;
}

export const idOf = ({ key }: Notification) =>
  createHash('md5')
    .update(key)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');

function aboutAlert(alert: Alert): Notification {
  const { id, type, finding, toldAt, vehicle } = alert;
  const kind = finding?.check.key === 'dpf' ? PARTICULATE_FILTER : (SETTING_NAMES[type] ?? type);
  return { key: id, kind, sentAt: toldAt, account: vehicle.owner, alert };
}

/** A subscription holds for the accounts below too, and in the operator's own account for all. */
export function wantsPush(
  { record }: Person,
  preferences: Preferences,
  { kind, alert }: Notification,
): boolean {
  if (!alert) return true;
  const { channels, types, fences } = preferences;
  if (!channels[kind]?.methods.includes('push')) return false;
  const isFenceWanted = (id: string) => id === ALL_FENCES || id === alert.facts.fence_id;
  return [...alert.vehicle.accountsWithAccess, ...(record.is_marsolv_user ? [record.accountId] : [])].some(
    (id) => (kind === 'geofence' ? fences[id]?.some(isFenceWanted) : types[id]?.includes(kind)),
  );
}

/** Customers get yesterday's report each morning, and on Mondays a word on their subscriptions. */
function routineOf(
  region: RegionWorld,
  { record }: Person,
  timeZone: string,
  { from, to }: Period,
): Notification[] {
  const account = region.accountById(record.accountId);
  if (!account || !record.type.startsWith('customer')) return [];
  const hasSubscriptions = region.subscriptions.below(account.id).length > 0;
  return localDaysBetween(timeZone, from, to).flatMap((midnight) => {
    const at = (kind: string, hour: number) => ({
      key: `${account.id}-${kind}-${midnight}`,
      kind,
      sentAt: midnight + hour * HOUR,
      account,
    });
    const isMonday = new Date(localTimeText(timeZone, midnight + 12 * HOUR).slice(0, 10)).getUTCDay() === 1;
    return [
      { ...at(DAILY_REPORT, 8), reportedDay: localDaysBetween(timeZone, midnight - HOUR, midnight)[0] },
      ...(isMonday && hasSubscriptions ? [at(SUBSCRIPTION_REMINDER, 9)] : []),
    ];
  });
}

/** What a person was sent about these vehicles and about their own account, by the settings of the time; newest first. */
export function notificationsOf(
  region: RegionWorld,
  person: Person,
  vehicles: readonly Vehicle[],
  period: Period,
): Notification[] {
  const { from, to } = period;
  const alerts = vehicles.flatMap((vehicle) => alertsBetween(vehicle, from - LONGEST_ALERT, to, to));
  const timeZone = vehicles[0]?.timeZone;
  return [...alerts.map(aboutAlert), ...(timeZone ? routineOf(region, person, timeZone, period) : [])]
    .filter(({ sentAt }) => sentAt > from && sentAt <= to)
    .filter((one) => wantsPush(person, region.preferences.of(person, one.sentAt), one))
    .sort((one, other) => other.sentAt - one.sentAt);
}

function detailsOf({ kind, alert, reportedDay }: Notification, region: RegionWorld) {
  if (!alert) return { alert_type: kind, start_time: reportedDay };
  return {
    ...entityRecordOf(alert, region).entity_details,
    ...(kind === PARTICULATE_FILTER && { alert_type: kind }),
    vehicle: alert.vehicle.plate,
    speed_max_value: alert.facts.max_speed,
    max_speed: undefined,
  };
}

/** As the list of notifications tells it. */
export function recordOf(notification: Notification, region: RegionWorld) {
  const { kind, sentAt, account, alert } = notification;
  const owner = { vehicle_id: alert?.vehicle.id, account_id: account.id, account_name: account.display_name };
  return {
    not_id: idOf(notification),
    type: alert ? 'alert' : 'info',
    subtype: kind,
    ...owner,
    notificationSentAt: sentAt,
    notificationData: { ...detailsOf(notification, region), ...owner },
  };
}

function wordsOf({ kind, account, alert }: Notification, { channels }: Preferences) {
  if (!alert) {
    return kind === DAILY_REPORT
      ? { title: 'Daily Report', text: `See how the fleet of ${account.display_name} did yesterday.` }
      : { title: 'Subscriptions', text: `Subscriptions of ${account.display_name} are about to end.` };
  }
  const { title, content } = messageOf(alert);
  const inHindi = channels[kind]?.language === 'hin' ? HINDI_TITLES[kind] : undefined;
  return { title: inHindi ?? title, text: content.split('\n')[0] };
}

/** As it reaches a phone. */
export function pushOf(notification: Notification, preferences: Preferences) {
  const { kind, account, alert, reportedDay } = notification;
  const subject = alert
    ? { info_type: 'alert', subtype: kind, vehicle_id: alert.vehicle.id, loc: [alert.lat, alert.lng] }
    : { info_type: kind, accountDisplayName: [account.display_name], start_time: reportedDay };
  return {
    ...wordsOf(notification, preferences),
    additionalData: { not_id: idOf(notification), account_id: account.id, ...subject },
  };
}
