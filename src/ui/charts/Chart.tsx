import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AxisCaption } from './AxisCaption';
import type { XAxis, YAxis } from './axis';
import { CartesianChart } from './CartesianChart';
import type { LegendLook } from './ChartLegend';
import type { MarkerLook } from './ChartTooltip';
import { type ChartData, type ChartKind, toSeries } from './chartData';
import type { Band, Limit } from './Shapes';

/** One colour a label. */
export interface LegendConfig {
  colors: readonly string[];
  labels: readonly string[];
}

export interface ChartProps {
  lineData?: ChartData;
  barData?: ChartData;
  scatterData?: ChartData;
  candleData?: ChartData;
  bubbleData?: ChartData;
  /** With "time" the x values are milliseconds, labelled by date and hour. */
  x_property?: string;
  chartHeight?: number;
  extraStyles?: StyleProp<ViewStyle>;
  /** How far the chart is zoomed in at first. */
  scaleX?: number;
  /** Takes the place of the data sets' labels. */
  legendConfig?: LegendConfig;
  /** The three captions are translation keys. */
  xAxisText?: string;
  yAxisText?: string;
  yAxisTextRight?: string;
  xAxisDisabled?: boolean;
  yAxisDisabled?: boolean;
  /** Without it the two bounds mean nothing. */
  yAxisLeftMinMax?: boolean;
  yAxisLeftMin?: number;
  yAxisLeftMax?: number;
  // Each of the rest replaces its default whole, and with it what the properties above would have set there.
  xAxis?: XAxis;
  yAxis?: { left?: YAxis; right?: YAxis };
  legend?: LegendLook & { enabled?: boolean; custom?: LegendConfig };
  marker?: MarkerLook & { enabled?: boolean };
  /** From back to front. */
  drawOrder?: readonly ChartKind[];
  limits?: Limit[];
  bands?: Band[];
  canZoom?: boolean;
}

const DRAW_ORDER = ['scatter', 'line', 'bar'] as const;
const MARKER = { enabled: true, textSize: 17 };

const toEntries = ({ colors, labels }: LegendConfig) =>
  labels.map((label, index) => ({ label, color: colors[index] }));

/** The app's chart of lines, bars, points, candles and bubbles, with its legend and captions. */
export function Chart(props: ChartProps) {
  const {
    lineData,
    barData,
    scatterData,
    candleData,
    bubbleData,
    xAxisText,
    yAxisText,
    yAxisTextRight,
    yAxisDisabled,
  } = props;
  const { chartHeight = 200, drawOrder = DRAW_ORDER, marker = MARKER } = props;
  const { colors } = useAppTheme();
  const series = toSeries(
    { line: lineData, bar: barData, scatter: scatterData, candle: candleData, bubble: bubbleData },
    drawOrder,
    colors.primary,
  );
  const yAxis = props.yAxis ?? {
    left: props.yAxisLeftMinMax ? { min: props.yAxisLeftMin, max: props.yAxisLeftMax } : undefined,
  };
  const { enabled: hasLegend = true, custom, ...legendLook } = props.legend ?? { custom: props.legendConfig };
  const entries = custom ? toEntries(custom) : series;

  return (
    <View style={[styles.chart, props.extraStyles]}>
      <View style={styles.row}>
        {yAxisText && !yAxisDisabled ? (
          <AxisCaption text={yAxisText} beside={{ side: 'left', length: chartHeight }} />
        ) : null}
        <View style={styles.plot}>
          <CartesianChart
            series={series}
            height={chartHeight}
            xAxis={props.xAxis ?? (props.x_property === 'time' ? 'dateTime' : 'number')}
            leftAxis={yAxis.left}
            rightAxis={yAxis.right}
            legend={hasLegend ? entries : []}
            legendLook={legendLook}
            marker={marker.enabled !== false && marker}
            limits={props.limits}
            bands={props.bands}
            canZoom={props.canZoom}
            scaleX={props.scaleX}
          />
        </View>
        {yAxisTextRight && !yAxisDisabled ? (
          <AxisCaption text={yAxisTextRight} beside={{ side: 'right', length: chartHeight }} />
        ) : null}
      </View>
      {xAxisText && !props.xAxisDisabled ? <AxisCaption text={xAxisText} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch', paddingHorizontal: 8 },
  row: { flexDirection: 'row' },
  plot: { flex: 1 },
});
