/*
 * Adds a readable control unit and the time in milliseconds to a fault log.
 */
import { getMidDescriptions } from '@/core/constants/midDescriptions';
import { toDate } from '@/ui/dates/standardDates';

export interface DtcLogRow {
  /** The fault code. */
  type?: string;
  mid?: string | number | null;
  /** ISO 8601. */
  timestamp: string;
  vehicle_id?: string;
  account_id?: string;
  [field: string]: unknown;
}

export function formatDtcLog(row: DtcLogRow) {
  const { mid, timestamp } = row;
  // Looked up as text, so 61 and "61" find the same name; a `mid` without one is shown unchanged.
  const name = getMidDescriptions('SAE J1939')[String(mid)];
  return { ...row, midDescription: name ? `${name} - ${mid}` : mid, epoch: toDate(timestamp)?.getTime() };
}
