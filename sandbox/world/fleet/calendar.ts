import { remainder } from './remainder';
import type { Vehicle } from './vehicles';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

const clocks = new Map<string, Intl.DateTimeFormat>();

function clockOf(timeZone: string): Intl.DateTimeFormat {
  const clock =
    clocks.get(timeZone) ??
    new Intl.DateTimeFormat('en-US', { timeZone, dateStyle: 'short', timeStyle: 'medium', hourCycle: 'h23' });
  clocks.set(timeZone, clock);
  return clock;
}

/** How far local time is ahead of universal time. */
function offsetAt(timeZone: string, time: number): number {
  const [month = 1, day = 1, year = 0, hour, minute, second] = (
    clockOf(timeZone).format(time).match(/\d+/g) ?? []
  ).map(Number);
  return Date.UTC(2000 + year, month - 1, day, hour, minute, second) - Math.floor(time / 1000) * 1000;
}

export const localHour = (timeZone: string, time: number): number =>
  remainder(time + offsetAt(timeZone, time), DAY) / HOUR;

/** The midnights asked for last. Telling local time is slow, and a whole fleet asks for the same few. */
const midnights: { timeZone: string; day: number; time: number }[] = [];
const MIDNIGHTS_KEPT = 64;

function midnightOf(timeZone: string, day: number): number {
  const slot = remainder(day, MIDNIGHTS_KEPT);
  const kept = midnights[slot];
  if (kept?.day === day && kept.timeZone === timeZone) return kept.time;
  const time = day * DAY - offsetAt(timeZone, day * DAY);
  midnights[slot] = { timeZone, day, time };
  return time;
}

/** The midnights that begin the local days of a period, the first of them at or before its beginning. */
export function localDaysBetween(timeZone: string, from: number, to: number): number[] {
  let day = Math.floor(from / DAY) + 1;
  while (midnightOf(timeZone, day) > from) day -= 1;
  const days: number[] = [];
  for (; midnightOf(timeZone, day) < to; day += 1) days.push(midnightOf(timeZone, day));
  return days;
}

/** A moment as people read it in a file: "2026-03-10 14:05:00". */
export const localTimeText = (timeZone: string, time: number): string =>
  new Date(time + offsetAt(timeZone, time)).toISOString().slice(0, 19).replace('T', ' ');

/**
 * When a vehicle's day begins. Days begin with the vehicle's shift, not at midnight: somebody is always on the road,
 * and midnight is a moment like any other.
 */
export const beginningOf = ({ timeZone, dayBegins }: Vehicle, day: number): number =>
  midnightOf(timeZone, day) + Math.round(dayBegins * HOUR);

/** The number of the vehicle's day that a moment falls into. */
export function dayAt(vehicle: Vehicle, time: number): number {
  let day = Math.floor(time / DAY) + 1;
  while (beginningOf(vehicle, day) > time) day -= 1;
  return day;
}

/** The numbers of the vehicle's days that a period touches. */
export function daysIn(vehicle: Vehicle, { from, to }: { from: number; to: number }): number[] {
  const first = dayAt(vehicle, from);
  return Array.from({ length: dayAt(vehicle, to) - first + 1 }, (_, index) => first + index);
}

/** Every vehicle rests one day in seven, each on its own. */
export const daysSinceRest = ({ restsOn }: Vehicle, day: number): number => remainder(day - restsOn, 7);

/** The fleet was bought around this day; what vehicles have done is counted from here. */
export const DAY_ONE = Date.UTC(2023, 0, 1) / DAY;

/** How many days the vehicle has worked before this one. */
export const workdaysBefore = ({ restsOn }: Vehicle, day: number): number =>
  day - DAY_ONE - Math.floor((day - restsOn + 6) / 7) + Math.floor((DAY_ONE - restsOn + 6) / 7);
