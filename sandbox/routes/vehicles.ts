import { z } from 'zod';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { pageOf, pageQuery } from '../server/paging';
import { vehicleRecordOf } from '../world/fleet/vehicleRecord';

export const vehicleEndpoints = [
  get(
    'vehicle/getlist',
    z.strictObject({
      ...pageQuery,
      /** Part of a plate; "*" asks for all. */
      query: z.string().default('*'),
      vids: z
        .string()
        .transform((ids) => ids.split(','))
        .optional(),
      // Every record tells these anyway.
      lastloc: z.literal('true').optional(),
      get_account_names: z.literal('true').optional(),
    }),
    signedIn(({ region, person, accountId, query: { query, vids, ...asked } }) => {
      const plate = query.replace('*', '').toUpperCase();
      const vehicles = region.vehicles.filter(
        (vehicle) =>
          vehicle.accountsWithAccess.includes(accountId ?? person.record.accountId) &&
          vehicle.plate.includes(plate) &&
          (!vids || vids.includes(vehicle.id)),
      );
      const now = region.clock.now();
      const { page, paging } = pageOf(vehicles, asked);
      return ok({ v: page.map((vehicle) => vehicleRecordOf(vehicle, now)), paging });
    }),
  ),
];
