import { StyleSheet, View } from 'react-native';
import { AxisLabel, LABEL_HEIGHT } from './AxisLabel';
import { getYTicks, isTimeAxis, makeScale, type Tick, type XAxis, type YAxis } from './axis';
import { ChartLegend, type LegendEntry, type LegendLook } from './ChartLegend';
import type { MarkerLook } from './ChartTooltip';
import { Plot } from './Plot';
import type { Band, Limit } from './Shapes';
import { type ChartSeries, getBarStep, getXRange, placeSeries, type Side } from './series';

interface CartesianChartProps {
  /** The last one lies in front. */
  series: ChartSeries[];
  xAxis?: XAxis;
  leftAxis?: YAxis;
  /** For the series that name it. */
  rightAxis?: YAxis;
  limits?: Limit[];
  bands?: Band[];
  /** Names the series unless given. */
  legend?: LegendEntry[];
  legendLook?: LegendLook;
  /** False: a tap shows nothing. */
  marker?: MarkerLook | false;
  height?: number;
  canZoom?: boolean;
  /** How far the chart is zoomed in at first. */
  scaleX?: number;
}

const DAY = 24 * 60 * 60 * 1000;
const LONGEST_LINE = 10;
/** Between two grid lines, more or less. */
const ROW_HEIGHT = 40;

/** Lines, bars and points over one x axis, to tap and to zoom sideways. */
export function CartesianChart({
  series,
  xAxis = 'number',
  leftAxis = {},
  rightAxis = {},
  limits = [],
  bands = [],
  legend = series,
  legendLook,
  marker = {},
  height = 200,
  canZoom = true,
  scaleX = 1,
}: CartesianChartProps) {
  const placed = placeSeries(series);
  const unit = isTimeAxis(xAxis) ? DAY : 1;
  // A day's bar is as wide as its day, also when the days beside it are missing.
  const barStep = xAxis === 'day' ? DAY : getBarStep(placed, unit);
  // A label needs the room of a bar, also under a line.
  const slot = typeof xAxis === 'string' ? barStep : unit;
  const valuesOn = (side: Side) =>
    placed
      .filter(({ axis }) => axis === side)
      .flatMap(({ points }) => points.flatMap(({ y, candle }) => (candle ? [candle.low, candle.high] : y)));
  const left = getYTicks(valuesOn('left'), leftAxis, height / ROW_HEIGHT);
  const right = getYTicks(valuesOn('right'), rightAxis, height / ROW_HEIGHT);
  const makeYScale = (ticks: Tick[]) =>
    makeScale([ticks[0]?.value ?? 0, ticks.at(-1)?.value ?? 1], [height, 0]);
  const hasLongLabels =
    typeof xAxis === 'string' ? xAxis === 'dateTime' : xAxis.some(({ length }) => length > LONGEST_LINE);

  return (
    <View>
      <ChartLegend entries={legend} {...legendLook} />
      <View style={[styles.row, { paddingBottom: (hasLongLabels ? 2 : 1) * LABEL_HEIGHT + 4 }]}>
        <YLabels ticks={left} />
        <Plot
          series={placed}
          xRange={getXRange(placed, slot, unit)}
          toY={{ left: makeYScale(left), right: makeYScale(right) }}
          rows={left}
          marker={marker || undefined}
          {...{ barStep, limits, bands, height, xAxis, canZoom, scaleX }}
        />
        <YLabels ticks={placed.some(({ axis }) => axis === 'right') ? right : []} />
      </View>
    </View>
  );
}

/** Spread evenly between the ends of the axis, which is where its ticks are. */
function YLabels({ ticks }: { ticks: Tick[] }) {
  return (
    <View style={styles.yLabels}>
      {ticks.map(({ value, label }) => (
        <AxisLabel key={value}>{label}</AxisLabel>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, paddingTop: LABEL_HEIGHT / 2 },
  yLabels: {
    flexDirection: 'column-reverse',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    marginVertical: -LABEL_HEIGHT / 2,
    // Without labels, room for half of the last one under the plot.
    minWidth: 10,
  },
});
