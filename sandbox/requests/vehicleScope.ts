import { z } from 'zod';
import type { SignedInCall } from '../server/endpoint';
import { mayUse, vehiclesOpenTo } from '../world/access';
import { findAccount } from '../world/accounts';
import { Sighting } from '../world/fleet/sighting';
import { isFromOtherTerritory, workshopsOf } from '../world/territory';
import { idList } from './vehiclesAsked';

export const yes = z.literal('true').optional();
export const yesOrNo = z.enum(['true', 'false']).optional();

/** The keys that say whose vehicles a request is about. */
export const scopeKeys = {
  vid: idList,
  vids: idList,
  accounts_with_access: idList,
  dealer_account_id: idList,
  only_owner: yes,
  get_otv_vehicles: yes,
  otv_tab: yesOrNo,
  // What an account has access to, it has sold.
  get_sale_vehicles: yes,
};

type Scope = z.output<z.ZodObject<typeof scopeKeys>>;

/** Service and care centres sell nothing. */
const sellsNothing = (id: string) => {
  const account = findAccount(id);
  return account?.location !== undefined && account.type !== 'oem_dealer';
};

/** The vehicles that a request is about, as they are now. Those that it names by id it finds in any account open to it. */
export function sightingsInScope({
  region,
  person,
  accountId,
  query,
}: SignedInCall<Scope, unknown>): Sighting[] {
  const now = region.clock.now();
  const named = new Set([...query.vid, ...query.vids]);
  const open = vehiclesOpenTo(person, region.vehicles)
    .filter(({ id }) => named.size === 0 || named.has(id))
    .map((vehicle) => new Sighting(vehicle, now));
  if (named.size > 0) return open;

  const own = !accountId || accountId === person.record.id ? person.record.accountId : accountId;
  const asked = [...query.accounts_with_access, ...query.dealer_account_id];
  const accounts = (asked.length > 0 ? asked : [own]).filter((id) => mayUse(person, id));
  if (query.get_otv_vehicles || query.otv_tab === 'true' || sellsNothing(own)) {
    const workshops = workshopsOf(accounts);
    return open.filter((sighting) => workshops.some((workshop) => isFromOtherTerritory(sighting, workshop)));
  }
  // A maker's dealers and customers can't work in its account, but may name it: they get what is open to them.
  const makers = asked.filter((id) => findAccount(id)?.type === 'oem');
  const scope = [...accounts, ...makers];
  return open.filter(({ vehicle: { owner, accountsWithAccess } }) =>
    scope.some((id) => (query.only_owner ? owner.id === id : accountsWithAccess.includes(id))),
  );
}
