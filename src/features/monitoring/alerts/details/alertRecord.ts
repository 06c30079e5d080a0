import type { AlertLog } from '@/core/records/alert';
import type { PushNotificationRecord } from '../types';

/** Always a text, also where a record has a number. */
export const typeOf = ({ alert_type, type }: AlertLog) => String(alert_type || type || '');

/** The alert as its opener knows it. The notification of a push wins as soon as it is there. */
export function getAlertRecord(
  data: AlertLog | undefined,
  notification: PushNotificationRecord | undefined,
): AlertLog {
  const record = notification?.notificationData ?? data ?? {};
  return notification?.not_id && !record.account_name
    ? { ...record, account_name: notification.account_name }
    : record;
}

/** The back end's own ids are vehicle, type and time between hyphens. Without all three there is none. */
export function composeAlertId(record: AlertLog, notifiedVehicleId?: string): string | undefined {
  const vehicleId = notifiedVehicleId || record.vehicle_id;
  const type = typeOf(record);
  const time = record.timestamp_ms || record.timestamp;
  return vehicleId && type && Number(time) ? `${vehicleId}-${type}-${time}` : undefined;
}

/** A column's whole name counts: "alert_idling_location" and "alert_idling.idle_time" are no ids. */
const ALERT_ID = /alert_id(?![a-z])/;
const TABLE_ID = /\.id$/;

/** The id under which the back end tells all about the alert. The plain `id` isn't it: a notification's is its own. */
export function getEntityId(record: AlertLog, notifiedVehicleId?: string): string | undefined {
  const type = typeOf(record);
  // A row of the alerts list has the id columns of all the types that were asked for.
  const findColumn = (name: RegExp, table = '') =>
    Object.entries(record).find(([key]) => name.test(key) && key.includes(table))?.[1];
  const id = findColumn(ALERT_ID) || findColumn(ALERT_ID, type) || findColumn(TABLE_ID, type);
  return id ? String(id) : composeAlertId(record, notifiedVehicleId);
}

export const mergeWithDetails = (record: AlertLog, details: AlertLog): AlertLog => ({
  ...details,
  ...record,
  plate: record.plate || details.plate,
  address: record.address || details.address,
});

/** A row of a query without its tables' names: "alert_log_fcw.alert_id" becomes "id". */
export function modifyKeys(row: unknown): Record<string, unknown> {
  if (typeof row !== 'object' || row === null) return {};
  return Object.fromEntries(
    Object.entries(row).map(([key, value]) => [key.replace(/^.*\.(alert_)?/, ''), value]),
  );
}

/** The row that an alert came from, without its tables' names; an empty one when there is none. */
export function findOwnRow(rows: readonly unknown[], alert: AlertLog): Record<string, unknown> {
  const { id } = modifyKeys(alert);
  return (id ? rows.map(modifyKeys).find((row) => row.id === id) : undefined) ?? {};
}
