import type { DateWords } from '@/i18n/types';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Amounts and their units in turn; the hours beside days carry the comma that parts them. */
export type DurationPair =
  | [amount: number, unit: 's' | 'min' | 'hr' | 'd']
  | [hours: number, 'hr', minutes: number, 'min']
  | [days: number, 'd', hours: string, 'hr'];

/** A duration in milliseconds as one or two amounts, never less than a second; nothing for what is no number. */
export function splitDuration(duration: number): DurationPair | undefined {
  if (Number.isNaN(duration)) return undefined;
  if (duration < SECOND) return [1, 's'];
  if (duration < MINUTE) return [Math.ceil(duration / SECOND), 's'];
  if (duration < HOUR) return [Math.floor(duration / MINUTE), 'min'];
  if (duration < DAY) {
    const hours = Math.floor(duration / HOUR);
    const minutes = Math.floor((duration % HOUR) / MINUTE);
    return minutes > 0 ? [hours, 'hr', minutes, 'min'] : [hours, 'hr'];
  }
  const days = Math.floor(duration / DAY);
  const rest = duration % DAY;
  return rest >= HOUR ? [days, 'd', `, ${Math.round(rest / HOUR)}`, 'hr'] : [days, 'd'];
}

/** The parts of `splitDuration` as a text: "2hr 5min", "3d 4hr". */
export function getTimeSince(parts?: readonly (string | number)[]): string {
  if (!parts?.length) return '--';
  return parts
    .join('')
    .replace(/[^a-z\d]/gi, '')
    .replace(/[a-z](?=[^a-z])/g, '$& ');
}

/** Each with its length, and its name in a language's words. */
const UNITS = {
  year: [365.25 * DAY, 'xYears'],
  month: [(365.25 * DAY) / 12, 'xMonths'],
  day: [DAY, 'xDays'],
  hour: [HOUR, 'xHours'],
  minute: [MINUTE, 'xMinutes'],
  second: [SECOND, 'xSeconds'],
} as const;

type Unit = keyof typeof UNITS;

interface DurationFormat {
  /** The largest first. */
  units?: readonly Unit[];
  noCommas?: boolean;
  /** Those of the language that the text around it is in; English without. */
  words?: DateWords;
}

const countUnits = (count: number, unit: Unit, words: DateWords) =>
  words?.formatDistance(UNITS[unit][1], count) ?? `${count} ${unit}${count === 1 ? '' : 's'}`;

/** Milliseconds as words for a sentence: "2 hours, 5 minutes". */
export function formatDuration(
  duration: number,
  { units, noCommas = false, words }: DurationFormat = {},
): string {
  if (Number.isNaN(duration)) return '--';
  let rest = Math.max(0, duration);
  const counts = (units ?? (rest < MINUTE ? ['second'] : ['day', 'hour', 'minute'])).map((unit) => {
    const [length] = UNITS[unit];
    const count = Math.floor(rest / length);
    rest %= length;
    return { unit, count };
  });
  const shown = counts.filter(({ count }) => count > 0);
  return (shown.length > 0 ? shown : counts.slice(-1))
    .map(({ unit, count }) => countUnits(count, unit, words))
    .join(noCommas ? ' ' : ', ');
}

const roundHalfAwayFromZero = (value: number) => Math.sign(value) * Math.round(Math.abs(value));

/** Seconds as "45 secs", "12 mins" or "2 hrs 5 mins"; "-" for none. */
export function secondsToMinutes(seconds?: number | null): string {
  if (!seconds) return '-';
  if (seconds < 60) return `${roundHalfAwayFromZero(seconds)} secs`;
  const minutes = seconds / 60;
  if (minutes <= 60) return `${Math.round(minutes)} mins`;
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  return `${hours} ${hours === 1 ? 'hr' : 'hrs'} ${Math.round(rest)} ${rest <= 1 ? 'min' : 'mins'}`;
}

const SHORT_UNITS = [
  ['day', 'day'],
  ['hr', 'hour'],
  ['min', 'minute'],
  ['sec', 'second'],
] as const;

/** "1 hrs 5 mins" for a sentence in the language that has these words; English without. */
export function translateDuration(duration: string, words: DateWords): string {
  if (!words) return duration;
  return SHORT_UNITS.reduce(
    (text, [short, unit]) =>
      text.replace(new RegExp(`(\\d+) ${short}s?\\b`, 'gi'), (_, count) =>
        countUnits(Number(count), unit, words),
      ),
    duration,
  );
}
