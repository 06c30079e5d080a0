const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Each unit's length, and how many of it make the next. */
const UNITS = [
  ['year', 365.2425 * DAY, Number.POSITIVE_INFINITY],
  ['month', 30 * DAY, 12],
  ['day', DAY, 30],
  ['hr', 60 * MINUTE, 24],
  ['min', MINUTE, 60],
] as const;

const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`;

/** Milliseconds to the nearest minute, as "1 hr, 30 mins"; seconds only below a minute. */
export function formatDurationText(milliseconds: number): string {
  const exact = Math.abs(milliseconds);
  const seconds = Math.floor(exact / 1000) % 60;
  if (exact < MINUTE) return seconds > 0 ? counted(seconds, 'sec') : '0 min';
  const duration = seconds > 30 ? exact + MINUTE : exact;
  return UNITS.flatMap(([unit, length, inNext]) => {
    const count = Math.floor(duration / length) % inNext;
    return count > 0 ? counted(count, unit) : [];
  }).join(', ');
}
