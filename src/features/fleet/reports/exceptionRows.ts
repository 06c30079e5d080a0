import { getLatLongFromLocation } from '@/core/geo/getLatLongFromLocation';
import { getAtPath } from '@/core/store/path';
import type { ExceptionRow } from './types';

/** The back end names a place by its alias, or by its column inside a record of the table's name. */
const LOCATION_PATHS = [
  'idling_location',
  'alert_idling.location',
  'over_speed_location',
  'alert_overspeed.location',
  'hard_brake_location',
  'alert_hard_brake.location',
  'stoppage_location',
  'alert_stoppage.location',
  'freerun_location',
  'alert_freerun.location',
  'harsh_acceleration_location',
  'alert_harsh_acceleration.location',
];

/** Queries say "overspeed"; sentences, icons and the alert's details know only "over_speed". */
export const withKnownType = (row: ExceptionRow): ExceptionRow =>
  row.type?.toLowerCase() === 'overspeed' ? { ...row, type: 'over_speed' } : row;

/** From "POINT(73.85 18.52)" or "73.85,18.52": both name the longitude first. */
export function getExceptionLocation(row: ExceptionRow): { lat: number; lng: number } {
  const text = LOCATION_PATHS.map((path) => getAtPath(row, path)).find(Boolean) ?? '0,0';
  const { latitude, longitude } = getLatLongFromLocation(String(text).replace(/\s*,\s*/, ' '));
  return { lat: latitude, lng: longitude };
}
