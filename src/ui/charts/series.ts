import { ascending, extent } from 'd3-array';
import type { Range } from './axis';

export interface ChartPoint {
  x: number;
  y: number;
  /** Gives what a tap shows, in one line or several: few of 5,000 texts are ever read. */
  marker?: () => string;
  /** Wins over the colour of the series. */
  color?: string;
  /** Of a bubble: its area, against the largest of its series. */
  size?: number;
  /** Of a candle, whose `y` is where it closed. */
  candle?: { open: number; low: number; high: number };
}

export type Side = 'left' | 'right';

export interface ChartSeries {
  kind: 'line' | 'bar' | 'scatter' | 'candle' | 'bubble';
  /** Those of a line rise in x. */
  points: ChartPoint[];
  color: string;
  /** Names the series in the legend. */
  label?: string;
  /** Where its values are written: on the left unless given. */
  axis?: Side;
  /** Of a line. */
  width?: number;
  /** Of a line: lengths of dash and gap. */
  dashes?: [number, number];
  /** Of a line: marks each of its points. */
  hasDots?: boolean;
  /** Tints the area under a line. */
  isFilled?: boolean;
}

/** A point as it is drawn: a bar may stand on another. */
export interface PlacedPoint extends ChartPoint {
  base: number;
}

export interface PlacedSeries extends ChartSeries {
  points: PlacedPoint[];
  axis: Side;
}

/** Bars at the same x stand on each other, in the order of their series. */
export function placeSeries(series: ChartSeries[]): PlacedSeries[] {
  const tops = new Map<number, number>();
  const stack = (point: ChartPoint) => {
    const base = tops.get(point.x) ?? 0;
    tops.set(point.x, base + point.y);
    return { ...point, base, y: base + point.y };
  };
  return series.map(({ axis = 'left', ...one }) => ({
    ...one,
    axis,
    // One point that is no number would end the whole path.
    points: one.points
      .filter(({ x, y }) => Number.isFinite(x) && Number.isFinite(y))
      .map((point) => (one.kind === 'bar' ? stack(point) : { ...point, base: 0 })),
  }));
}

/** The distance from bar to bar; that of a lone bar is one unit of the axis. */
export function getBarStep(series: PlacedSeries[], unit: number): number {
  const bars = series
    .filter(({ kind }) => kind === 'bar' || kind === 'candle')
    .flatMap(({ points }) => points.map(({ x }) => x));
  const places = [...new Set(bars)].sort(ascending);
  const steps = places.slice(1).map((x, index) => x - (places[index] ?? 0));
  return steps.length ? Math.min(...steps) : places.length * unit;
}

/** From the first point to the last, with room for what is wider than its place; a lone point gets some besides. */
export function getXRange(series: PlacedSeries[], slot: number, unit: number): Range {
  const places = series.flatMap(({ points }) => points.map(({ x }) => x));
  const [first = 0, last = 0] = extent(places);
  const dot = series.some(({ kind, hasDots }) => kind === 'scatter' || hasDots) ? (last - first) / 50 : 0;
  const bubble = series.some(({ kind }) => kind === 'bubble') ? (last - first) / 12 : 0;
  const margin = first === last ? 2.5 * unit : Math.max(slot / 2, dot, bubble);
  return [first - margin, last + margin];
}
