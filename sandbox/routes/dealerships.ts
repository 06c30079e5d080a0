import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { networkOf } from '../world/serviceNetwork';

export const dealershipEndpoints = [
  // A maker's network is no secret: whoever drives its vehicles may look for a workshop.
  get(
    'account/dealership/list',
    z.strictObject({
      ...pageQuery,
      acc_ids: idList,
      status: z.literal('*'),
      query: z.string().min(1),
      parent: z.string().min(1),
      type: idList,
      // A network holds only workshops that are open, so this narrows nothing.
      stage: idList,
    }),
    signedIn(({ query }) => {
      const found = networkOf(query.parent).filter(
        ({ id, type, display_name }) =>
          isAmong(query.acc_ids, id) && isAmong(query.type, type) && matchesSearch(query.query, display_name),
      );
      const { page, paging } = pageOf(found, query);
      return ok({ result: { accounts: page, paging } });
    }),
  ),
];
