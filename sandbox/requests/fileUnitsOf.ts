import type { SignedInCall } from '../server/endpoint';
import type { Vehicle } from '../world/fleet/vehicles';
import { KM_PER_MILE, LITRES_PER_GALLON } from '../world/imperial';

/** What a kilogram of gas is worth in gallons of gasoline or diesel. */
const GALLONS_A_KG = { cng: { gge: 0.39, dge: 0.35 }, lng: { gge: 0.43, dge: 0.38 } };

/** How the files of an account tell what the world counts in kilometres, litres and kilograms: as its screens do. */
export interface FileUnits {
  distance: string;
  speed: string;
  /** Of diesel, and of gas. */
  fuel: string;
  /** From kilometres, also for speeds. */
  fromKm(km: number): number;
  /** From what the vehicle's tank is counted in. */
  fromFuel(amount: number, vehicle: Vehicle | undefined): number;
}

const METRIC: FileUnits = {
  distance: 'km',
  speed: 'km/h',
  fuel: 'L or kg',
  fromKm: (km) => km,
  fromFuel: (amount) => amount,
};

export function fileUnitsOf(
  { region, person }: SignedInCall<unknown, unknown>,
  accountId = person.record.accountId,
): FileUnits {
  const { imperial_units, ng_unit = 'dge' } = region.accountById(accountId)?.config.ui ?? {};
  if (!imperial_units) return METRIC;
  return {
    distance: 'mi',
    speed: 'mph',
    fuel: `gal or ${ng_unit.toUpperCase()}`,
    fromKm: (km) => km / KM_PER_MILE,
    fromFuel(amount, vehicle) {
      const type = vehicle?.spec.fuel.type;
      if (type === 'ev') return amount;
      return type === 'cng' || type === 'lng'
        ? amount * GALLONS_A_KG[type][ng_unit]
        : amount / LITRES_PER_GALLON;
    },
  };
}
