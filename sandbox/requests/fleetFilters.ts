/*
 * Narrows the vehicles that a signed-in person asks about by the query keys of the dashboards.
 * `fleetFilters` parses a query, and `filteredFleet` takes its output: it first gets the vehicles
 * of the account and ids asked, then tests spec, owner and groups. The conditions add up, so a
 * vehicle has to pass them all. Severity isn't applied there; it is left to `hasHealthAsked`,
 * which works on sightings.
 */
import { z } from 'zod';
import type { SignedInCall } from '../server/endpoint';
import type { Sighting } from '../world/fleet/sighting';
import type { Vehicle } from '../world/fleet/vehicles';
import { isVehicleInGroups } from '../world/groups';
import { idList, isAmong, vehiclesAsked } from './vehiclesAsked';

/** The keys by which the dashboards' requests narrow the fleet. Endpoints differ in their names for some. */
export const fleetFilters = {
  spec_id: idList,
  spec_ids: idList,
  vehicle_ids: idList,
  entity_ids: idList,
  account_ids: idList,
  accounts_with_access: z.string().optional(),
  grp: idList,
  groups: idList,
  zones: idList,
  code_severity: idList,
  spec_emmission: idList,
  spec_category: idList,
  spec_platform: idList,
  spec_model: idList,
  retail_only: z.literal('true').optional(),
};

export type FleetFilters = z.output<z.ZodObject<typeof fleetFilters>>;

export function filteredFleet(call: SignedInCall<FleetFilters, unknown>): Vehicle[] {
  const { query } = call;
  // An account named in the query takes the place of the call's own.
  const accountId = query.accounts_with_access ?? call.accountId;
  // Keys that mean the same are joined before the test: `spec_id=a` and `spec_ids=b` ask for a or
  // b, while groups and zones must both hold.
  return vehiclesAsked({ ...call, accountId }, [...query.vehicle_ids, ...query.entity_ids])
    .filter(
      ({ spec, owner }) =>
        isAmong([...query.spec_id, ...query.spec_ids], spec.id) &&
        isAmong(query.account_ids, owner.id) &&
        isAmong(query.spec_emmission, spec.emmission_standard) &&
        isAmong(query.spec_category, spec.vehicle_type) &&
        isAmong(query.spec_platform, spec.platform) &&
        isAmong(query.spec_model, spec.model) &&
        (!query.retail_only || owner.marsolv_level !== 'key_account'),
    )
    .filter(
      (vehicle) =>
        isVehicleInGroups(vehicle, [...query.grp, ...query.groups]) &&
        isVehicleInGroups(vehicle, query.zones),
    );
}

/** Where the rows are not fault codes, both keys of severity mean the vehicle's health. */
export const hasHealthAsked = (
  sighting: Sighting,
  { health, code_severity }: FleetFilters & { health: string[] },
): boolean =>
  [health, code_severity].every((asked) => asked.length === 0 || isAmong(asked, sighting.health.score));
