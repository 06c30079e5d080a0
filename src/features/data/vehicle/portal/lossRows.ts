/*
 * Reshapes back-end rows into the rows that the loss state holds. The first three formatters match
 * the idling, theft and bad health detail queries and pick columns by the output names given
 * there, so both sides must change together. The last one takes the fault codes and findings of
 * one bad health period.
 */
import { randomUUID } from 'expo-crypto';
import { getLatLongFromLocation } from '@/core/geo/getLatLongFromLocation';
import type { QueryRow } from '@/features/services/dashboardQuery/types';
import { toDate } from '@/ui/dates/standardDates';
import type { LossRow } from '../types/insights';

/**
 * Anything but a non-empty text gives null.
 */
const placeOf = (point: unknown) =>
  point && typeof point === 'string' ? getLatLongFromLocation(point) : null;

// `moneyLoss` holds litres: screens turn them into money.

export const vehicleIdlingDataFormatter = (rows: readonly QueryRow[]): LossRow[] =>
  rows.map(({ id, timestamp, fuel_consumed, duration, location, address }) => ({
    id: id || randomUUID(),
    timestamp,
    fuel_consumed,
    duration,
    location: placeOf(location),
    moneyLoss: fuel_consumed,
    address,
  }));

export const vehicleTheftDataFormatter = (rows: readonly QueryRow[]): LossRow[] =>
  rows.map(({ id, timestamp, theft, alert_location, address }) => ({
    id,
    timestamp,
    moneyLoss: theft,
    theft,
    location: placeOf(alert_location),
    address,
  }));

/**
 * A start time that comes as text becomes epoch milliseconds; a number passes through unchanged.
 */
export const vehicleBadHealthDataFormatter = (rows: readonly QueryRow[]): LossRow[] =>
  rows.map(({ id, start_time, distance, excess_fuel_consumed, expectedMileage, observedMileage }) => ({
    id,
    start_time: typeof start_time === 'string' ? toDate(start_time)?.getTime() : start_time,
    distance,
    excess_fuel_consumed,
    expectedMileage,
    observedMileage,
    moneyLoss: excess_fuel_consumed,
  }));

const DETAILS = ['alert', 'count', 'description', 'distance', 'fuel_consumed', 'total_engine_hours', 'type'];

/**
 * These rows get a fresh id at each call, so an id can't be matched across fetches. An empty field
 * or a count of 0 becomes null.
 */
export const badHealthDataFormatter = (rows: readonly QueryRow[]): LossRow[] =>
  rows.map((row) => ({
    id: randomUUID(),
    ...Object.fromEntries(DETAILS.map((field) => [field, row[field] || null])),
  }));
