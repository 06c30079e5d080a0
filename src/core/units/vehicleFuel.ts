import type { VehicleSpec } from '@/core/records/specification';
import type { AccountFacts } from './accountUnits';
import { chooseUnits } from './accountUnits';
import type { BoundaryMileages } from './boundaryMileages';
import { createConverters } from './converters';
import { createDisplayFormatter } from './displayFormatter';
import { getFuelPerHour } from './getFuelPerHour';
import { getFuelAndMileageMultipliers } from './naturalGas';

/** What a vehicle runs on decides what the figures of its fuel count: litres, kilograms or kWh. */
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
 * What the account wants of this energy. Its settings count for what most of its vehicles burn, and a guest of another
 * energy keeps clear of them: only gas is counted in gallons of gas, and electricity neither for 100 km nor by the hour.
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
export function createVehicleFuel(account: AccountFacts, energy: Energy) {
  const facts = factsFor(account, energy);
  const { getFuel, getVolume, getMileage } = createDisplayFormatter(
    createConverters(chooseUnits(facts)),
    facts,
  );
  const isGas = energy === 'gas';
  return {
    energy,
    /** How `getMileage` counts. */
    measure: measureOf(facts),
    /** What was burnt on the way or while idling. */
    getFuel: (amount: unknown, withCommas = false) => getFuel(amount, withCommas, isGas),
    /** Litres in the tank, and of AdBlue. */
    getVolume,
    /** A filling or a theft: gas by its weight, where the record has it. */
    getMoved: ({ amount, amount_in_kgs: weight }: Moved) =>
      isGas && weight ? getFuel(weight, false, true) : getVolume(amount),
    getMileage: (mileage: unknown, boundaries?: BoundaryMileages) =>
      getMileage(mileage, false, isGas, boundaries),
    /** Of a trip, a day or a month: by distance, or by engine hour for machines. */
    getEfficiency: (figures: Consumption) =>
      getMileage(facts.isCeAccount ? getFuelPerHour(figures) : figures.mileage, false, isGas),
  };
}

export type VehicleFuel = ReturnType<typeof createVehicleFuel>;
