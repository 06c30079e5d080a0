/*
 * Describes the three choices that make up a night driving rule, and reads a stored rule into the
 * values those choices use. What the stored rule lacks stays undefined, and `isComplete` looks for
 * exactly that in each of `NIGHT_FIELDS`, so a field added there becomes required as well.
 */
import type { StoredNightRule } from '@/core/records/account';
import type { NightDrivingKey } from '@/features/customers/accounts/state/alertConfig';

/** The two hours, and the threshold in minutes. */
export type NightValues = Partial<Record<NightDrivingKey, number>>;

interface NightField {
  key: NightDrivingKey;
  /** Never translated. */
  label: string;
  placeholder: string;
  title: string;
  choices: readonly { id: string; label: string; value: number }[];
}

/**
 * The id is the value as text, so a field's values must differ from each other.
 */
const choicesOf = (values: number[], labelOf: (value: number) => string) =>
  values.map((value) => ({ id: String(value), label: labelOf(value), value }));

const clockTime = (hour: number) => `${String(hour).padStart(2, '0')}:00`;

/**
 * Start hours run across midnight, so a start of 22 with an end of 5 is normal.
 */
export const NIGHT_FIELDS: readonly NightField[] = [
  {
    key: 'start',
    label: 'Start Time',
    placeholder: 'Start Time',
    title: 'Select Start Time',
    choices: choicesOf([19, 20, 21, 22, 23, 0, 1, 2], clockTime),
  },
  {
    key: 'end',
    label: 'End Time',
    placeholder: 'End Time',
    title: 'Select End Time',
    choices: choicesOf([4, 5, 6, 7, 8], clockTime),
  },
  {
    key: 'time_limit',
    label: 'Send an alert if vehicle driven for',
    placeholder: 'Select Threshold',
    title: 'Select Threshold',
    choices: choicesOf([5, 10, 15, 20, 25, 30], (minutes) => `${minutes} min`),
  },
];

/**
 * The stored limit is in milliseconds: 600,000 becomes 10. `??` keeps hour 0 and turns null into
 * undefined.
 */
export const toNightValues = (rule: StoredNightRule | null | undefined): NightValues => ({
  start: rule?.times?.start?.hour ?? undefined,
  end: rule?.times?.end?.hour ?? undefined,
  time_limit: typeof rule?.time_limit === 'number' ? rule.time_limit / 60_000 : undefined,
});

/** Midnight is 0, and a choice like any other. */
export const isComplete = (values: NightValues): values is Required<NightValues> =>
  NIGHT_FIELDS.every(({ key }) => values[key] !== undefined);
