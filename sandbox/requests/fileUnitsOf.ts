import type { SignedInCall } from '../server/endpoint';
import type { AccountUi } from '../world/accounts';
import type { Vehicle } from '../world/fleet/vehicles';
import { KG_PER_POUND, KM_PER_MILE, LITRES_PER_GALLON } from '../world/imperial';

/** What a kilogram of gas is worth in gallons of gasoline or diesel, by what the account's fleet runs on. */
const GALLONS_A_KG = { cng: { gge: 0.39, dge: 0.35 }, lng: { gge: 0.43, dge: 0.38 } };

/** Only gas fleets count gas in gallons. Makers, who have vehicles of every fuel, weigh it. */
function gasUnitOf({ account_type, ng_unit = 'dge' }: AccountUi): [symbol: string, perKg: number] {
  return account_type === 'cng' || account_type === 'lng'
    ? [ng_unit.toUpperCase(), GALLONS_A_KG[account_type][ng_unit]]
    : ['lb', 1 / KG_PER_POUND];
}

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
  const settings = region.accountById(accountId)?.config.ui ?? {};
  if (!settings.imperial_units) return METRIC;
  const [gasUnit, perKg] = gasUnitOf(settings);
  return {
    distance: 'mi',
    speed: 'mph',
    fuel: `gal or ${gasUnit}`,
    fromKm: (km) => km / KM_PER_MILE,
    fromFuel(amount, vehicle) {
      const type = vehicle?.spec.fuel.type;
      if (type === 'ev') return amount;
      return type === 'cng' || type === 'lng' ? amount * perKg : amount / LITRES_PER_GALLON;
    },
  };
}
