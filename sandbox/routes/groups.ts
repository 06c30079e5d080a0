/*
 * Serves one page of the groups open to an account in the caller's region. The account is the one
 * the call names, or else the person's own. Filters run before paging, so pages are cut from the
 * matches alone.
 */
import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { yesOrNo } from '../requests/vehicleScope';
import { idList } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { groupsOpenTo } from '../world/groups';

export const groupEndpoints = [
  get(
    'group/listV2',
    z.strictObject({
      ...pageQuery,
      query: z.string().min(1).default('*'),
      tags: idList,
      tags_nin: idList,
      otv_tab: yesOrNo,
    }),
    signedIn(({ region, person, accountId = person.record.accountId, query }) => {
      // A group must carry every tag in tags and none in tags_nin, so an empty list excludes
      // nothing. otv_tab is compared as text: "false" keeps just the groups without the otv tag,
      // and leaving it out keeps both kinds.
      const groups = groupsOpenTo(accountId, region.vehicles).filter(
        ({ name, tags }) =>
          matchesSearch(query.query, name) &&
          query.tags.every((tag) => tags.includes(tag)) &&
          !query.tags_nin.some((tag) => tags.includes(tag)) &&
          (!query.otv_tab || query.otv_tab === String(tags.includes('otv'))),
      );
      const { page, paging } = pageOf(groups, query);
      return ok({ groups: page, paging });
    }),
  ),
];
