/*
 * Answers three questions about vehicle specifications: which ones an account knows, what one of
 * them says, and which filter choices the uptime view can offer. The first two look the
 * specifications up in the region's own store, by the id it gives for a vehicle or the id in the
 * path. The filter choices come instead from the spec that each asked vehicle carries.
 */
import { z } from 'zod';
import { vehiclesAsked } from '../requests/vehiclesAsked';
import { get, noQuery, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { findAccount } from '../world/accounts';
import type { Vehicle } from '../world/fleet/vehicles';

/**
 * A later vehicle's spec replaces an earlier one of the same id but keeps its place, so the order
 * is that of first appearance.
 */
const specsOf = (vehicles: readonly Vehicle[]) => [
  ...new Map(vehicles.map(({ spec }) => [spec.id, spec])).values(),
];

/** A workshop may get any vehicle of its maker's into its territory. */
function vehiclesKnownTo(call: SignedInCall<unknown, unknown>): Vehicle[] {
  // An unknown account gives an empty object here and so falls through to the vehicles asked for,
  // as does an account without a radius or a parent.
  const { service_area_radius, parent } = findAccount(call.accountId ?? '') ?? {};
  return service_area_radius && parent
    ? call.region.vehicles.filter(({ accountsWithAccess }) => accountsWithAccess.includes(parent))
    : vehiclesAsked(call);
}

/** Each once, as people have changed and attached them. */
function keptSpecsOf(call: SignedInCall<unknown, unknown>) {
  const { specifications } = call.region;
  // Many vehicles can share an id, so the set comes before the lookup. An id that the store
  // doesn't find drops out through the empty array.
  const ids = new Set(vehiclesKnownTo(call).map((vehicle) => specifications.idOn(vehicle)));
  return [...ids].flatMap((id) => specifications.find(id) ?? []);
}

export const specificationEndpoints = [
  get(
    'account/:id/specsV2',
    z.strictObject({ get_child_acc_specs: z.literal('true') }),
    signedIn((call) =>
      call.params.id === call.accountId
        ? ok({ specs: keptSpecsOf(call) })
        : fail(403, 'No access to this account'),
    ),
  ),

  get(
    'specs/:id',
    noQuery,
    signedIn(({ region, params }) => {
      const spec = region.specifications.find(params.id);
      return spec ? ok({ result: spec }) : fail(404, 'No such specification');
    }),
  ),

  get(
    'uptime/get_filters',
    z.strictObject({ isCE: z.enum(['true', 'false']), manufacturer: z.string().min(1).optional() }),
    signedIn((call) => {
      const { manufacturer = '' } = call.query;
      // Part of a manufacturer's name is enough to match, and upper and lower case differ.
      const specs = specsOf(vehiclesAsked(call)).filter((spec) => spec.manufacturer.includes(manufacturer));
      // The three lists share the filtered specs, so naming a manufacturer narrows the models and
      // vehicle types too.
      const valuesOf = (field: 'manufacturer' | 'model' | 'vehicle_type') => [
        ...new Set(specs.map((spec) => spec[field])),
      ];
      const filters = {
        manufacturers: valuesOf('manufacturer'),
        models: valuesOf('model'),
        vehicle_types: valuesOf('vehicle_type'),
      };
      return ok({ result: { filters } });
    }),
  ),
];
