/*
 * Builds the summary and usage records of construction machines, with figures broken down by work
 * mode. The usage part reuses the parser for trucks and then adapts its result.
 */
import type { Breakdown, ModeRecord, ParsedRecord, PerformanceRecord, UsageRecord } from '../types';
import { fixDecimal, isNonZero } from './figures';
import { parseVehicleUsageData } from './trucks';

type Modes = ModeRecord | null | undefined;

/** Our name for each work mode, and the back end's. */
const WORK_MODES = Object.entries({
  idle: 'idle',
  transit: 'transit',
  backhoeEco: 'backhoe_eco',
  backhoePower: 'backhoe_power',
  loader: 'loader',
});

/**
 * Makes a reader for one family of fields. It gives null when each mode is missing or zero;
 * otherwise all modes keep their key, a missing one with null.
 */
const perMode =
  (fieldOf: (mode: string) => string) =>
  (modes: Modes): Breakdown | null => {
    const figures = WORK_MODES.map(([key, mode]) => [key, modes?.[fieldOf(mode)] ?? null] as const);
    if (!figures.some(([, figure]) => isNonZero(figure))) return null;
    return Object.fromEntries(figures.map(([key, figure]) => [key, fixDecimal(figure, 1)]));
  };

/**
 * For backhoeEco this reads "backhoe_eco_lph", whereas the two below put "mode_" in front and end
 * in "_fc" or "_dur".
 */
const getFePerModes = perMode((mode) => `${mode}_lph`);
const getFuelConsumedPerModes = perMode((mode) => `mode_${mode}_fc`);
const getEngineHoursPerModes = perMode((mode) => `mode_${mode}_dur`);

export const parseVOZSummaryData = ({
  fe,
  fuel_consumed,
  mode_wise_data,
}: PerformanceRecord): ParsedRecord => ({
  fe: fixDecimal(fe, 2),
  fePerModes: getFePerModes(mode_wise_data),
  fuelConsumedPerModes: getFuelConsumedPerModes(mode_wise_data),
  fuelConsumed: fixDecimal(fuel_consumed, 1),
});

/** A machine's fuel is in its summary, and its speed says nothing. */
export function parseVOZVehicleUsageData(usage: UsageRecord | null | undefined, modes: Modes): ParsedRecord {
  // These two are named just to keep them out of the remaining figures.
  const { fuelConsumed: _fuel, averageSpeed: _speed, ...figures } = parseVehicleUsageData(usage);
  return { ...figures, engineHoursPerModes: getEngineHoursPerModes(modes) };
}
