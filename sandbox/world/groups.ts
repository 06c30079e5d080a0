import { type Account, accountsWithAccess, listAccounts } from './accounts';
import type { Vehicle } from './fleet/vehicles';

/** A named set of an account's vehicles. */
export interface Group {
  id: string;
  account_id: string;
  name: string;
  label: 'vehicles' | 'zone' | 'area_office';
  tags: string[];
}

/** How owners sort their vehicles: by the work that they do. */
const KINDS: Record<string, string[]> = {
  'Regional freight': ['truck'],
  'Long haul': ['tractor_trailer'],
  Buses: ['bus'],
  'Construction sites': ['tipper_truck', 'transit_mixer', 'quarrix', 'backhoe_loader', 'genset'],
};

const idOf = (accountId: string | undefined, ...words: (string | undefined)[]) =>
  [accountId, ...words].join('_').replaceAll(' ', '_').toLowerCase();

function groupOf(account_id: string, name: string, label: Group['label'], tags: string[] = []): Group {
  return {
    id: idOf(account_id, label, name, tags.includes('otv') ? 'otv' : 'own'),
    account_id,
    name,
    label,
    tags,
  };
}

/** A maker has each zone and area office twice, once for either of its tabs. */
function territoriesOf({ parent, zone, area_office }: Account): Group[] {
  if (!parent || !zone || !area_office) return [];
  return [[], ['otv']].flatMap((tab) => [
    groupOf(parent, zone, 'zone', ['VIZ_ZONE', ...tab]),
    groupOf(parent, area_office, 'area_office', ['VIZ_STATE', ...tab]),
  ]);
}

/** Its owner's group, and the territories of who sold it. */
function groupsOfVehicle({ owner, seller, spec }: Vehicle): Group[] {
  const kind = Object.keys(KINDS).find((name) => KINDS[name]?.includes(spec.vehicle_type));
  return [...(kind ? [groupOf(owner.id, kind, 'vehicles')] : []), ...territoriesOf(seller)];
}

const known = new WeakMap<Vehicle, Group[]>();

export function groupsOf(vehicle: Vehicle): Group[] {
  const groups = known.get(vehicle) ?? groupsOfVehicle(vehicle);
  known.set(vehicle, groups);
  return groups;
}

const hasOneOf = (groups: readonly Group[], ids: readonly string[]) =>
  ids.length === 0 || groups.some(({ id }) => ids.includes(id));

/** Whether it is in one of these groups; no groups ask for nothing. */
export const isVehicleInGroups = (vehicle: Vehicle, ids: readonly string[]) =>
  hasOneOf(groupsOf(vehicle), ids);
export const isAccountInGroups = (account: Account, ids: readonly string[]) =>
  hasOneOf(territoriesOf(account), ids);

/** The groups of an account and of those below it, by name. */
export function groupsOpenTo(accountId: string, vehicles: readonly Vehicle[]): Group[] {
  const accounts = listAccounts().filter((account) => accountsWithAccess(account).includes(accountId));
  const all = [...accounts.flatMap(territoriesOf), ...vehicles.flatMap(groupsOf)];
  return [...new Map(all.map((group) => [group.id, group])).values()]
    .filter(({ account_id }) => accounts.some(({ id }) => id === account_id))
    .sort((one, other) => one.name.localeCompare(other.name));
}
