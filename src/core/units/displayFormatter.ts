import { groupDigits, roundAsWritten } from '@/core/format/numbers';
import type { AccountFacts } from './accountUnits';
import { type BoundaryMileages, selectActualMileageValue } from './boundaryMileages';
import { literToGallon, lToImperialGallon } from './conversions';
import type { Converters } from './converters';
import { CONVERSION_FACTORS, defaultConfig, electricFuelUnit, IMPERIAL_CONFIG } from './tables';

export const stringFormat = '<value> <unit>';
const MISSING = '--';

/** The number in a stored value, if there is one. A text must begin with a digit, so ".5" is none. */
function readNumber(value: unknown): number | undefined {
  const beginsWithDigit = !Number.isNaN(Number.parseInt(String(value), 10));
  const number = beginsWithDigit ? Number(value) : Number.NaN;
  return Number.isNaN(number) ? undefined : number;
}

function show(value: unknown, missing: string, format: (value: number) => string): string {
  const number = readNumber(value);
  return number === undefined ? missing : format(number);
}

/**
 * Writes every quantity but fuel. Fuel is written by `VehicleFuel`, since one account can have diesel, gas and electric
 * vehicles.
 */
export type QuantityFormatter = Omit<
  ReturnType<typeof createDisplayFormatter>,
  'getFuel' | 'getVolume' | 'getMileage'
>;

const withUnit = (value: number, unit: string) => `${roundAsWritten(value, 2)} ${unit}`;

/** Stored values as the account reads them. Values come as the back end sent them, numbers or not. */
export function createDisplayFormatter(units: Converters, account: AccountFacts) {
  const { isImperial, isEvAccount } = account;
  const { ngUnitType, ngUnitFuelMultiplier, ngUnitMileageMultiplier } = account.naturalGas;

  /**
   * American gas fleets count gas in gallons of diesel or gasoline, and electric accounts count kWh. All others weigh gas,
   * also makers, who have vehicles of every fuel.
   */
  const countsGallons = Boolean(ngUnitType && (isEvAccount || (isImperial && ngUnitFuelMultiplier)));
  const showsWeight = (isInKgs: boolean) => isInKgs && !countsGallons;

  function formatFuelRate(amountPerHour: number, isInKgs: boolean): string {
    if (isInKgs) return units.Mass(amountPerHour, { stringFormat: '<value> <unit>/hr', decimalPlaces: 2 });
    if (!isImperial) return withUnit(amountPerHour, defaultConfig.mileage_KVQ.unit.symbol);
    const toGallons = account.isImperialGallon ? lToImperialGallon : literToGallon;
    return withUnit(toGallons(amountPerHour), IMPERIAL_CONFIG.mileage_KVQ.unit.symbol);
  }

  function formatPer100Km(
    mileage: number,
    isInKgs: boolean,
    { cityMileage, highwayMileage }: BoundaryMileages,
  ) {
    if (mileage < 0.5) return `${MISSING} ${defaultConfig.imperial_mileage.unit.symbol}`;
    const plausible =
      cityMileage && highwayMileage
        ? selectActualMileageValue(mileage, cityMileage, highwayMileage)
        : mileage;
    return withUnit(100 / plausible, `${isInKgs ? 'Kg' : 'L'}/100km`);
  }

  const formatEvEfficiency = (efficiency: number, isValueOnly: boolean) =>
    units.EvEfficiency(efficiency, {
      stringFormat: isValueOnly ? '<value>' : stringFormat,
      decimalPlaces: 2,
    });

  /** From litres, kilograms of gas or kWh. */
  const getFuel = (
    value: unknown,
    withCommas = false,
    isInKgs = false,
    appliesGasUnits = true,
    isCapacity = false,
  ) =>
    show(value, MISSING, (amount) => {
      if (appliesGasUnits && showsWeight(isInKgs)) {
        return units.Mass(amount, { stringFormat, decimalPlaces: 2, withCommas });
      }
      if (appliesGasUnits && isImperial && ngUnitType && ngUnitFuelMultiplier && !isCapacity) {
        return withUnit(amount * ngUnitFuelMultiplier, ngUnitType.toUpperCase());
      }
      if (isEvAccount) return withUnit(amount, electricFuelUnit);
      return units.Fuel(amount, { stringFormat, decimalPlaces: isCapacity ? 0 : 2, withCommas });
    });

  return {
    /** From km. */
    getDistance: (value: unknown, withCommas = false, template = '', decimalPlaces = 0) =>
      show(value, MISSING, (km) =>
        units.Distance(km, {
          stringFormat: template || stringFormat,
          decimalPlaces: decimalPlaces || (km < 1 ? 1 : 0),
          withCommas,
        }),
      ),

    getFuel,
    /**
     * From litres. Gas too is then written as a volume, though the account otherwise weighs it or counts it in DGE or
     * GGE.
     */
    getVolume: (litres: unknown) => getFuel(litres, false, false, false),

    /** From km per litre, km per kilogram of gas or kWh per km; for construction equipment from litres or kilograms per hour. */
    getMileage: (
      value: unknown,
      withCommas = false,
      isInKgs = false,
      boundaries: BoundaryMileages = { cityMileage: 0, highwayMileage: 0 },
      isValueOnly = false,
    ) =>
      show(value, MISSING, (mileage) => {
        if (account.isCeAccount) return formatFuelRate(mileage, isInKgs);
        if (account.isMileageInLitresPer100Km) return formatPer100Km(mileage, isInKgs, boundaries);
        if (showsWeight(isInKgs)) {
          return units.HardMileage(mileage, { stringFormat, decimalPlaces: 2, withCommas });
        }
        if (isImperial && ngUnitType && ngUnitMileageMultiplier) {
          const unit = `${units.Distance.unit.symbol}/${ngUnitType.toUpperCase()}`;
          return withUnit(mileage * ngUnitMileageMultiplier, unit);
        }
        if (isEvAccount) return formatEvEfficiency(mileage, isValueOnly);
        return units.Mileage(mileage, { stringFormat, decimalPlaces: 2, withCommas });
      }),

    /** From km/h. */
    getSpeed: (value: unknown, withCommas = false) =>
      show(value, `${MISSING} ${units.Speed.unit.symbol}`, (speed) =>
        units.Speed(speed, { stringFormat, withCommas }),
      ),

    /** From kPa or MPa. */
    getPressure: (
      value: unknown,
      withCommas = false,
      decimalPlaces = 1,
      isInMPa = false,
      { useStringwithoutUnit = false } = {},
    ) =>
      show(value, MISSING, (pressure) =>
        units.Pressure(pressure, {
          stringFormat: useStringwithoutUnit ? '<value>' : stringFormat,
          decimalPlaces,
          withCommas,
          providedIn: isInMPa ? 'MPa' : 'kPa',
        }),
      ),

    getHoursString: (value: unknown, isGrouped = false) =>
      show(value, '0 hrs', (exactHours) => {
        const hours = roundAsWritten(exactHours, 2);
        return `${isGrouped ? groupDigits(hours, account.isAmericanApi ? 'american' : 'indian') : hours} hrs`;
      }),

    /** From kg per litre. */
    getDensity: (value: unknown) =>
      show(value, MISSING, (density) =>
        withUnit(
          density * (isImperial ? CONVERSION_FACTORS.kgLToPoundGal : 1),
          `${units.Mass.unit.symbol}/${units.Fuel.unit.symbol}`,
        ),
      ),

    /** From rupees. */
    getCurrency: (value: unknown, withCommas = false, { unitFirst = false } = {}) =>
      show(value, MISSING, (amount) =>
        units.Currency(amount, { stringFormat: unitFirst ? '<unit> <value>' : stringFormat, withCommas }),
      ),

    /** From kWh per km. */
    getEvEfficiency: (value: unknown, isValueOnly = false) =>
      show(value, '-', (efficiency) => formatEvEfficiency(efficiency, isValueOnly)),
  };
}
