/*
 * Turns dashboard results into titled figures grouped by alert type. Output names such as
 * `idling_fuel_consumed` are looked up in a table built once from `STATS`, which gives the type
 * and the function that formats the value. Names outside the table are ignored, while a malformed
 * duration or AdBlue amount throws and so ends the whole summary.
 */
import { splitDuration } from '@/core/format/duration';
import type { DashboardQueryResult } from '@/features/services/dashboardQuery/types';
import type { BehaviourStatRow, BehaviourSummary } from '../types/summaries';

type Received = number | string | null | undefined;
export type BehaviourRow = Record<string, Received>;
type Stat = (value: Received) => BehaviourStatRow;

const count: Stat = (value) => ({ title: 'Count', value, unit: '' });

/**
 * Takes the title first and the value later, so one helper serves several entries of the table.
 */
const litres =
  (title: string): Stat =>
  (value) => ({ title, value, unit: 'L', is_fuel: true });

/**
 * Null and numeric texts throw as well. The result is a text with two decimals: 3.456 becomes
 * "3.46".
 */
const adBlueAmount: Stat = (value) => {
  if (typeof value !== 'number') throw new TypeError('The AdBlue amount is not a number');
  return litres('Amount')(value.toFixed(2));
};

/** The duration of a drive that still goes on is not known. */
const openDuration: Stat = (value) => ({
  title: 'Duration',
  value: splitDuration(Number(value))?.join(' '),
  unit: '',
});

/**
 * Takes milliseconds and insists on a known duration, whereas `openDuration` lets the value be
 * undefined.
 */
const duration: Stat = (milliseconds) => {
  const row = openDuration(milliseconds);
  if (!row.value) throw new TypeError('The duration is not a number');
  return row;
};

/** By alert type and the rest of the output's name. */
const STATS: Readonly<Record<string, Readonly<Record<string, Stat>>>> = {
  stoppage: { count, duration, max_duration: (value) => ({ ...duration(value), title: 'Max Stoppage' }) },
  idling: {
    count,
    // Idling arrives in seconds and loses its fraction before the conversion: 90.7 becomes 90,
    // then 90000 ms.
    duration: (seconds) => duration(Math.trunc(Number(seconds)) * 1000),
    fuel_consumed: litres('Fuel Consumed'),
  },
  overspeed: {
    count,
    max_speed: (value) => ({ title: 'Max Overspeed', value, unit: 'Km/h', is_speed: true }),
  },
  freerun: { count, duration: (seconds) => duration(Number(seconds) * 1000) },
  unscheduled_driving: { count, duration: openDuration },
  harsh_acceleration: { count },
  slow_running: { count, duration: openDuration },
  continuous_driving: { count, duration },
  hard_brake: { count },
  geofence: { motion_count: (value) => ({ title: 'Motion Count', value, unit: '' }) },
  fuel_filling: { count, amount: litres('Amount') },
  fuel_theft: { count, amount: litres('Amount') },
  def_theft: { count, amount: adBlueAmount },
  def_filling: { count, amount: adBlueAmount },
  def_low_level: { count, amount: litres('Amount') },
};

/**
 * Full names are joined here rather than split on receipt, because types and suffixes both contain
 * underscores, as in `fuel_filling_amount`.
 */
const BY_OUTPUT = new Map<string, { type: string; stat: Stat }>(
  Object.entries(STATS).flatMap(([type, stats]) =>
    Object.entries(stats).map(([suffix, stat]) => [`${type}_${suffix}`, { type, stat }] as const),
  ),
);

/** The figures of each alert type, from results that hold the one row of a vehicle. */
export function formatBehaviouralSummaryData(
  results: readonly DashboardQueryResult<BehaviourRow>[],
  types: readonly string[],
): BehaviourSummary {
  // Each requested type starts with an empty list, so one without figures is still present in the
  // summary.
  const summary: BehaviourSummary = Object.fromEntries(types.map((type) => [type, []]));
  for (const { output } of results) {
    // Null means no figures and is skipped; an undefined output is an error.
    if (output === null) continue;
    if (!output) throw new TypeError('A result has no output');
    // No rows, or more than one, can't be read as the figures of a single vehicle.
    if (output.length !== 1) continue;
    for (const [name, value] of Object.entries(output[0] ?? {})) {
      const known = BY_OUTPUT.get(name);
      // A type that was not requested has no list, and then the value isn't even formatted, so a
      // bad one there can't throw.
      if (known) summary[known.type]?.push(known.stat(value));
    }
  }
  return summary;
}
