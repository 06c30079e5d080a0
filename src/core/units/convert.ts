import { convertToLocaleString, roundToDecimals } from '@/core/format/numbers';
import { capitalizeFirstChar } from '@/core/format/text';
import { convertUnit } from './conversions';
import type { UnitDescriptor, UnitEntry } from './tables';

/** A unit's name, which is then shown with a capital letter, or a unit with a symbol of its own. */
type UnitOption = string | UnitDescriptor;

interface NumberOptions {
  /** The unit of the value, where it isn't the quantity's usual one; `from` says the same. */
  providedIn?: UnitOption;
  from?: UnitOption;
  /** The unit wanted, where it isn't the account's; `to` says the same. */
  requiredIn?: UnitOption;
  to?: UnitOption;
  /** The larger of the quantity's two units in which the value reaches 1, as in "500 m" and "2 km". */
  toBest?: boolean;
  /** Units in place of the account's. */
  configOverrides?: UnitEntry;
  /** A whole number unless given; null rounds nothing. */
  decimalPlaces?: number | null;
  withCommas?: false;
  stringFormat?: undefined;
}

export interface ConvertOptions extends Omit<NumberOptions, 'withCommas' | 'stringFormat'> {
  withCommas?: boolean;
  /** The text to fill in, such as "<value> <unit>". */
  stringFormat?: string;
}

type TextOptions = ConvertOptions & ({ stringFormat: string } | { withCommas: true });

export type Reading = number | string | null | undefined;

/** Takes a value in the unit in which it is stored to the one that the account sees. */
export interface Converter extends Pick<UnitEntry, 'unit' | 'secondaryUnit'> {
  (value: Reading, options: TextOptions): string;
  (value: Reading, options?: NumberOptions): number;
}

/** Replaces by functions: in a replacement text, the "$" of a price would be read as a placeholder. */
const fillStringFormat = (value: number | string, symbol: string, template: string) =>
  template.replaceAll('<value>', () => String(value)).replaceAll('<unit>', () => symbol);

function toConverter(
  { unit, secondaryUnit }: UnitEntry,
  convert: (value: number, options: ConvertOptions) => [shown: number | string, symbol: string],
): Converter {
  function converter(value: Reading, options: TextOptions): string;
  function converter(value: Reading, options?: NumberOptions): number;
  function converter(value: Reading, options: ConvertOptions = {}) {
    const number = Number(value);
    const [shown, symbol] = convert(number, options);
    return options.stringFormat === undefined
      ? shown
      : fillStringFormat(Number.isNaN(number) ? '--' : shown, symbol, options.stringFormat);
  }
  return Object.assign(converter, { unit, secondaryUnit });
}

const resolveUnit = (option: UnitOption | undefined, otherwise: UnitDescriptor): UnitDescriptor =>
  typeof option === 'string' ? { name: option, symbol: capitalizeFirstChar(option) } : (option ?? otherwise);

const round = (value: number, decimalPlaces: number | null) =>
  decimalPlaces === null ? value : roundToDecimals(value, decimalPlaces);

function chooseBestUnit(value: number, source: UnitDescriptor, { unit, secondaryUnit = unit }: UnitEntry) {
  const isFirstLarger = convertUnit(1, unit.name, secondaryUnit.name) > 1;
  const [larger, smaller] = isFirstLarger ? [unit, secondaryUnit] : [secondaryUnit, unit];
  return Math.abs(convertUnit(value, source.name, larger.name)) >= 1 ? larger : smaller;
}

export function createConverter(ownEntry: UnitEntry, base: UnitDescriptor, canGroup = true): Converter {
  return toConverter(ownEntry, (value, options) => {
    const { decimalPlaces = 0, withCommas, toBest, configOverrides: entry = ownEntry } = options;
    const source = resolveUnit(options.providedIn ?? options.from, base);
    const target = toBest
      ? chooseBestUnit(value, source, entry)
      : resolveUnit(options.requiredIn ?? options.to, entry.unit);
    const converted =
      source.name === target.name ? value : convertUnit(value, source.name, entry.variant ?? target.name);
    const rounded = round(converted, decimalPlaces);
    const shown =
      withCommas && canGroup ? convertToLocaleString(rounded, entry.unit.label === 'miles') : rounded;
    return [shown, target.symbol];
  });
}

/** One quantity by another, such as distance by fuel; the result is never grouped. */
export function createCompoundConverter(
  above: Converter,
  below: Converter,
  symbol = `${above.unit.symbol}/${below.unit.symbol}`,
): Converter {
  const inUnits = { decimalPlaces: 4 };
  const ratio = roundToDecimals(above(1, inUnits) / below(1, inUnits), 4);
  return toConverter({ unit: { name: symbol, symbol } }, (value, { decimalPlaces = 0 }) => [
    round(value * round(ratio, decimalPlaces), decimalPlaces),
    symbol,
  ]);
}
