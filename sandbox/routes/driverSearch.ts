/*
 * Looks up registered and unverified drivers, by ids or as paged lists for an account. Both kinds
 * are handled through the small Person shape, so the access rules and the vehicle details are
 * written once. The list endpoints do their own filtering and sorting and then leave access,
 * account and paging to answerPage. Lookup by ids applies a wider rule, under which access to the
 * vehicle is enough.
 */
import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { yes } from '../requests/vehicleScope';
import { idList } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse, vehiclesOpenTo } from '../world/access';
import { accountsWithAccess, findAccount } from '../world/accounts';
import type { RegisteredDriver } from '../world/driverRegister';
import type { RegionWorld } from '../world/regionWorld';

/**
 * What the two kinds have in common. The vehicle's id may be in either of two fields, so read it
 * through vehicleIdOf.
 */
interface Person {
  id: string;
  account_id: string;
  vehicle?: string | null;
  vehicle_id?: string;
}

type VehicleInfoCall = SignedInCall<{ get_vehicle_info?: string }, unknown>;

const listKeys = { ...pageQuery, account_id: z.string().min(1), get_vehicle_info: yes };

/**
 * `??` lets a null `vehicle`, as well as a missing one, fall back to `vehicle_id`.
 */
const vehicleIdOf = ({ vehicle, vehicle_id }: Person) => vehicle ?? vehicle_id;

function withVehicleInfo(people: Person[], { region, query }: VehicleInfoCall) {
  if (!query.get_vehicle_info) return people;
  return people.map((person) => {
    const vehicle = region.vehicles.find(({ id }) => id === vehicleIdOf(person));
    // Copies the person, so the region's own records gain no `vehicle_info`. It is undefined if no
    // vehicle matches.
    return { ...person, vehicle_info: vehicle && { id: vehicle.id, tag: vehicle.plate } };
  });
}

function answerPage(people: Person[], call: SignedInCall<z.output<z.ZodObject<typeof listKeys>>, unknown>) {
  const { person, query } = call;
  if (!mayUse(person, query.account_id)) return fail(403, 'No access to this account');
  // Keeps a person if the asked account is among those with access to the person's account, which
  // needn't be the same one. People whose account can't be found are dropped.
  const own = people.filter(({ account_id }) => {
    const owner = findAccount(account_id);
    return owner && accountsWithAccess(owner).includes(query.account_id);
  });
  // Paging comes after the filter, so pages are cut from permitted people only, and vehicles are
  // looked up just for the page that is returned.
  const { page, paging } = pageOf(own, query);
  return ok({ result: { drivers: withVehicleInfo(page, call), paging } });
}

/** Whoever may look at a vehicle may know who drives it. */
const getByIds = (kind: string, find: (region: RegionWorld, id: string) => Person | undefined) =>
  get(
    `${kind}/getbyids`,
    z.strictObject({ ids: idList, get_vehicle_info: yes }),
    signedIn((call) => {
      const { region, person, query } = call;
      const vehicles = vehiclesOpenTo(person, region.vehicles);
      // Unknown ids vanish here and people not open to the caller in the filter below. The answer
      // may thus be shorter than the list of ids, without an error.
      const people = query.ids
        .flatMap((id) => find(region, id) ?? [])
        .filter(
          (one) => mayUse(person, one.account_id) || vehicles.some(({ id }) => id === vehicleIdOf(one)),
        );
      return ok({ result: withVehicleInfo(people, call) });
    }),
  );

const STATES: Record<'all' | 'pending' | 'success', RegisteredDriver['onboarding'][]> = {
  all: ['pending', 'started', 'failed', 'success'],
  // Or a driver whose onboarding has failed would be in no list.
  pending: ['pending', 'started', 'failed'],
  success: ['success'],
};

export const driverSearchEndpoints = [
  getByIds('driver', ({ drivers }, id) => drivers.find(id)),
  getByIds('unverified_driver', ({ drivers }, id) =>
    drivers.strangers.find((stranger) => stranger.id === id),
  ),

  get(
    'driver/get',
    z.strictObject({
      ...listKeys,
      name: z.string().min(1).default('*'),
      onboarding: z.enum(['all', 'pending', 'success']).default('all'),
      sort: z.literal('__lastupdatetime desc').optional(),
    }),
    signedIn((call) => {
      const { region, query } = call;
      // The filter yields a new array, so the in-place sort below can't reorder the register
      // itself.
      const drivers = region.drivers.all.filter(
        ({ name, onboarding }) =>
          matchesSearch(query.name, name) && STATES[query.onboarding].includes(onboarding),
      );
      // Latest update first; without `sort` the register's order stands.
      if (query.sort) drivers.sort((one, other) => other.__lastupdatetime - one.__lastupdatetime);
      return answerPage(drivers, call);
    }),
  ),

  get(
    'unverified_driver/get',
    z.strictObject(listKeys),
    signedIn((call) => {
      // A stranger with a `driver_id` has been linked to a registered driver already and is left
      // out.
      const unnamed = call.region.drivers.strangers.filter(({ driver_id }) => !driver_id);
      return answerPage(unnamed, call);
    }),
  ),
];
