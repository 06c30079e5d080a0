import { extent, nice, ticks } from 'd3-array';
import { timeTicks } from 'd3-time';
import { format, startOfDay } from 'date-fns';
import { convertToLocaleString } from '@/core/format/numbers';

export type Range = readonly [from: number, to: number];
export type Scale = (value: number) => number;

/**
 * What x counts: plain numbers, milliseconds since 1970, or places in a list of labels. "time" names the day or the
 * hour, "day" only days, "dateTime" always both.
 */
export type XAxis = 'number' | 'time' | 'day' | 'dateTime' | readonly string[];

export const isTimeAxis = (axis: XAxis) => axis === 'time' || axis === 'day' || axis === 'dateTime';

export interface YAxis {
  /** 0 unless given; the axis goes lower when the values do. */
  min?: number;
  /** Fits the values unless given. */
  max?: number;
  /** Rising, at even distances; chosen by the chart unless given. */
  ticks?: number[];
  format?: (value: number) => string;
}

export interface Tick {
  value: number;
  label: string;
}

export const makeScale =
  ([from, to]: Range, [start, end]: Range): Scale =>
  (value) =>
    start + ((value - from) / (to - from)) * (end - start);

const showNumber = (value: number) => convertToLocaleString(value, false, false);

const isMidnight = (time: Date) => Number(startOfDay(time)) === Number(time);

/** Midnight is named by its day, so that one rule reads well from a minute to a year. */
const showTime = (time: Date) => format(time, isMidnight(time) ? 'd MMM' : 'h:mm aaa');

const showDateTime = (time: Date) => `${format(time, 'dd MMM yy')}\n${format(time, 'hh:mm a')}`;

/** Round steps can give twice as many ticks as were asked for; a quarter more still fits. */
function thinOut<Value>(values: Value[], count: number): Value[] {
  const step = Math.ceil(values.length / (1.25 * count));
  return values.filter((_, index) => index % step === 0);
}

export function getXTicks(axis: XAxis, [from, to]: Range, count: number): Tick[] {
  if (isTimeAxis(axis)) {
    const show = axis === 'dateTime' ? showDateTime : showTime;
    const round = timeTicks(new Date(from), new Date(to), count);
    const times = thinOut(axis === 'day' ? round.filter(isMidnight) : round, count);
    return times.map((time) => ({ value: Number(time), label: show(time) }));
  }
  const values = ticks(from, to, count);
  if (axis === 'number') return thinOut(values, count).map((value) => ({ value, label: showNumber(value) }));
  return values.map((value) => ({ value, label: axis[value] ?? '' })).filter(({ label }) => label);
}

/** The axis runs from the first tick to the last. */
export function getYTicks(values: number[], axis: YAxis, count: number): Tick[] {
  const { min = 0, max, format = showNumber } = axis;
  const [lowest = min, highest = min] = extent(values);
  const bottom = Math.min(min, lowest);
  const top = max ?? highest;
  const chosen = axis.ticks ?? ticks(...nice(bottom, top > bottom ? top : bottom + 1, count), count);
  return chosen.map((value) => ({ value, label: format(value) }));
}
