import { getTimeSince, splitDuration } from '@/core/format/duration';
import { roundToDecimals } from '@/core/format/numbers';
import type { VehicleSpec } from '@/core/records/specification';
import { getFuelPerHour } from '@/core/units/getFuelPerHour';
import { energyOf } from '@/core/units/vehicleFuel';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import type { EvEfficiency, Formatter, Totals } from './types';

export const MISSING = '--';
const HOUR = 3_600_000;

/** What decides the units of a vehicle's figures. */
export interface SpecFacts {
  isElectric: boolean;
  /** kWh. */
  capacity?: number;
}

/** `accountType` decides where the specification is missing or names no fuel. */
export const readSpecFacts = (
  spec: Pick<VehicleSpec, 'fuel' | 'battery_capacity'> = {},
  accountType?: string,
): SpecFacts => ({
  isElectric: energyOf(spec, accountType) === 'electricity',
  capacity: spec.battery_capacity ?? undefined,
});

/** The row with efficiency in place of mileage, and kWh in place of fuel. */
export function toElectricTotals<Row extends Totals>(
  row: Row,
  capacity: number | undefined,
  getEfficiency: EvEfficiency,
): Row {
  const { distance, calibrated_kwh_consumed, calibrated_charge_consumed, fuel_consumed_on_idle: idle } = row;
  return {
    ...row,
    mileage: getEfficiency(distance, calibrated_kwh_consumed, capacity, calibrated_charge_consumed),
    fuel_consumed: calibrated_kwh_consumed,
    fuel_consumed_on_idle: idle && (idle * Number(capacity)) / 100,
  };
}

/** The row with fuel per engine hour in place of mileage. */
export const toMachineTotals = <Row extends Totals>(row: Row): Row => ({
  ...row,
  mileage: getFuelPerHour(row),
});

/** By the device's own distance. What can't be worked out is no finite number, which shows as "--". */
export function totalsOfTrip(trip: HubReportRow): Totals {
  const distance = Number(trip.device_distance ?? Number.NaN) / 1000;
  return { ...trip, distance, mileage: distance / Number(trip.fuel_consumed) };
}

/** "2hr 5min" */
export const showDuration = (milliseconds: number | null | undefined) =>
  milliseconds === null || milliseconds === undefined
    ? MISSING
    : getTimeSince(splitDuration(Number(milliseconds)));

/** A missing time and 0 both show as "--". */
export const showSeconds = (seconds: number | null | undefined) =>
  seconds ? showDuration(seconds * 1000) : MISSING;

/** The engine's own hours win over the time of the trips. */
export const getRunningTime = (engineHours: number | null | undefined, seconds: number | null | undefined) =>
  engineHours ? showDuration(roundToDecimals(engineHours * HOUR, 2)) : showSeconds(seconds);

export const showAverageSpeed = (
  kilometres: number | null | undefined,
  seconds: number | null | undefined,
  getSpeed: Formatter['getSpeed'],
) => (kilometres && seconds ? getSpeed(kilometres / (seconds / 3600)) : MISSING);
