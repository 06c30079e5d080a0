import { type Account, accountsWithAccess, listAccounts } from './accounts';
import { kmBetween } from './fleet/roads';
import type { Sighting } from './fleet/sighting';

/** The workshops among these accounts and below them. */
export const workshopsOf = (accountIds: readonly string[]): Account[] =>
  listAccounts().filter(
    (account) => account.location && accountsWithAccess(account).some((id) => accountIds.includes(id)),
  );

/** A vehicle of the workshop's maker that somebody else sold, and that is now in its service area. */
export function isFromOtherTerritory(
  sighting: Sighting,
  { id, parent, location, service_area_radius = 0 }: Account,
): boolean {
  const { seller } = sighting.vehicle;
  if (!location || seller.parent !== parent || seller.id === id) return false;
  const { lat, lng } = sighting.state.report;
  return kmBetween([lat, lng], location.coordinates) * 1000 <= service_area_radius;
}
