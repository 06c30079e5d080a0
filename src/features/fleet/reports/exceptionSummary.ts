import { formatDuration } from '@/core/format/duration';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import i18n from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { MISSING } from './totals';
import type { ExceptionRow, Formatter } from './types';

const MINUTE = 60_000;

type Quantities = Pick<Formatter, 'getDistance' | 'getSpeed'> & Pick<VehicleFuel, 'getFuel' | 'energy'>;

interface ExceptionKind {
  title: string;
  /** The values for the placeholders in its sentence. */
  values?: (row: ExceptionRow, quantities: Quantities) => Record<string, string>;
}

function show(value: unknown, format: (value: number) => string): string {
  const number = Number(value ?? Number.NaN);
  return Number.isFinite(number) ? format(number) : MISSING;
}

const inWords = (milliseconds: number) => formatDuration(milliseconds, { words: i18n.dateWords });
const inMinutes = (minutes: number) => inWords(minutes * MINUTE);

/** By type; the key of a type's sentence is "exception_" and the type. */
const KINDS = new Map<string, ExceptionKind>(
  Object.entries<ExceptionKind>({
    idling: {
      title: 'Idling',
      values: (row, { getFuel }) => ({
        duration: show(row.idle_time, (minutes) => inMinutes(Math.abs(minutes))),
        fuel_consumed: show(row.idling_fuel_consumed, (amount) => getFuel(amount)),
      }),
    },
    hard_brake: { title: 'Hard braking' },
    stoppage: {
      title: 'Stoppage',
      values: (row) => ({ duration: show(row.stoppage_duration, inWords) }),
    },
    freerun: {
      title: 'Freerunning',
      values: (row, { getSpeed, getDistance }) => ({
        duration: show(row.freerun_duration, inMinutes),
        speed: show(row.freerun_max_speed, getSpeed),
        distance: show(row.freerun_distance, getDistance),
      }),
    },
    harsh_acceleration: { title: 'Harsh acceleration' },
    over_acc: { title: 'Over acceleration' },
    over_speed: {
      title: 'Over speeding',
      values: (row, { getSpeed, getDistance }) => ({
        duration: show(row.over_speed_duration, inWords),
        speed: show(row.over_speed_max, getSpeed),
        distance: show(row.overspeed_distance_covered, getDistance),
      }),
    },
  }),
);

/** The title is a translation key once it is in small letters; the description is translated. */
export function getExceptionSummary(
  row: ExceptionRow,
  quantities: Quantities,
  t: Translate,
): { title: string; description: string } {
  const type = row.type?.toLowerCase() ?? '';
  const kind = KINDS.get(type);
  if (!kind) return { title: MISSING, description: MISSING };
  const isEnergy = type === 'idling' && quantities.energy === 'electricity';
  const key = `exception_${type}${isEnergy ? '_ev' : ''}`;
  return { title: kind.title, description: t(key, kind.values?.(row, quantities)) };
}
