/*
 * Prepares raw log rows for display: speeds, distances, fuel and durations become texts in the
 * user's units, and instants become a date. `toAlertLogRow` runs the writer of each known figure,
 * then lays the elapsed time of a drive still going on over the result. It must get the raw row,
 * because the writers expect numbers and a row already converted would be written twice.
 */
import { roundAsWritten } from '@/core/format/numbers';
import type { AlertLog } from '@/core/records/alert';
import type { createDisplayFormatter } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { getDuration, getDurationTurkish, readInstant } from '../durationTexts';

/** A row of the log whose time and figures are texts to show. */
export interface AlertLogRow extends AlertLog {
  timestamp: string;
}

export interface RowSetting {
  isTurkish: boolean;
  units: Pick<ReturnType<typeof createDisplayFormatter>, 'getSpeed' | 'getDistance'>;
  /**
   * Asked again for each row, since the unit depends on the vehicle: 1.5 may read as litres for
   * one and kilograms for another.
   */
  fuelOf: (vehicle: { vehicleId?: string; specId?: string }) => Pick<VehicleFuel, 'getFuel'>;
  /** What is still going on has lasted until then. */
  now: number;
}

type Writer = (value: unknown, setting: RowSetting, row: AlertLog) => string;

/**
 * Fractions of a second are cut, not rounded: 330.9 becomes 330, or "5 mins 30 sec".
 */
const duration: Writer = (seconds, { isTurkish }) =>
  (isTurkish ? getDurationTurkish : getDuration)(Math.trunc(Number(seconds)));
const speed: Writer = (value, { units }) => units.getSpeed(value);

const FIGURES: Readonly<Record<string, Writer>> = {
  over_speed_max: speed,
  over_speed_duration: duration,
  idling_fuel_consumed: (value, { fuelOf }, { vehicle_id: vehicleId, spec_id: specId }) =>
    fuelOf({ vehicleId, specId }).getFuel(value),
  idle_time: duration,
  freerun_max_speed: speed,
  // Rounded to one decimal while still in kilometres, before the units are applied: 0.34 becomes
  // 0.3.
  freerun_distance: (km, { units }) => units.getDistance(roundAsWritten(Number(km), 1)),
  freerun_duration: duration,
  hard_brake_start_speed: speed,
  hard_brake_end_speed: speed,
  hard_brake_duration: duration,
  harsh_acceleration_high_speed: speed,
  harsh_acceleration_start_speed: speed,
  harsh_acceleration_end_speed: speed,
  harsh_acceleration_duration: duration,
  stoppage_duration: duration,
  slow_running_duration: duration,
  unscheduled_driving_duration: duration,
  continuous_driving_duration: duration,
};

/** These are told while they go on, and have no duration until they are over. */
const DRIVES: readonly unknown[] = ['unscheduled_driving', 'continuous_driving'];

/**
 * The order matters if a row has several locations: the first that isn't empty becomes
 * `alert_location`.
 */
const LOCATIONS = [
  'geofence',
  'idling',
  'overspeed',
  'hard_brake',
  'stoppage',
  'freerun',
  'harsh_acceleration',
  'unscheduled_driving',
  'slow_running',
  'continuous_driving',
].map((table) => `alert_${table}_location`);

/**
 * An instant of 0 or NaN becomes undefined, so callers need only one test.
 */
const instantOf = (value: unknown) =>
  (typeof value === 'number' || typeof value === 'string' ? readInstant(value) : 0) || undefined;

/** The time since a start, as "2 days 3 hrs 15 mins". A part that is 0 leaves its blank behind. */
export function getduration(start: number, now: number): string {
  // A start 51 hours and 15 minutes ago gives 3075 minutes, then 51 hours, and so "2 days 3 hrs 15
  // mins".
  const minutes = Math.trunc((now - start) / 60_000);
  const hours = Math.trunc(minutes / 60);
  const part = (count: number, unit: string) => (count > 0 ? `${count} ${unit}` : '');
  return `${part(Math.trunc(hours / 24), 'days')} ${part(hours % 24, 'hrs')} ${Math.abs(minutes % 60)} mins`;
}

function elapsedOf(row: AlertLog, now: number) {
  const field = `${row.alert_type}_duration`;
  const start = instantOf(row[`${row.alert_type}_start_time`]);
  // An empty object leaves the row's duration as it was.
  return DRIVES.includes(row.alert_type) && !row[field] && start ? { [field]: getduration(start, now) } : {};
}

export function toAlertLogRow(row: AlertLog, setting: RowSetting): AlertLogRow {
  // A continuous drive without a start time shows no time at all; its own timestamp doesn't step
  // in.
  const shownTime = instantOf(
    row.alert_type === 'continuous_driving' ? row.continuous_driving_start_time : row.timestamp,
  );
  // Null, undefined and 0 all become an empty text, which the sentences then show as `MISSING`.
  const figures = Object.entries(FIGURES).map(([field, write]) => [
    field,
    row[field] ? write(row[field], setting, row) : '',
  ]);
  // Later entries win. The elapsed time must follow the figures, which hold an empty text for the
  // very duration it fills in.
  return {
    ...row,
    ...Object.fromEntries(figures),
    ...elapsedOf(row, setting.now),
    timestamp: shownTime ? getStandardDateString(shownTime, undefined, { showSeconds: true }) : '',
    // The alert's id is made of it.
    timestamp_ms: instantOf(row.timestamp),
    alert_location: LOCATIONS.map((field) => row[field]).find(Boolean),
  };
}

/** A stoppage is listed only once it is over. */
export const isListed = (row: AlertLog) => !row.stoppage_going_on;
