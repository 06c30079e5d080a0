import { accountsWithAccess, findAccount } from './accounts';
import type { Vehicle } from './fleet/vehicles';
import type { Person } from './people';

/** People work in their own account and those below it, the operator's staff in every account of their region. */
export function mayUse({ record, region }: Person, accountId: string): boolean {
  const account = findAccount(accountId);
  if (account?.region !== region) return false;
  return record.is_marsolv_user || accountsWithAccess(account).includes(record.accountId);
}

/**
 * The vehicles that a person may ask about, through whichever of their accounts. A workshop serves every vehicle of its
 * maker, whoever sold it.
 */
export function vehiclesOpenTo({ record }: Person, vehicles: readonly Vehicle[]): Vehicle[] {
  const account = findAccount(record.accountId);
  const through = (account?.location && account.parent) || record.accountId;
  return vehicles.filter(
    ({ isEnabled, accountsWithAccess }) =>
      isEnabled && (record.is_marsolv_user || accountsWithAccess.includes(through)),
  );
}
