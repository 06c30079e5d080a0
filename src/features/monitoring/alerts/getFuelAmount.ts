import { roundAsWritten } from '@/core/format/numbers';
import type { AlertLog } from '@/core/records/alert';
import { literToGallon } from '@/core/units/conversions';
import type { Converter } from '@/core/units/convert';
import { getFuelAndMileageMultipliers } from '@/core/units/naturalGas';
import { imperialConfig } from '@/core/units/tables';

/** The amount of a fuel alert: in the units that the alert itself names, else in the account's. */
export function getFuelAmount(
  { amount, amount_in_kgs: weight, fuel_level, ng_config, units }: AlertLog,
  Fuel: Converter,
): string {
  const litres = amount || (fuel_level ?? amount);
  if (litres === undefined || litres === null) return '--';
  const { ngUnitFuelMultiplier, ngUnitType } = getFuelAndMileageMultipliers(
    ng_config?.ng_unit,
    ng_config?.account_type,
  );
  // What an alert weighs is told in gallons beside this amount, whose litres are litres then.
  if (litres && !weight && ngUnitFuelMultiplier && ngUnitType) {
    return `${roundAsWritten(litres * ngUnitFuelMultiplier, 2)} ${ngUnitType.toUpperCase()}`;
  }
  if (units === 'imperial')
    return `${roundAsWritten(literToGallon(litres), 2)} ${imperialConfig.fuel.unit.symbol}`;
  return Fuel(litres, { stringFormat: '<value> <unit> ', decimalPlaces: 1 });
}
