import { splitPlateGroups } from '@/core/format/plate';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { Translate } from '@/i18n/createI18n';
import { getDateRangeString } from '@/ui/dates/standardDates';
import { startCase } from '@/ui/text/textCase';
import {
  getRunningTime,
  MISSING,
  type SpecFacts,
  showDuration,
  toElectricTotals,
  toMachineTotals,
} from './totals';
import type { EvEfficiency, Formatter, Period, UtilizationExportRow } from './types';

export interface SheetFacts {
  period: Period;
  isCeAccount: boolean;
  getEfficiency: EvEfficiency;
  formatter: Formatter;
  specOf: (row: UtilizationExportRow) => SpecFacts;
  fuelOf: (row: UtilizationExportRow) => Pick<VehicleFuel, 'getFuel' | 'getMileage'>;
}

const FUEL_TITLES = ['mileage', 'fuel used', 'fuel used on idle'];
const ENERGY_TITLES = ['energy efficiency', 'energy consumed', 'energy consumed on idle'];

/** Ends the sheet. It has no date, so it is a cell short. */
export const emptyRow = {
  vehicle_tag: ' ',
  distance: ' ',
  mileage: ' ',
  fuel_consumed: ' ',
  fuel_consumed_on_idle: ' ',
  running_time: ' ',
  idle_time: ' ',
};

export const getUtilizationReportName = () => `Daily-${Date.now()}`;

export const getSheetTitles = (isEvAccount: boolean, t: Translate) =>
  [
    'vehicle',
    'date',
    'distance',
    ...(isEvAccount ? ENERGY_TITLES : FUEL_TITLES),
    'running time',
    'idle time',
  ].map((key) => startCase(t(key)));

/** Unlike the cards, the sheet shows a 0. */
export const isRealFalsy = (value: unknown) => !value && value !== 0;

/** The order of the fields is that of the columns. */
export function getObjectForSheetRow(answered: UtilizationExportRow, facts: SheetFacts) {
  const { period, formatter } = facts;
  const { isElectric, capacity } = facts.specOf(answered);
  const { getFuel, getMileage } = facts.fuelOf(answered);
  const fuelled = facts.isCeAccount ? toMachineTotals(answered) : answered;
  const row = isElectric ? toElectricTotals(answered, capacity, facts.getEfficiency) : fuelled;
  return {
    vehicle_tag: splitPlateGroups(row.vehicle_tag ?? ''),
    date: getDateRangeString(period.startTime, period.endTime, { format: 'dd MMM yyyy' }),
    distance: formatter.getDistance(row.distance),
    mileage: getMileage(row.mileage),
    fuel_consumed: getFuel(row.fuel_consumed),
    fuel_consumed_on_idle: getFuel(row.fuel_consumed_on_idle),
    running_time: getRunningTime(row.engine_hours, row.running_time),
    idle_time: isRealFalsy(row.idle_time) ? MISSING : showDuration(Number(row.idle_time) * 1000),
  };
}
