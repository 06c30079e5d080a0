/*
 * Builds the converters for one choice of units. Simple quantities each get their own, and the two
 * mileages are then derived from distance and fuel or mass, so they follow whatever units those
 * have.
 */
import { createCompoundConverter, createConverter } from './convert';
import { defaultConfig, type UnitsConfig } from './tables';

/** Widgets find a converter by the name of its quantity with a capital, so the names follow the table's. */
export function createConverters(config: UnitsConfig) {
  // Stored values are in the default unit, so that is the source even when `config` names another
  // as target. A quantity that `config` lacks keeps its default unit.
  const of = (quantity: keyof typeof defaultConfig, canGroup?: boolean) => {
    const base = defaultConfig[quantity];
    return createConverter(config[quantity] ?? base, base.unit, canGroup);
  };
  const Distance = of('distance');
  const Fuel = of('fuel');
  const Mass = of('mass');
  return {
    config,
    Currency: of('currency'),
    Distance,
    Fuel,
    Volume: of('volume'),
    Mass,
    Pressure: of('pressure'),
    Speed: of('speed'),
    Temperature: of('temperature', false),
    EvEfficiency: of('ev_efficiency'),
    Engine_Hours: of('engine_hours'),
    FuelEmission: of('fuelEmission'),
    CE_Mileage: of('mileage_KVQ'),
    Mileage: createCompoundConverter(Distance, Fuel, config.mileage.unit.symbol),
    HardMileage: createCompoundConverter(Distance, Mass),
  };
}

export type Converters = ReturnType<typeof createConverters>;
