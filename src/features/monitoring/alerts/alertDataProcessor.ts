/*
 * Turns a raw alert row into one whose times, durations, speeds and quantities are texts for
 * display. Three writers each read the untouched row and return their part, and alertDataProcessor
 * lays these parts over a copy of the row. Raw start and end values survive under names of their
 * own, because the texts take over the original field names. Zero and missing values are told
 * apart in some fields and treated alike in others, so the choice of helper matters for each
 * field.
 */
import { getShowableString } from '@/core/format/text';
import type { Figure } from '@/core/records/alert';
import type { Converter } from '@/core/units/convert';
import type { Converters } from '@/core/units/converters';
import { stringFormat } from '@/core/units/displayFormatter';
import { getDuration, getDurationUsingStartAndEndTime, readInstant } from './durationTexts';
import { DATE_TIME_LONG, formatDate } from './formatDate';
import { parseLatLong } from './parseLatLong';

type Row = Record<string, unknown>;
type Units = Pick<Converters, 'Speed' | 'Distance' | 'Fuel' | 'Mass'>;

/** A row with its figures written out for people. */
export interface ProcessedAlert extends Row {
  processed: true;
  /** The row's own type; `alert_type` has it in words. */
  type: string;
}

/** Fields of seconds, each with the field that tells its end. The first one that is set ends the alert. */
const DURATIONS: readonly [field: string, endField?: string][] = [
  ['idle_time', 'idle_to_date'],
  ['over_speed_duration', 'overspeed_to_date'],
  ['freerun_duration', 'freerun_to_date'],
  ['stoppage_duration', 'stoppage_to_date'],
  ['unscheduled_driving_duration', 'unscheduled_driving_to_date'],
  ['continuous_driving_duration', 'continuous_driving_to_date'],
  ['harsh_acceleration_duration'],
  ['hard_brake_duration'],
  ['slow_running_duration', 'slow_running_to_date'],
];

/**
 * Cuts towards zero, so 45.678 gives 45. A missing value gives NaN.
 */
const whole = (value: unknown) => Math.trunc(Number(value));
/**
 * Zero counts as given here, unlike in a plain truthiness check.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null;
const asFigure = (value: unknown): Figure =>
  typeof value === 'number' || typeof value === 'string' ? value : null;

/**
 * Null, zero, an empty text and an instant that can't be read, such as "soon", all come out as an
 * empty text.
 */
function writeInstant(instant: Figure): string {
  const time = instant ? readInstant(instant) : Number.NaN;
  return Number.isNaN(time) ? '' : formatDate(time, DATE_TIME_LONG);
}

function writeTimes(row: Row): Row {
  const [start, end] = [asFigure(row.start_time), asFigure(row.end_time)];
  // Both parts become numbers before they are added, since the timestamp may be a text and + would
  // join the two. The timestamp is in milliseconds and the duration in seconds, so 75 adds 75,000.
  const endAfter = (seconds: unknown) => whole(row.timestamp) + whole(seconds) * 1000;
  // The end comes from the first truthy duration: with idle_time 0 and stoppage_duration 30, it is
  // 30 seconds after the timestamp. A duration that the row brings itself wins over the one
  // between start and end.
  const texts: Row = {
    timestamp: writeInstant(asFigure(row.timestamp)),
    startTime: row.timestamp || null,
    endTime: row.timestamp ? endAfter(DURATIONS.map(([field]) => row[field]).find(Boolean)) : null,
    raw_start_time: start || '',
    raw_end_time: end || '',
    start_time: writeInstant(start),
    end_time: writeInstant(end),
    duration: row.duration
      ? getDuration(Number(row.duration).toFixed(2))
      : getDurationUsingStartAndEndTime(start, end),
  };
  // Zero or missing seconds blank both the duration and its end. The end also needs a timestamp to
  // count from, so without one only the duration is written.
  for (const [field, endField] of DURATIONS) {
    texts[field] = row[field] ? getDuration(whole(row[field])) : '';
    if (endField) texts[endField] = row[field] && row.timestamp ? writeInstant(endAfter(row[field])) : '';
  }
  return texts;
}

/** Speeds get the account's symbol but stay as they came. */
function writeSpeeds(row: Row, { unit: { symbol } }: Converter): Row {
  // Blank for zero, and no rounding. The helper below rounds and keeps zero: a start speed of 0
  // reads "0 km/h", and only a missing one becomes a dash.
  const exact = (speed: unknown) => (speed ? `${speed} ${symbol}` : '');
  const rounded = (speed: unknown) => (isGiven(speed) ? `${Math.round(Number(speed))} ${symbol}` : '-');
  return {
    over_speed_max: exact(row.over_speed_max),
    freerun_max_speed: exact(row.freerun_max_speed),
    hard_brake_high_speed: row.hard_brake_high_speed ? rounded(row.hard_brake_high_speed) : '',
    hard_brake_start_speed: rounded(row.hard_brake_start_speed),
    hard_brake_end_speed: rounded(row.hard_brake_end_speed),
    harsh_acceleration_high_speed: rounded(row.harsh_acceleration_high_speed || null),
    harsh_acceleration_start_speed: rounded(row.harsh_acceleration_start_speed),
    harsh_acceleration_end_speed: rounded(row.harsh_acceleration_end_speed),
  };
}

function writeQuantities(row: Row, { Distance, Fuel, Mass }: Units, isGas: boolean): Row {
  const ifPositive = (convert: Converter, value: unknown, decimalPlaces: number) =>
    Number(value) > 0 ? convert(Number(value), { decimalPlaces, stringFormat }) : '';
  // These four don't go through ifPositive. A hub distance of 0 is a real reading and shows as "0
  // km", while the idling fuel and the kilograms get a symbol without being converted.
  const { hub_distance, idling_fuel_consumed, amount_in_kgs, energy_consumed } = row;
  return {
    overspeed_distance_covered:
      ifPositive(Distance, row.overspeed_distance_covered, 1) || `NA ${Distance.unit.symbol}`,
    freerun_distance: ifPositive(Distance, row.freerun_distance, 1),
    distance_covered: ifPositive(Distance, row.distance_covered, 1) || '-',
    hub_distance: isGiven(hub_distance)
      ? Distance(Number(hub_distance), { decimalPlaces: 1, stringFormat })
      : '-',
    amount: ifPositive(Fuel, row.amount, 3),
    rmc_consumption: ifPositive(Fuel, row.rmc_consumption, 2) || '-',
    idling_fuel_consumed: idling_fuel_consumed
      ? `${idling_fuel_consumed} ${(isGas ? Mass : Fuel).unit.symbol}`
      : '',
    amount_in_kgs: amount_in_kgs ? `${amount_in_kgs} ${Mass.unit.symbol}` : '-',
    energy_consumed: `${isGiven(energy_consumed) ? Number(energy_consumed).toFixed(2) : '--'} kWh`,
  };
}

export function alertDataProcessor(
  row: Row | null | undefined,
  units: Units,
  isGas = false,
  isInternalUser = false,
): ProcessedAlert | null {
  if (!row) return null;
  // Kept before alert_type is replaced by its words: "fuel_chori" stays in type while alert_type
  // becomes "Fuel Theft".
  const type = typeof row.alert_type === 'string' ? row.alert_type : '';
  // Later spreads win, so the row has to come first or its raw values would cover the texts. A
  // location that isn't a text ends up as null.
  return {
    ...row,
    ...writeTimes(row),
    ...writeSpeeds(row, units.Speed),
    ...writeQuantities(row, units, isGas),
    processed: true,
    is_int_user: isInternalUser,
    type,
    alert_type_value: type,
    alert_type: getShowableString(type),
    location: typeof row.location === 'string' ? parseLatLong(row.location) : null,
    driver_name: row.driver_name || '-',
    hub_name: row.hub_name || '-',
    geofence_name: row.geofence_name || '-',
  };
}
