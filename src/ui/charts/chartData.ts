import type { ChartPoint, ChartSeries } from './series';

export interface ChartValue extends Pick<ChartPoint, 'size' | 'candle'> {
  /** The point's place in its list unless given. */
  x?: number;
  y: number;
  /** What a tap shows. As a function it is made only then: thousands of formatted dates take long. */
  marker?: string | (() => string);
  /** Wins over the colour of the set. */
  color?: string;
}

export interface DataSet {
  values: readonly ChartValue[];
  /** Names the set in the legend. */
  label?: string;
  config?: Partial<Pick<ChartSeries, 'color' | 'axis' | 'width' | 'dashes' | 'isFilled' | 'hasDots'>>;
}

export interface ChartData {
  dataSets: readonly DataSet[];
}

export type ChartKind = ChartSeries['kind'];

/** The sets of all kinds in the order in which they are drawn; a kind that the order doesn't name comes last. */
export function toSeries(
  data: Partial<Record<ChartKind, ChartData>>,
  drawOrder: readonly ChartKind[],
  defaultColor: string,
): ChartSeries[] {
  return [...new Set<ChartKind>([...drawOrder, 'scatter', 'line', 'bar', 'candle', 'bubble'])].flatMap(
    (kind) =>
      (data[kind]?.dataSets ?? []).map(({ values, label, config }) => ({
        ...config,
        kind,
        label,
        color: config?.color ?? defaultColor,
        points: values.map(({ x, marker, ...value }, place) => ({
          ...value,
          x: x ?? place,
          marker: typeof marker === 'string' ? () => marker : marker,
        })),
      })),
  );
}
