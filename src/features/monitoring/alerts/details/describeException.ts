/*
 * Turns an exception row of a report into a title and figures. The row's type picks a layout,
 * whose figures are functions built once from a field's name; each reads its field from the row
 * and writes it with the formatters of the setting passed in. The fields are read as bare numbers,
 * and one that can't be read keeps its label, with '--' as its value.
 */
import { formatDuration } from '@/core/format/duration';
import type { AlertLog } from '@/core/records/alert';
import type { QuantityFormatter } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { DateWords } from '@/i18n/types';
import { getFuelLabel } from './describeRow';
import type { Fact, TitledFacts } from './types';

interface Setting {
  formatters: QuantityFormatter;
  fuel: Pick<VehicleFuel, 'getFuel'>;
  isElectric: boolean;
  dateWords?: DateWords;
}

type Figure = (row: AlertLog, setting: Setting) => Fact;

const MINUTE = 60_000;

/**
 * parseFloat takes numbers and texts alike, so '91.6' becomes 91.6, while null, undefined and ''
 * give NaN and so '--'. A 0 is written as a value.
 */
function show(value: unknown, write: (value: number) => string): string {
  const number = Number.parseFloat(String(value));
  return Number.isFinite(number) ? write(number) : '--';
}

/**
 * millisecondsEach is the length of the field's unit: an idle_time of 72.5 minutes becomes
 * 4,350,000 ms, written as '1 hour, 12 minutes'.
 */
const duration =
  (field: string, millisecondsEach = 1): Figure =>
  (row, { dateWords: words }) => ({
    label: 'Duration',
    value: show(row[field], (count) => formatDuration(count * millisecondsEach, { words })),
  });
const speed =
  (field: string): Figure =>
  (row, { formatters }) => ({ label: 'Speed', value: show(row[field], formatters.getSpeed) });
const distance =
  (field: string): Figure =>
  (row, { formatters }) => ({ label: 'Distance', value: show(row[field], formatters.getDistance) });
const fuelUsed: Figure = (row, { fuel, isElectric }) => ({
  label: getFuelLabel(isElectric),
  value: show(row.idling_fuel_consumed, (amount) => fuel.getFuel(amount)),
});

const LAYOUTS: Readonly<Partial<Record<string, [title: string, ...figures: Figure[]]>>> = {
  idling: ['Idling', duration('idle_time', MINUTE), fuelUsed],
  hard_brake: ['Hard braking'],
  stoppage: ['Stoppage', duration('stoppage_duration')],
  freerun: [
    'Free running',
    duration('freerun_duration', MINUTE),
    speed('freerun_max_speed'),
    distance('freerun_distance'),
  ],
  harsh_acceleration: ['Harsh acceleration'],
  over_acc: ['Over acceleration'],
  over_speed: [
    'Over-speeding',
    duration('over_speed_duration'),
    speed('over_speed_max'),
    distance('overspeed_distance_covered'),
  ],
};

/** Reports ask for "overspeed" and may be answered with either spelling. */
export const getExceptionType = ({ type }: AlertLog) => (type === 'overspeed' ? 'over_speed' : (type ?? ''));

/** The title and the figures of an exception row of a report. */
export function describeException(row: AlertLog, setting: Setting): TitledFacts {
  // An unlisted type still gets a title, '--', but no facts.
  const [title, ...figures] = LAYOUTS[getExceptionType(row)] ?? ['--'];
  return { title, facts: figures.map((figure) => figure(row, setting)) };
}
