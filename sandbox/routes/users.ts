/*
 * Answers who is who in a region: the types and roles in use, a searchable list of users, and the
 * records behind given ids. Each handler runs behind `signedIn` and narrows what it finds in
 * `region` by the signed-in person's own record or by `mayUse`. Nothing here changes a record.
 */
import { z } from 'zod';
import { pageOf, pageQuery } from '../requests/paging';
import { get, noQuery, post, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { mayUse } from '../world/access';
import type { UserRecord } from '../world/people';

const flag = z.literal('true').optional();

/** "*" and an empty text ask for everybody. */
const matches = ({ firstName, lastName, username }: UserRecord, search: string) =>
  search === '*' || `${firstName} ${lastName} ${username}`.toLowerCase().includes(search.toLowerCase());

export const userEndpoints = [
  get(
    'v2/user/typesAndRoles',
    z.strictObject({ otv_tab: z.literal('false').optional() }),
    signedIn(({ region, person }) => {
      const types: Record<string, { roles: string[] }> = {};
      for (const { record } of region.people) {
        // Staff see every type. Others see their own, so their answer has at most one key.
        if (!person.record.is_marsolv_user && record.type !== person.record.type) continue;
        // Rebuilding the set drops repeated roles: a, b, a becomes [a, b].
        types[record.type] = { roles: [...new Set([...(types[record.type]?.roles ?? []), record.role])] };
      }
      return ok({ types });
    }),
  ),

  get(
    'v2/user/list',
    z.strictObject({
      ...pageQuery,
      query: z.string().default('*'),
      marsolv_users: flag,
      is_marsolv_user: flag,
      is_enabled: flag,
    }),
    signedIn(({ region, person, accountId = person.record.accountId, query }) => {
      // Staff records need both a staff caller and one of the two flags. With `marsolv_users` they
      // join the account's users; with `is_marsolv_user` they replace them.
      const isAskedFor = (user: UserRecord) =>
        user.is_marsolv_user
          ? person.record.is_marsolv_user && Boolean(query.marsolv_users || query.is_marsolv_user)
          : !query.is_marsolv_user && user.accountId === accountId && mayUse(person, accountId);
      const found = region.people
        .map(({ record }) => record)
        .filter((user) => isAskedFor(user) && matches(user, query.query));
      const { page, paging } = pageOf(found, query);
      return ok({ users: page, paging });
    }),
  ),

  post(
    'v2/user/getbyids',
    noQuery,
    z.strictObject({ ids: z.array(z.string().min(1)) }),
    signedIn(({ region, person, body }) =>
      ok({
        // Of people outside one's own accounts, such as an account's sales person, only the name is told.
        result: body.ids.flatMap((id) => {
          const record = region.personById(id)?.record;
          // An unknown id adds nothing, so the result can be shorter than `ids`.
          if (!record) return [];
          const { firstName, lastName, accountId, is_marsolv_user } = record;
          return mayUse(person, accountId) ? record : { id, firstName, lastName, is_marsolv_user };
        }),
      }),
    ),
  ),
];
