import { HOUR } from './calendar';
import { drawBetween } from './draw';
import { rounded } from './fixRecord';
import { type Segment, TRAITS } from './segments';
import type { Sighting } from './sighting';
import { timelineBetween } from './timeline';
import { sumOf } from './totals';
import type { Vehicle } from './vehicles';

const STEP = 5 * 60_000;
/** How slowly the coolant follows what the battery does. */
const LAG = HOUR / 2;
const IDEAL_RANGE = [20, 35] as const;

/** Degrees that the coolant would end up above its resting temperature. */
const heatOf = ({ activity }: Segment) =>
  activity === 'charging' ? 17 : TRAITS[activity].runsEngine ? 11 : 0;

function temperatureAt(vehicle: Vehicle, time: number): number {
  const leftOf = (moment: number) => Math.exp((Math.min(moment, time) - time) / LAG);
  const segments = [...timelineBetween(vehicle, time - 6 * LAG, time)];
  const warmth = sumOf(
    segments,
    (segment) => heatOf(segment) * (leftOf(segment.end) - leftOf(segment.start)),
  );
  const wobble = drawBetween([-0.6, 0.6], vehicle.key, 'coolant', time / STEP);
  return rounded(drawBetween([21, 28], vehicle.key, 'coolant at rest') + warmth + wobble, 1);
}

/** The hour up to a moment. */
function hourUntil(vehicle: Vehicle, end: number) {
  const x = Array.from({ length: HOUR / STEP }, (_, step) => end - HOUR + (step + 1) * STEP);
  const y = x.map((time) => temperatureAt(vehicle, time));
  const highest = Math.max(...y);
  const health_status = [0, 3, 6].filter((excess) => Math.round(highest) > IDEAL_RANGE[1] + excess).length;
  const alert = health_status > 0 ? 'Battery too warm' : 'Temperature normal';
  return { x, y, range: [Math.min(...y), highest], verdict: { alert, health_status } };
}

const atStep = (time: number) => Math.floor(time / STEP) * STEP;

/**
 * What the coolant of a traction battery has been and will be. Forecasts are made only while the battery works, so
 * that of a parked vehicle runs out of date.
 */
export function batteryTemperatureOf({ vehicle, state: { report } }: Sighting) {
  const time = atStep(report.time);
  const context = hourUntil(vehicle, time);
  const lastWork = [...timelineBetween(vehicle, time - 24 * HOUR, time)].findLast(heatOf);
  const madeAt = lastWork && atStep(Math.min(lastWork.end, time));
  return {
    bct_ctx: {
      algos: {
        ...context.verdict,
        values: { description: { context_range: context.range, ideal_range: IDEAL_RANGE, unit: '°C' } },
      },
      graphs: { time, x: context.x, y: context.y, optimal_range: IDEAL_RANGE },
    },
    bct_fcst: madeAt && forecastOf(vehicle, madeAt),
  };
}

function forecastOf(vehicle: Vehicle, madeAt: number) {
  const before = hourUntil(vehicle, madeAt);
  const { x, y, range, verdict } = hourUntil(vehicle, madeAt + HOUR);
  return {
    algos: { ...verdict, values: { description: { forecast_range: range } } },
    graphs: { time: madeAt + HOUR, x1: before.x, y1: before.y, x2: x, y2: y },
  };
}
