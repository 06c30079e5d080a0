import type { AlertLog, AlertPoint } from '@/core/records/alert';
import { getAtPath } from '@/core/store/path';
import { parseLatLong } from '../parseLatLong';
import { alertTypeSelections } from './alertTypeSelections';

/** A camera's row has its place under its table's name, any other under "alert_location". */
const FIELDS = [
  ...Object.values(alertTypeSelections)
    .flatMap((columns = {}) => Object.keys(columns))
    .filter((column) => column.endsWith('.location')),
  'alert_location',
];

/** Where a row's alert happened. Both "POINT(77.59 12.97)" and "77.59,12.97" begin with the longitude. */
export function getRowLocation(row: AlertLog): AlertPoint | null {
  const text = FIELDS.map((field) => row[field] || getAtPath(row, field)).find(Boolean);
  if (typeof text !== 'string') return null;
  const point = parseLatLong(text.includes('POINT') ? text : `POINT(${text.replace(',', ' ')})`);
  return point && { lat: point.latitude, lng: point.longitude };
}
