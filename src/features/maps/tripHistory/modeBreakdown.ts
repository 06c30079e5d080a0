/*
 * Turns the totals per driving mode into what the trip history shows: names by maker, shares of
 * the time, and a table of texts. Modes are told apart by position alone, so every loop over them
 * runs along `MODE_COLOR_ROLES` and not along the list, which may be short or have holes. The
 * table comes from `FIGURES`, where each row knows how to read one mode; `getModeFigures` adds the
 * total time and leaves out rows by role.
 */
import { sum } from 'd3-array';
import { getTimeSince, splitDuration } from '@/core/format/duration';
import { roundToDecimals } from '@/core/format/numbers';
import type { Converters } from '@/core/units/converters';
import { stringFormat } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { DrivingModeEntry } from '@/features/data/vehicle/types/summaries';
import type { GlyphName } from '@/ui/icons/AppIcon';

export type ModeTotals = Partial<DrivingModeEntry>;
/** Light, heavy, turbo. A mode that the back end left out is a hole. */
export type ModeList = readonly (ModeTotals | undefined)[];

/** By position, as everything here. */
export const MODE_COLOR_ROLES = ['drvLightMode', 'drvHeavyMode', 'drvTurboMode'] as const;

const OTHER_MAKERS = {
  DRVTextNomenclature: 'Fuel Saving Modes',
  DRVGraphLabels: ['Light', 'Heavy', 'Power'],
};
/**
 * Keys must be in lower case, since `getModeNames` lowers the maker's name before it looks here.
 */
const MODE_NAMES = new Map([
  ['rudvalen', { DRVTextNomenclature: 'Drevant Modes', DRVGraphLabels: ['Light', 'Heavy', 'Turbo'] }],
  ['tata', { ...OTHER_MAKERS, DRVGraphLabels: ['Light', 'Medium', 'Heavy'] }],
  ['eicher', { ...OTHER_MAKERS, DRVGraphLabels: ['Eco+', 'Eco', 'Power'] }],
]);

/** What a maker calls its driving modes. */
export const getModeNames = (manufacturer = '') => MODE_NAMES.get(manufacturer.toLowerCase()) ?? OTHER_MAKERS;

/** Each mode's share of the driving time, to two decimals. */
export function getModeShares(modes: ModeList): number[] {
  // A hole, a missing duration and a negative one all count as 0, so the result has a number for
  // each colour.
  const durations = MODE_COLOR_ROLES.map((_, position) => Math.max(0, modes[position]?.duration || 0));
  const total = sum(durations);
  // Shares are rounded one by one and need not add up to 1: three equal modes give 0.33 each. The
  // check on the total avoids 0 / 0.
  return durations.map((duration) => (total > 0 ? roundToDecimals(duration / total, 2) : 0));
}

interface Context {
  /** Seconds in all modes. */
  total: number;
  units: Pick<Converters, 'Distance' | 'Fuel'>;
  getEfficiency: VehicleFuel['getEfficiency'];
}

interface Figure {
  title: string;
  /** Branch managers learn how far their vehicles went, not what that took. */
  tellsFuel?: true;
  glyph: GlyphName;
  show: (mode: ModeTotals, context: Context) => string;
}

const MISSING = '--';
/**
 * Tests the type and not the truth of the value, so a real 0 reads "0 %" and not "--".
 */
const percent = (value?: number) => (typeof value === 'number' ? `${value} %` : MISSING);
/**
 * Catches the NaN of 0 / 0 and the Infinity of a division by 0.
 */
const finiteOrZero = (value: number) => (Number.isFinite(value) ? value : 0);
/**
 * Amounts below 1 get a decimal, or they would be rounded to 0 or 1: 0.46 shows as 0.5, but 12.4
 * as 12.
 */
const quantity = (convert: Converters['Fuel'], value?: number) =>
  typeof value === 'number' ? convert(value, { stringFormat, decimalPlaces: value < 1 ? 1 : 0 }) : MISSING;

const FIGURES: Figure[] = [
  {
    title: 'Mode Usage',
    glyph: 'multimodes_percentage',
    show: ({ duration = 0 }, { total }) => percent(Math.round(finiteOrZero(duration / total) * 100)),
  },
  {
    title: 'Distance',
    glyph: 'multimodes_Distance',
    show: ({ distance }, { units }) => quantity(units.Distance, distance),
  },
  {
    title: 'Duration',
    glyph: 'multimodes_Time',
    // Durations are in seconds and `splitDuration` gets milliseconds: 12_000 reads "3hr 20min".
    show: ({ duration }) => getTimeSince(splitDuration(Number(duration) * 1000)),
  },
  {
    title: 'Fuel Used',
    tellsFuel: true,
    glyph: 'multimodes_Fuel',
    show: ({ fuel_consumed }, { units }) => quantity(units.Fuel, fuel_consumed),
  },
  {
    title: 'Mileage',
    tellsFuel: true,
    glyph: 'multimodes_Mileage',
    // Hands over distance per fuel as well as fuel and hours, because some accounts measure by the
    // hour: 30 litres in 7200 seconds are 15 L/hr. A mode that used no fuel gets a mileage of 0.
    show: ({ distance, fuel_consumed, duration }, { getEfficiency }) =>
      getEfficiency({
        mileage: finiteOrZero(Number(distance) / Number(fuel_consumed)),
        fuel_consumed,
        engine_hours: Number(duration) / 3600,
      }),
  },
  { title: 'Actual Torque', glyph: 'multimodes_Torque', show: ({ actual_torque }) => percent(actual_torque) },
  {
    title: 'Demand Torque',
    glyph: 'multimodes_Demand-Torque',
    show: ({ driver_demand_torque }) => percent(driver_demand_torque),
  },
];

/** The rows of the modes' table, with a text for each of the three modes. */
export function getModeFigures(
  modes: ModeList,
  { isBranchManager, ...formats }: Omit<Context, 'total'> & { isBranchManager: boolean },
) {
  // The `sum` of d3 skips undefined, so a hole doesn't turn the total into NaN.
  const context = { ...formats, total: sum(modes, (mode) => mode?.duration) };
  return FIGURES.filter(({ tellsFuel }) => !(tellsFuel && isBranchManager)).map(({ title, glyph, show }) => ({
    title,
    glyph,
    cells: MODE_COLOR_ROLES.map((_, position) => {
      const mode = modes[position];
      // A hole gives "--" in every row, while a mode that is there but was never used gives "0 %".
      return mode ? show(mode, context) : MISSING;
    }),
  }));
}
