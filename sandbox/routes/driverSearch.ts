import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { get, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';
import { accountsWithAccess } from '../world/accounts';
import { driversOf } from '../world/fleet/drivers';

export const driverSearchEndpoints = [
  get(
    'driver/get',
    z.strictObject({ ...pageQuery, account_id: z.string().min(1), name: z.string().min(1).default('*') }),
    signedIn(({ region, person, query }) => {
      if (!mayUse(person, query.account_id)) return fail(403, 'No access to this account');
      const drivers = region.vehicles
        .filter(({ owner }) => accountsWithAccess(owner).includes(query.account_id))
        .flatMap(driversOf)
        .filter(({ name }) => matchesSearch(query.name, name));
      const { page, paging } = pageOf(drivers, query);
      return ok({ result: { drivers: page, paging } });
    }),
  ),
];
