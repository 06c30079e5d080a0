import { differenceInMinutes } from 'date-fns';
import type { Bounds, HealthOutput, Readings } from '../types';

/** Minutes after which measured temperatures are old. */
const CONTEXT_LASTS = 20;
/** Minutes that a forecast must still reach ahead to be fresh. */
const FRESH_LEAD = 40;
/** Minutes that a forecast covers. */
const FORECAST_SPAN = 60;

const NO_RANGE: Bounds = [0, 0];

export interface Sample {
  time: number;
  temperature: number;
}

/** What the algorithm says of the past hour, or of the one to come. */
export interface Verdict {
  time: number;
  alert?: string;
  health?: number;
  range: Bounds;
}

const toRange = (bounds?: Bounds | null) => (bounds && !bounds.includes(null) ? bounds : NO_RANGE);

/** Lists that differ in length can't be told apart into points. A missing temperature is none of 0 degrees. */
function toSamples(times?: Readings | null, temperatures?: Readings | null): Sample[] {
  if (!times || times.length !== temperatures?.length) return [];
  return times.flatMap((time, index) => {
    const temperature = Number(temperatures[index] ?? Number.NaN);
    return time === null || Number.isNaN(temperature) ? [] : { time, temperature };
  });
}

/** Whose points stand for the past, and whether the forecast still holds. */
function chooseSeries(contextTime: number, forecastTime: number, now: number) {
  const isForecastFresh = differenceInMinutes(forecastTime, now) >= FRESH_LEAD;
  if (differenceInMinutes(now, contextTime) <= CONTEXT_LASTS) {
    return { isPastOfForecast: false, hasForecast: isForecastFresh };
  }
  // At exactly its span the forecast was made from this very context; beyond it, from a newer one.
  const gap = differenceInMinutes(forecastTime, contextTime);
  return {
    isPastOfForecast: isForecastFresh || gap > FORECAST_SPAN,
    hasForecast: isForecastFresh || gap >= FORECAST_SPAN,
  };
}

/** What is shown of an answer; a forecast that is out of date is left out. Temperatures stay in the back end's unit. */
export function readBatteryTemperature(output?: HealthOutput | null, now = Date.now()) {
  const { bct_ctx, bct_fcst } = output ?? {};
  const { context_range, ideal_range, unit } = bct_ctx?.algos?.values?.description ?? {};
  const context: Verdict = {
    time: bct_ctx?.graphs?.time ?? now,
    alert: bct_ctx?.algos?.alert ?? undefined,
    health: bct_ctx?.algos?.health_status ?? undefined,
    range: toRange(context_range),
  };
  const forecast: Verdict = {
    time: bct_fcst?.graphs?.time ?? now,
    alert: bct_fcst?.algos?.alert ?? undefined,
    health: bct_fcst?.algos?.health_status ?? undefined,
    range: toRange(bct_fcst?.algos?.values?.description?.forecast_range),
  };
  const { x1, y1, x2, y2 } = bct_fcst?.graphs ?? {};
  const { isPastOfForecast, hasForecast } = chooseSeries(context.time, forecast.time, now);
  return {
    hasContext: Boolean(bct_ctx),
    unit: unit ?? '',
    idealRange: toRange(ideal_range),
    context,
    forecast: hasForecast ? forecast : undefined,
    past: isPastOfForecast ? toSamples(x1, y1) : toSamples(bct_ctx?.graphs?.x, bct_ctx?.graphs?.y),
    ahead: hasForecast ? toSamples(x2, y2) : [],
  };
}

export type BatteryTemperature = ReturnType<typeof readBatteryTemperature>;
