import type { Converters } from '@/core/units/converters';
import type { QuantityFormatter } from '@/core/units/displayFormatter';
import type { Translate } from '@/i18n/createI18n';
import { type DateInput, getStandardDateString } from '@/ui/dates/standardDates';
import { startCase } from '@/ui/text/textCase';

export interface ChartPoint {
  /** Kilometres, or engine hours. */
  x: number;
  y: number;
  /** Written when the point is tapped: formatting thousands of dates at once takes long. */
  marker: () => string;
}

/** What the points of a tank's chart depend on besides the answer. */
export interface ChartSetting {
  t: Translate;
  units: Converters;
  formatter: QuantityFormatter;
  /** Construction equipment and gensets are plotted against engine hours, all others against the odometer. */
  countsHours: boolean;
}

export const labelOf = (t: Translate, key: string) => startCase(t(key.toLowerCase()));

export const timeLine = (t: Translate, time: DateInput) =>
  `${labelOf(t, 'Time')}: ${getStandardDateString(time)}`;

/** Rounded up in the unit that the account reads: whole litres would be no whole gallons. */
export const wholeVolume = (litres: number, { units: { Fuel } }: ChartSetting) =>
  `${Math.ceil(Fuel(litres, { decimalPlaces: null }))} ${Fuel.unit.symbol}`;

/** Samples of one standstill keep their order, so a filling rises straight up. */
export const sortByX = (points: readonly ChartPoint[]) => [...points].sort((one, other) => one.x - other.x);
