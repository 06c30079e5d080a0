import { capitalizeFirstChar } from '@/core/format/text';
import { CONVERSION_FACTORS } from './tables';

type Conversion = (value: number) => number;

const times =
  (factor: number): Conversion =>
  (value) =>
    value * factor;
/** A consumption of 0 gives an efficiency of 0, not infinity. */
const inverseTimes =
  (factor: number): Conversion =>
  (value) =>
    value === 0 ? 0 : factor / value;

export const literToGallon = times(CONVERSION_FACTORS.gallonPerLiter);
export const lToImperialGallon = times(CONVERSION_FACTORS.lToImperialGallon);

/** Conversions by the operator's own rounded factors. `convertUnit` finds them by their name: "<from>To<to>". */
const unitConversionTable: Readonly<Record<string, Conversion>> = {
  rupeeToDollar: times(CONVERSION_FACTORS.dollarPerRupee),
  dollarToRupee: times(CONVERSION_FACTORS.rupeePerDollar),
  rupeeToKWD: times(CONVERSION_FACTORS.KWDPerRupee),
  KWDToRupee: times(CONVERSION_FACTORS.rupeePerKWD),
  lToImperialGallon,
  // Below half a kilometre a litre the vehicle hardly moved, and litres for 100 km would be absurdly many.
  kmplToLtrPer100Km: (kmpl) => (kmpl > 0.5 ? 100 / kmpl : 0),
  ltrPer100KmToKmpl: inverseTimes(100),
  kWhPerkmToKWhPerMiles: times(1 / CONVERSION_FACTORS.milePerKm),
  kWhPerkmToKmPerKWh: inverseTimes(1),
  kWhPerkmToKmPerSoc: inverseTimes(1),
  kWhPerkmToMilesPerKWh: inverseTimes(CONVERSION_FACTORS.milePerKm),
  kWhPerkmToMilesPerSoc: inverseTimes(CONVERSION_FACTORS.milePerKm),
  CToF: (celsius) => (celsius * 9) / 5 + 32,
  FToC: (fahrenheit) => ((fahrenheit - 32) * 5) / 9,
};

/** For all other conversions: one row a quantity, with each unit's size in the first unit of its row. */
const SIZES: Readonly<Record<string, number>>[] = [
  { km: 1, m: 0.001, mi: 1.609344, yd: 0.0009144 },
  { 'km/h': 1, 'm/h': 1.609344 },
  { l: 1, gal: 3.785411784 },
  { kg: 1, lb: 0.45359237 },
  { kPa: 1, MPa: 1000, psi: 6.894757293168361 },
];

export function convertUnit(value: number, from: string, to: string): number {
  if (from === to) return value;
  const own = unitConversionTable[`${from}To${capitalizeFirstChar(to)}`];
  if (own) return own(value);
  for (const { [from]: source, [to]: target } of SIZES) {
    if (source && target) return (value * source) / target;
  }
  throw new Error(`No conversion from ${from} to ${to}`);
}
