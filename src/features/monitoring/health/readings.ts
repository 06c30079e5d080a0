/*
 * Turns the raw numbers of a health result into display text: what was measured and the ideal to
 * hold it against. Temperature, voltage and rail pressure share one reader of ranges and differ
 * just in how they format a number. Boost has no such range; it looks for its figures in several
 * places of the result, one after the other. Missing data ends as an empty string rather than an
 * error, so callers can test a text for presence.
 */
import { roundAsWritten } from '@/core/format/numbers';
import type { AlgorithmReading, AlgorithmResult } from '@/core/records/alert';
import type { Converters } from '@/core/units/converters';
import { type QuantityFormatter, stringFormat } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { getAIDValue, getFuelRate } from '@/features/monitoring/alerts/algorithmReadings';
import i18n from '@/i18n';

type Result = AlgorithmResult | undefined;
type Pressure = Pick<QuantityFormatter, 'getPressure'>;

/** What a sensor read and what it should read, in the account's units; empty where the result doesn't tell. */
export interface Reading {
  value: string;
  ideal: string;
}

/**
 * The detour through text makes null and '' fail the test; `Number` alone would turn both into 0
 * and show a reading that nobody took.
 */
const isNumber = (value: unknown) => Number.isFinite(Number.parseFloat(String(value)));
const ifNumber = (value: unknown, show: (value: number) => string) =>
  isNumber(value) ? show(Number(value)) : '';

/**
 * Keeps a missing rate from turning into a bare "/h".
 */
export const conditionalAppendString = (text: string, suffix: string) => (text ? text + suffix : '');

function readRanged(result: Result, show: (value: number, hasUnit: boolean) => string): Reading {
  const { curr_reading, ideal_range } = result?.values?.description ?? {};
  // The unit stands behind the upper bound only, and the range needs both bounds: with one of them
  // missing, `ideal` is empty rather than half a range.
  const low = ifNumber(ideal_range?.[0], (bound) => show(bound, false));
  const high = ifNumber(ideal_range?.[1], (bound) => show(bound, true));
  return {
    value: ifNumber(curr_reading?.value, (value) => show(value, true)),
    ideal: low && high && `${low} - ${high}`,
  };
}

export const readCoolantTemperature = (result: Result, { Temperature }: Pick<Converters, 'Temperature'>) =>
  readRanged(result, (celsius, hasUnit) =>
    Temperature(celsius, { stringFormat: hasUnit ? stringFormat : '<value>', decimalPlaces: 0 }),
  );

export const readVoltage = (result: Result) =>
  readRanged(result, (volts, hasUnit) => `${roundAsWritten(volts, 2)}${hasUnit ? ' V' : ''}`);

export const readRailPressure = (result: Result, { getPressure }: Pressure) =>
  readRanged(result, (megapascals, hasUnit) =>
    getPressure(megapascals, false, 0, true, { useStringwithoutUnit: !hasUnit }),
  );

function getFuelRateFromRi(result: Result): string {
  const { value, unit } = result?.values?.ri?.fuel_rate ?? {};
  return value && unit ? `${roundAsWritten(value, 2)} ${unit}` : '';
}

function getBoostMinimum(minimum?: AlgorithmReading | null): string {
  const { prefix, value, unit } = minimum ?? {};
  // Prefix ">", value 151.6 and unit "kPa" give "> 152 kPa". Parts that are missing, and a value
  // that is or rounds to 0, are left out together with their space.
  return [prefix, value && Math.round(value), unit].filter(Boolean).join(' ');
}

/** Metric accounts get the back end's own wording of a boost; for imperial ones its bare numbers are converted. */
export function readBoost(
  result: Result,
  { getPressure, getVolume }: Pressure & Pick<VehicleFuel, 'getVolume'>,
  isImperial: boolean,
): Reading {
  const { description, ri, overall_boost_mean, overall_boost_ideal } = result?.values ?? {};
  const pressure = (kilopascals: unknown) => ifNumber(kilopascals, getPressure);
  // Treats 0 as absent, unlike `pressure` above, which formats it.
  const overall = (kilopascals?: number | null) => (kilopascals ? getPressure(Math.round(kilopascals)) : '');
  const context = description?.state_context?.[0];
  // The first context counts only if it is a fuel rate; under another name, or with a value of 0
  // or none, the rate in `ri` is used.
  const litresPerHour = (context?.name === 'fuel_rate' && context.value) || ri?.fuel_rate?.value;

  const { value, ideal, rate } = isImperial
    ? {
        value: pressure(description?.curr_reading?.value),
        ideal: pressure(description?.threshold?.value) || pressure(ri?.boost_minimum?.value),
        rate: conditionalAppendString(ifNumber(litresPerHour, getVolume), '/h'),
      }
    : {
        value: getAIDValue(result),
        ideal:
          getAIDValue(result, 'threshold') ||
          getBoostMinimum(ri?.boost_minimum) ||
          overall(overall_boost_ideal || result?.overall_boost_ideal),
        rate: getFuelRate(result) || getFuelRateFromRi(result),
      };
  // The overall mean is the last resort for either kind of account. An ideal is tied to a fuel
  // rate only if both are known; a rate without an ideal is dropped.
  return {
    value: value || overall(overall_boost_mean || result?.overall_boost_mean),
    ideal: ideal && rate ? i18n.t('{{pressure}} at {{rate}}', { pressure: ideal, rate }) : ideal,
  };
}
