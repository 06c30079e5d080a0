import type { Figure } from '@/core/records/alert';
import { toDate } from '@/ui/dates/standardDates';

type Words = readonly [hours: string, minutes: string, seconds: string];

function writeDuration(input: unknown, [hrs, mins, sec]: Words): string {
  const total = Number(input);
  if (!total || !Number.isFinite(total)) return '--';
  if (total < 60) return `${total < 1 ? input : Math.trunc(total)} ${sec}`;
  const minutes = Math.floor(total / 60);
  const rest = `${minutes % 60} ${mins} ${Math.floor(total % 60)} ${sec}`;
  return minutes < 60 ? rest : `${Math.floor(minutes / 60)} ${hrs} ${rest}`;
}

/** Seconds, as a number or in a text, as "1 Hrs 5 Mins 3 Sec"; "--" for none. */
export const getDuration = (seconds: unknown) => writeDuration(seconds, ['Hrs', 'Mins', 'Sec']);

export const getDurationTurkish = (seconds: unknown) => writeDuration(seconds, ['saat', 'dakika', 'saniye']);

/** An instant that is given in milliseconds, as a number or in a text, or as a written date. */
export const readInstant = (instant: number | string) =>
  Number.isNaN(Number(instant)) ? Number(toDate(instant)) : Math.trunc(Number(instant));

export const getDurationUsingStartAndEndTime = (start: Figure | undefined, end: Figure | undefined) =>
  start && end ? getDuration((readInstant(end) - readInstant(start)) / 1000) : '';
