import { formatDuration } from '@/core/format/duration';
import { roundToDecimals } from '@/core/format/numbers';
import type { Reading } from '@/core/units/convert';
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { getStandardDateString } from '@/ui/dates/standardDates';
import type { ChargingSession } from './types';

export const SOC_CHART_WIDGET_ID = 'soc/graph';
export const SESSION_COLORS = { fast: '#FF794A', slow: '#304FFE' };
const LEVEL_COLOR = '#1ed5ab';
const SESSION_LABELS = { fast: 'Fast Charging', slow: 'Slow Charging' };

/** Percent of charge, odometer and time. */
interface SocRow {
  y?: number;
  x?: number | null;
  t?: number | string;
}

interface ChargingPoint {
  y?: Reading;
  x?: Reading;
  ct?: string;
  fullData: ChargingSession;
}

type DistanceFormatter = (kilometres: unknown) => string;

/** Each fetch adds `group_by` for the axis that the user has chosen. */
const SOC_QUERY: QueryTemplate = {
  category: 'electric_efficiency',
  report: 'downsampled_efficiency',
  filter: [
    { 'electric_vehicle_processed_data.vehicle_id': '<vehicleId>' },
    { 'electric_vehicle_processed_data.timestamp': '<timeRange>' },
  ],
  select: {
    'electric_vehicle_processed_data.soc': { value: true, as: 'y' },
    'electric_vehicle_processed_data.odometer': { value: true, as: 'x' },
    'electric_vehicle_processed_data.timestamp': { value: true, as: 't' },
  },
  order_by: { t: 1 },
};

const plain = (value: Reading) => roundToDecimals(value ?? 0, 2);

export function getMarkerText(session: ChargingSession, getDistance: DistanceFormatter): string {
  const { charging_type, start_soc, end_soc, amount, charger_side_kwh_consump: output } = session;
  return [
    `${charging_type === 'fast' ? 'Fast' : 'Slow'} Charging Session: ${plain(start_soc)}% - ${plain(end_soc)}%`,
    `Amount: ${plain(amount)}% `,
    ...(output ? [`Charger Output: ${plain(output)} kWh `] : []),
    `Start Time: ${getStandardDateString(Number(session.start_time))}`,
    `Total Soc Charging Time: ${formatDuration(Number(session.duration))} `,
    `Odometer: ${getDistance(session.end_odo)}`,
  ].join('\n');
}

/** The charge over the odometer or over time, with the stored charging sessions as dots. */
export function getSocConfig(isTimeAxis: boolean, getDistance: DistanceFormatter): WidgetConfig<SocRow> {
  const toValue = ({ x, y, fullData }: ChargingPoint) => ({
    x: isTimeAxis ? Number(fullData.end_time) : Math.round(Number(x ?? Number.NaN)),
    y: Number(y ?? Number.NaN),
    marker: () => getMarkerText(fullData, getDistance),
  });
  const getScatterConfig = (points: ChargingPoint[]) => ({
    dataSets: (['fast', 'slow'] as const).map((kind) => ({
      label: SESSION_LABELS[kind],
      config: { color: SESSION_COLORS[kind] },
      values: points
        .filter(({ ct }) => ct === kind)
        .map(toValue)
        .filter(({ x, y }) => Number.isFinite(x + y)),
    })),
  });

  return {
    widgetId: SOC_CHART_WIDGET_ID,
    chartType: 'composed',
    query: SOC_QUERY,
    timeseries: true,
    // Keeps the widget from fetching: the tab does, with the chosen axis. The widget's own answer would lack it, and
    // replace the tab's by coming last.
    data: true,
    localFilters: ['vehicleId', 'startTime', 'endTime', 'xAxisType', 'group_by'].map((filterKey) => ({
      filterKey,
      style: 'none',
      defaultValue: null,
    })),
    legend: {
      colors: [LEVEL_COLOR, SESSION_COLORS.fast, SESSION_COLORS.slow],
      labels: ['Soc Level(%)', SESSION_LABELS.fast, SESSION_LABELS.slow],
    },
    chartProps: {
      // The axis shows the back end's kilometres as they are, also to users who read miles elsewhere.
      xAxisText: isTimeAxis ? 'Time' : 'Odometer (km)',
      marker: { textSize: 12 },
      series: [
        {
          title: 'Soc',
          dataKey: 'y',
          type: 'line',
          yAxisFormat: '~s',
          backgroundColor: LEVEL_COLOR,
          fillColor: LEVEL_COLOR,
          tooltipFormat: ({ y }, { x, t }) =>
            `Soc Level: ${(y ?? 0).toFixed(0)}%\nTime: ${getStandardDateString(t)}\nOdometer: ${getDistance(x ?? 0)}`,
        },
      ],
    },
    reduxConfig: {
      dataKey: 'alert.alertLogs.results.logs',
      dataValues: [
        { key: 'end_soc', as: 'y' },
        { key: 'timestamp', as: 't' },
        { key: 'end_odo', as: 'x' },
        { key: 'charging_type', as: 'ct' },
      ],
      chartType: 'scatter',
      getFullData: true,
      getScatterConfig,
    },
  };
}
