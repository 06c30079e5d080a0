import type { VehicleSpec } from '@/core/records/specification';
import type { AccountFacts } from './accountUnits';
import { chooseUnits } from './accountUnits';
import type { BoundaryMileages } from './boundaryMileages';
import { createConverters } from './converters';
import { createDisplayFormatter } from './displayFormatter';
import { getFuelPerHour } from './getFuelPerHour';
import { getFuelAndMileageMultipliers } from './naturalGas';

/** What a vehicle runs on. Its fuel is stored in litres, kilograms or kWh accordingly. */
export type Energy = 'liquid' | 'gas' | 'electricity';

const ENERGIES: Readonly<Partial<Record<string, Energy>>> = { cng: 'gas', lng: 'gas', ev: 'electricity' };

/** By the vehicle's own specification, or by its account where that names no fuel. */
export const energyOf = (spec: Pick<VehicleSpec, 'fuel'> | null | undefined, accountType?: string): Energy =>
  ENERGIES[String(spec?.fuel?.type || accountType).toLowerCase()] ?? 'liquid';

interface Moved {
  /** Litres, also of gas. */
  amount?: unknown;
  amount_in_kgs?: unknown;
}

interface Consumption {
  /** km by litre or kilogram, or kWh by km. */
  mileage?: number | string | null;
  fuel_consumed?: number | null;
  engine_hours?: number | null;
}

/** How an account reads efficiency. */
type Measure = 'byDistance' | 'per100Km' | 'perHour';

/**
 * The account's settings as far as they apply to vehicles of this energy. They are made for what most of its fleet
 * burns: a diesel truck in a gas fleet isn't counted in gallons of gas, nor an electric one per 100 km or per hour.
 */
function factsFor(account: AccountFacts, energy: Energy): AccountFacts {
  const isElectric = energy === 'electricity';
  return {
    ...account,
    isEvAccount: isElectric,
    isCeAccount: account.isCeAccount && !isElectric,
    isMileageInLitresPer100Km: account.isMileageInLitresPer100Km && !isElectric,
    naturalGas: energy === 'gas' ? account.naturalGas : getFuelAndMileageMultipliers(),
  };
}

function measureOf({ isCeAccount, isMileageInLitresPer100Km }: AccountFacts): Measure {
  if (isCeAccount) return 'perHour';
  return isMileageInLitresPer100Km ? 'per100Km' : 'byDistance';
}

/** Writes what the vehicles of one energy burn, as the account reads it. A missing figure shows as "--". */
export interface VehicleFuel {
  energy: Energy;
  /** Burnt, or logged as filled in, as it is stored: litres, kilograms or kWh. */
  getFuel(amount: unknown, withCommas?: boolean): string;
  /** From litres, also for gas: the levels and fillings of every tank are stored as volumes. */
  getVolume(litres: unknown): string;
  /** The level or the capacity of a tank, in whole units, or of a battery. */
  getTank(litres: unknown): string;
  /** A filling or a theft: gas by its weight, where the record has it. */
  getMoved(event: Moved): string;
  getMileage(mileage: unknown, boundaries?: BoundaryMileages): string;
  /** How `getMileage` counts. */
  measure: Measure;
  /** Of a trip, a day or a month: by distance, or by engine hour for machines. */
  getEfficiency(figures: Consumption): string;
}

export function createVehicleFuel(account: AccountFacts, energy: Energy): VehicleFuel {
  const facts = factsFor(account, energy);
  const { getFuel, getVolume, getMileage } = createDisplayFormatter(
    createConverters(chooseUnits(facts)),
    facts,
  );
  const isGas = energy === 'gas';
  return {
    energy,
    getFuel: (amount, withCommas = false) => getFuel(amount, withCommas, isGas),
    getVolume,
    getTank: (litres) => getFuel(litres, false, false, true, true),
    getMoved: ({ amount, amount_in_kgs: weight }) =>
      isGas && weight ? getFuel(weight, false, true) : getVolume(amount),
    getMileage: (mileage, boundaries) => getMileage(mileage, false, isGas, boundaries),
    measure: measureOf(facts),
    getEfficiency: (figures) =>
      getMileage(facts.isCeAccount ? getFuelPerHour(figures) : figures.mileage, false, isGas),
  };
}
