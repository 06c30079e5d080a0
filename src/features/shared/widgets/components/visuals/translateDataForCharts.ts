/*
 * Turns a widget's result into the data sets and props that the chart component draws. Series are
 * chosen first, then all rows are placed on one shared x axis, and last each series becomes a data
 * set of its kind. The exported translators differ in how they settle that kind: two force it for
 * the whole chart, the composed one asks each series.
 */
import { roundAsWritten } from '@/core/format/numbers';
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { SeriesConfig, WidgetChartProps, WidgetResult } from '@/features/shared/widgets/types';
import type { ChartProps } from '@/ui/charts/Chart';
import type { ChartData, DataSet } from '@/ui/charts/chartData';
import { cellOf, groupRows, nameGroup, titleOf, toNumber } from './cells';
import { formatNumber } from './formatNumber';
import { getGroupColumns, getValueKeyFromSelect } from './getValueKeyFromSelect';
import { type Placement, placeOnAxis } from './placeOnAxis';

type Kind = 'line' | 'bar';

/** Neighbours differ clearly. */
const COLORS = ['#2185d0', '#3fb8af', '#e97f02', '#bd1550', '#8a9b0f', '#9b59b6', '#f8ca00', '#34495e'];

/**
 * A series with the rows it draws: the whole output when configured, one group's share when split.
 */
interface Plotted<Row> extends SeriesConfig<Row> {
  rows: readonly Row[];
}

/** Without series of its own a chart shows the first value: once, or for each group of the column before the last. */
function chooseSeries<Row extends object>(
  data: WidgetResult<Row>,
  query: QueryTemplate | undefined,
  given: readonly SeriesConfig<Row>[] | undefined,
  title: string | undefined,
): Plotted<Row>[] {
  const { output: rows = [] } = data;
  const grouping = getGroupColumns(data, query);
  // Even an empty list counts as given, and then nothing is drawn.
  if (given) return given.map((series) => ({ ...series, rows }));
  const field = data.fields?.find((name) => !grouping.includes(name));
  if (field === undefined) return [];
  // The result's own `valueKey` goes first. Otherwise a field `distance` selected with `sum` and
  // no `as` is read from the column "sum-distance".
  const dataKey = data.valueKey || getValueKeyFromSelect(query?.select, field).valueKey;
  if (grouping.length < 2) return [{ dataKey, rows, title: title || titleOf(data, field) }];
  // Grouped by vehicle and then date, the rows split into one series per vehicle, with date left
  // for the x axis.
  return groupRows(rows, grouping.at(-2)).map(([key, own]) => ({
    dataKey,
    rows: own,
    title: nameGroup(key),
  }));
}

function toDataSet<Row extends object>(
  series: Plotted<Row>,
  color: string | undefined,
  { xOf, nameOf }: Placement,
): DataSet {
  const { rows, dataKey, title, tooltipFormat, backgroundColor, fillColor } = series;
  // Rows placed in order have no name, so trimming removes the leading line break.
  const describe = (x: number, y: number) =>
    `${nameOf(x)}\n${title ? `${title}: ` : ''}${roundAsWritten(y, 2)}`.trim();
  // `toNumber` reads null as 0, hence the turn to undefined, which gives NaN and is dropped.
  // Filtering comes before sorting because NaN would upset the comparison. The marker text is
  // built only when asked for.
  const values = rows
    // A reading that is missing is no reading of 0.
    .map((row) => ({ row, x: xOf(row), y: toNumber(cellOf(row, dataKey) ?? undefined) }))
    .filter(({ x, y }) => Number.isFinite(x) && Number.isFinite(y))
    .sort((one, other) => one.x - other.x)
    .map(({ row, x, y }) => ({ x, y, marker: () => tooltipFormat?.({ x, y }, row) ?? describe(x, y) }));
  return {
    values,
    label: title,
    config: { color: backgroundColor ?? fillColor ?? color, isFilled: Boolean(fillColor), width: 2 },
  };
}

/** The last grouping column is the x axis. Data of a kind with nothing to draw is absent. */
function translate<Row extends object>(
  data: WidgetResult<Row>,
  query: QueryTemplate | undefined,
  { series: given, colors = COLORS, ...chartProps }: WidgetChartProps<Row>,
  { title, kindOf }: { title?: string; kindOf: (series: SeriesConfig<Row>) => Kind },
) {
  const series = chooseSeries(data, query, given, title);
  // Placement looks at the whole output, so all series share one axis. A single bar series is
  // enough to put the lines on a bar axis too.
  const placement = placeOnAxis(
    data.output ?? [],
    getGroupColumns(data, query).at(-1),
    series.some((one) => kindOf(one) === 'bar'),
  );
  // Colours go by the place in the full series list, before kinds are separated, so a bar and a
  // line do not both start with the first. With the 8 default colours the ninth series takes the
  // first again.
  const dataOf = (kind: Kind): ChartData | undefined => {
    const dataSets = series
      .flatMap((one, index) =>
        kindOf(one) === kind ? toDataSet(one, colors[index % colors.length], placement) : [],
      )
      .filter(({ values }) => values.length > 0);
    return dataSets.length > 0 ? { dataSets } : undefined;
  };
  // The first format found among the series serves the left axis for all of them.
  const specifier = series.find(({ yAxisFormat }) => yAxisFormat)?.yAxisFormat;
  const derived: ChartProps = {
    xAxis: placement.xAxis,
    drawOrder: ['bar', 'line', 'scatter'],
    ...(specifier && { yAxis: { left: { format: (value) => formatNumber(value, specifier) } } }),
  };
  // Configured props come last, so a given `yAxis` replaces the derived one whole.
  return { barData: dataOf('bar'), lineData: dataOf('line'), chartProps: { ...derived, ...chartProps } };
}

const translatorOf =
  (kind: Kind) =>
  <Row extends object>(
    data: WidgetResult<Row>,
    query?: QueryTemplate,
    props: WidgetChartProps<Row> = {},
    title?: string,
  ) => {
    // With a constant kind at most one of the two is present, and a series' own `type` has no say.
    const { barData, lineData, chartProps } = translate(data, query, props, { title, kindOf: () => kind });
    return { data: barData ?? lineData, chartProps };
  };

export const translateDataForBar = translatorOf('bar');
export const translateDataForLine = translatorOf('line');

/**
 * A series without a `type` is a line. No title is passed, so a chart without configured series is
 * named after its field or groups.
 */
export const translateDataForComposed = <Row extends object>(
  data: WidgetResult<Row>,
  query?: QueryTemplate,
  props: WidgetChartProps<Row> = {},
) => translate(data, query, props, { kindOf: ({ type = 'line' }) => type });
