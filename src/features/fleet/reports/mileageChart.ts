import { format } from 'date-fns';
import { type BoundaryMileages, selectActualMileageValue } from '@/core/units/boundaryMileages';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { MileageRow } from '@/features/data/vehicle/types/reports';
import type { Translate } from '@/i18n/createI18n';
import type { LegendConfig } from '@/ui/charts/Chart';
import type { ChartData, ChartValue } from '@/ui/charts/chartData';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { checkEfficiencyUnitIfkWhPerkm } from './evEfficiencyUnit';
import type { EvEfficiency, Formatter } from './types';

export const GREEN = '#3cbea4';
export const RED = '#d98981';
const BLUE = '#0366d6';
const GREY = '#758283';

/** In kilometres a litre. A chart in litres for 100 km leaves out days below it, whose bars would dwarf all others. */
const LEAST_MILEAGE = 0.5;

/** All that decides what a vehicle's days are measured by. */
export interface ChartFacts {
  fuel: VehicleFuel;
  /** Of the battery, in kWh. */
  capacity?: number;
  efficiencySymbol: string;
  boundaries: BoundaryMileages;
  getEfficiency: EvEfficiency;
  formatter: Formatter;
  t: Translate;
}

interface MileageChartData {
  barData: ChartValue[];
  lineData: ChartValue[];
  xAxisValues: string[];
  mean: number;
  totalDistance: number;
  fuelConsumed: number;
  totalEngineHours: number;
  /** Null when no day knows its charge. */
  totalcalibratedChargeConsumed: number | null;
}

/** The first number in a text, without its sign; 0 when there is none. */
export const fetchNumberValueFromUnitsString = (text: string) =>
  Number(/\d+(\.\d+)?|\.\d+/.exec(text)?.[0] ?? 0);

export const getEfficiencyColor = (symbol: string, isAtOrAboveMean: boolean) =>
  checkEfficiencyUnitIfkWhPerkm(symbol) === isAtOrAboveMean ? RED : GREEN;

/** What the bars show, as a translation key. */
export function getMeasure({ fuel }: ChartFacts) {
  if (fuel.measure === 'perHour') return 'fuel rate';
  return fuel.energy === 'electricity' ? 'efficiency' : 'mileage';
}

export const showMeasure = (value: number, { fuel }: ChartFacts) => fuel.getMileage(value);

/** Read back from its text, so that a bar is in the user's unit and rounded as its marker is. */
const heightOf = (value: number, facts: ChartFacts) =>
  facts.fuel.measure === 'per100Km'
    ? 100 / value
    : fetchNumberValueFromUnitsString(showMeasure(value, facts));

const divide = (amount: number, by: number) => (by ? amount / by : 0);

function normalise(row: MileageRow, { fuel, getEfficiency, capacity }: ChartFacts) {
  const isElectric = fuel.energy === 'electricity';
  const { distance, fuelConsumedInKwh, calibrated_charge_consumed: charge } = row;
  const mileage = isElectric ? getEfficiency(distance, fuelConsumedInKwh, capacity, charge) : row.Mileage;
  return {
    day: toDate(row.day),
    // On a day without distance the efficiency is infinite or NaN.
    Mileage: Number.isFinite(Number(mileage)) ? Number(mileage) : 0,
    distance: Number(distance) || 0,
    engineHours: Number(row.engineHours) || 0,
    fuelConsumed: Number(isElectric ? fuelConsumedInKwh : row.fuelConsumed) || 0,
    calibratedChargeConsumed: charge ?? null,
  };
}

type Day = ReturnType<typeof normalise>;

function addUp(days: Day[]) {
  const sum = (key: keyof Omit<Day, 'day'>) => days.reduce((total, day) => total + Number(day[key]), 0);
  const knowsCharge = days.some(({ calibratedChargeConsumed }) => calibratedChargeConsumed !== null);
  return {
    totalDistance: sum('distance'),
    fuelConsumed: sum('fuelConsumed'),
    totalEngineHours: sum('engineHours'),
    totalcalibratedChargeConsumed: knowsCharge ? sum('calibratedChargeConsumed') : null,
  };
}

function meanOf(totals: ReturnType<typeof addUp>, facts: ChartFacts): number {
  const { totalDistance, fuelConsumed, totalEngineHours, totalcalibratedChargeConsumed: charge } = totals;
  if (facts.fuel.measure === 'perHour') return divide(fuelConsumed, totalEngineHours);
  if (facts.fuel.energy !== 'electricity') return divide(totalDistance, fuelConsumed);
  return (
    totalDistance &&
    fuelConsumed &&
    (facts.getEfficiency(totalDistance, fuelConsumed, facts.capacity, charge) || 0)
  );
}

function measureDay(day: Day, { fuel, boundaries }: ChartFacts): number {
  if (fuel.measure === 'perHour') return divide(day.fuelConsumed, day.engineHours);
  return fuel.measure === 'per100Km'
    ? selectActualMileageValue(day.Mileage, boundaries.cityMileage, boundaries.highwayMileage)
    : day.Mileage;
}

function plotDay(day: Day, facts: ChartFacts) {
  const { fuel, formatter, t } = facts;
  const isByHour = fuel.measure === 'perHour';
  const value = measureDay(day, facts);
  const distance = formatter.getDistance(day.distance);
  const line = (key: string, text: string) => `${startCase(t(key))}: ${text}`;
  const marker = [
    getStandardDateString(day.day, 'date'),
    isByHour ? line('engine hours', formatter.getHoursString(day.engineHours)) : line('distance', distance),
    line(isByHour ? 'fuel rate' : 'mileage', showMeasure(value, facts)),
  ].join('\n');
  return {
    bar: { y: heightOf(value, facts), marker },
    point: { y: isByHour ? day.engineHours : fetchNumberValueFromUnitsString(distance), marker },
    label: day.day ? format(day.day, 'd LLL') : '',
  };
}

/** A day that the chart leaves out still counts in the totals and the mean. */
export function getMileageChartData(rows: readonly MileageRow[], facts: ChartFacts): MileageChartData {
  const days = rows.map((row) => normalise(row, facts));
  const totals = addUp(days);
  const plotted = days
    .filter(({ Mileage }) => facts.fuel.measure !== 'per100Km' || Mileage >= LEAST_MILEAGE)
    .map((day) => plotDay(day, facts));
  return {
    ...totals,
    mean: meanOf(totals, facts),
    barData: plotted.map(({ bar }) => bar),
    lineData: plotted.map(({ point }) => point),
    xAxisValues: plotted.map(({ label }) => label),
  };
}

function colorOf(isAtOrAboveMean: boolean, facts: ChartFacts): string {
  if (facts.fuel.energy === 'electricity') return getEfficiencyColor(facts.efficiencySymbol, isAtOrAboveMean);
  const isLessBetter = facts.fuel.measure !== 'byDistance';
  return isLessBetter === isAtOrAboveMean ? RED : GREEN;
}

export function barDataConfig({ barData, mean }: MileageChartData, facts: ChartFacts): ChartData {
  const threshold = heightOf(mean, facts);
  const values = barData.map((bar) => ({ ...bar, color: colorOf(bar.y >= threshold, facts) }));
  return { dataSets: [{ label: 'Mileage report', values }] };
}

export function lineDataConfig({ lineData, mean }: MileageChartData, facts: ChartFacts): ChartData {
  const level = {
    y: mean && heightOf(mean, facts),
    marker: `${withOneCapital(facts.t('mean'))}: ${showMeasure(mean, facts)}`,
  };
  return {
    dataSets: [
      { label: 'Distance', values: lineData, config: { color: BLUE, width: 2, axis: 'right' } },
      {
        label: 'Mean',
        values: lineData.map(() => level),
        config: { color: GREY, width: 2.5, dashes: [12, 4] },
      },
    ],
  };
}

/** Accounts that count litres for 100 km read "mileage above mean" for the better days too, whose bars are lower. */
export function getLegend(facts: ChartFacts): LegendConfig {
  const { fuel, efficiencySymbol, t } = facts;
  const isByHour = fuel.measure === 'perHour';
  const isLessBetter =
    isByHour || (fuel.energy === 'electricity' && checkEfficiencyUnitIfkWhPerkm(efficiencySymbol));
  const sides = isLessBetter ? ['below', 'above'] : ['above', 'below'];
  const keys = [
    ...sides.map((side) => `${getMeasure(facts)} ${side} mean`),
    isByHour ? 'engine hours' : 'distance',
    'mean',
  ];
  return {
    colors: [GREEN, RED, BLUE, GREY],
    labels: keys.map((key) => withOneCapital(t(key))),
  };
}
