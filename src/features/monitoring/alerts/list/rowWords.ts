import type { AlertLog } from '@/core/records/alert';
import { toTypeKey } from '../details/getHeaderTitleKey';

export const MISSING = '--';

const RENAMED: Readonly<Partial<Record<string, string>>> = {
  'hard brake': 'hard_brake',
  'over speed': 'over_speed',
  'over acc': 'harsh_acceleration',
};

/** A row's type as the details know it. */
export function getAlertType(type: unknown): string {
  const lowered = typeof type === 'string' ? type.toLowerCase() : '';
  return RENAMED[lowered] ?? lowered;
}

/** A row's type as the tables of sentences know it. */
export const sentenceTypeOf = (row: AlertLog) => toTypeKey(getAlertType(row.alert_type));

/** A field of a row for use inside a sentence. */
export const lowered = (value: unknown) => (value ? String(value).toLowerCase() : MISSING);

/** Its unit keeps its capitals: "L", "kWh". */
export const fuelOf = (row: AlertLog) => String(row.idling_fuel_consumed || MISSING);

/** The geofence that was entered or left. */
export const zoneOf = (row: AlertLog) =>
  String((row.motion === 'entry' ? row.target_zone : row.source_zone) ?? '');

export const isCrossing = ({ motion }: AlertLog) => motion === 'entry' || motion === 'exit';
