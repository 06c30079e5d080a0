import { format } from 'date-fns';
import type { Translate } from '@/i18n/createI18n';
import type { ChartData, DataSet } from '@/ui/charts/chartData';
import { startCase } from '@/ui/text/textCase';
import type { BatteryTemperature } from './readBatteryTemperature';

const LINE_COLOR = '#979797';
const POINT_COLORS = { high: '#fb6f64', low: '#2185d0', ideal: '#44BBA4' };

const TICK_STEP = 5;
/** Degrees of axis above the ideal range. */
const HEADROOM = 15;

function getPointColor(temperature: number, low: number, high: number): string {
  if (temperature > high) return POINT_COLORS.high;
  return temperature <= low ? POINT_COLORS.low : POINT_COLORS.ideal;
}

/** The chart of the past and the forecast; a point's x is its place among all of them. */
export function getBctGraphData({ past, ahead, idealRange, unit }: BatteryTemperature, t: Translate) {
  const [low = 0, high = 0] = idealRange.map(Number);
  const samples = [...past, ...ahead];
  const xAxisValues = samples.map(({ time }) => format(time, 'p'));
  const subject = startCase(t('BCT.battery_coolent_temprature'));

  const temperatures: DataSet = {
    label: 'Bct',
    values: samples.map(({ temperature }, place) => {
      const whole = Math.round(temperature);
      return {
        y: temperature,
        color: getPointColor(whole, low, high),
        marker: ` ${subject}: ${whole}${unit},${t('time')} ${xAxisValues[place]}`,
      };
    }),
    config: { color: LINE_COLOR, width: 2, hasDots: true },
  };
  const bound = (label: string, y: number): DataSet => ({
    label,
    values: samples.map(() => ({ y, marker: ` ${startCase(t('BCT.ideal_range'))}` })),
    config: { color: LINE_COLOR, width: 1.5, dashes: [10, 20] },
  });
  const lineConfig: ChartData = { dataSets: [bound('y2Bct', high), temperatures, bound('y1Bct', low)] };

  // A battery that is far too hot must not run out of the chart.
  const top = Math.max(high + HEADROOM, ...samples.map(({ temperature }) => temperature));
  const steps = Math.max(1, Math.ceil(top / TICK_STEP));
  return {
    lineConfig,
    xAxisValues,
    yAxisValue: Array.from({ length: steps + 1 }, (_, step) => step * TICK_STEP),
    /** First and last place of the forecast. */
    band: ahead.length > 0 ? ([past.length, samples.length - 1] as const) : undefined,
  };
}
