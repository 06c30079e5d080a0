import { isAmericanApi } from '@/core/env/regions';
import { groupDigits, roundAsWritten } from '@/core/format/numbers';
import type { Converters } from '@/core/units/converters';
import type { OdoReportRow } from '@/features/data/vehicle/types/reports';
import { MISSING } from './totals';

export type OdoListType = 'engine_hours' | 'odo';

/** Converts a reading with enough decimals for the rounding that follows. */
const UNROUNDED = { decimalPlaces: 6 };

export const getValueInLocaleString = (value: number) =>
  groupDigits(value, isAmericanApi() ? 'american' : 'indian');

export const roundOdoValueWithSeparator = (value: number) =>
  getValueInLocaleString(roundAsWritten(value, value < 1 ? 1 : 0));

export const roundAndAddSeparator = (value: number) => getValueInLocaleString(roundAsWritten(value, 2));

const show = (value: number, format: (value: number) => string) =>
  Number.isFinite(value) ? format(value) : MISSING;

/** Null is no reading of 0, which would make the other one pass for what was run. */
const read = (reading?: number | null) => (reading === null ? Number.NaN : Number(reading));

const between = (start: number, end: number) => Math.abs(end - start);

/** The three cells of a vehicle's card, each as the key of its title and its text. */
export function getOdometerCells(
  { report }: OdoReportRow,
  listType: OdoListType,
  Distance: Converters['Distance'],
): [title: string, content: string][] {
  if (listType === 'engine_hours') {
    const [start, end] = [read(report?.start?.engine_hours), read(report?.end?.engine_hours)];
    const inHours = (hours: number) => `${roundAndAddSeparator(hours)} H`;
    return [
      ['start engine hours', show(start, inHours)],
      ['end engine hours', show(end, inHours)],
      ['total engine hours', show(between(start, end), inHours)],
    ];
  }
  const [start, end] = [read(report?.start?.odo_km), read(report?.end?.odo_km)];
  const inUnit = (km: number) =>
    `${roundOdoValueWithSeparator(Distance(km, UNROUNDED))} ${Distance.unit.symbol}`;
  return [
    ['start odo', show(start, inUnit)],
    ['end odo', show(end, inUnit)],
    // An odometer at 0 has not been read: the other reading would pass for the distance.
    ['distance', start && end ? show(between(start, end), inUnit) : MISSING],
  ];
}
