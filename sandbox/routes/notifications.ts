/*
 * Lists a person's own notifications, and changes how users are notified for an account. The list
 * is gathered on each request from vehicles and a period, then filtered, ordered and paged.
 * Changes go through two passes: the first checks all entries and collects steps, the second
 * applies them.
 */
import { z } from 'zod';
import { idOf, KEPT_FOR, notificationsOf, recordOf } from '../pushes/notifications';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, noQuery, post, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse, vehiclesOpenTo } from '../world/access';
import { ALL_FENCES, METHODS } from '../world/notificationPreferences';

const time = z.string().regex(/^\d+$/).optional();
const id = z.string().min(1);
const methods = z.array(z.enum(METHODS));

/**
 * A change names exactly one account but may name several users. Alert types are lower-case words
 * joined by single underscores: "low_fuel" passes, "Low_Fuel" and "fuel2" don't.
 */
const change = z.strictObject({
  account_ids: z.tuple([id]),
  alert_types: z.array(z.string().regex(/^[a-z]+(_[a-z]+)*$/)).min(1),
  user_ids: z.array(id),
  add_notification_methods: methods,
  remove_notification_methods: methods,
  all_geofences: z.boolean().optional(),
  geofence_ids: z.array(id).optional(),
});
const addition = change.extend({ lang_pref: z.strictObject({ add: z.enum(['en', 'hin']) }).optional() });

export const notificationEndpoints = [
  get(
    'notification/get',
    z.strictObject({
      ...pageQuery,
      user_id: id,
      subtype: idList,
      acc_ids: idList,
      vehicle_ids: idList,
      start_time: time,
      end_time: time,
      not_id: id.optional(),
      sort: z.enum(['asc', 'desc']).default('desc'),
    }),
    signedIn((call) => {
      const { region, person, query } = call;
      if (query.user_id !== person.record.id)
        return fail(403, 'These are the notifications of somebody else');
      const now = region.clock.now();
      // Without bounds the period runs from now - KEPT_FOR until now. The defaults are written as
      // text because the query's own bounds are text too.
      const period = periodOf(
        { from: query.start_time ?? `${now - KEPT_FOR}`, to: query.end_time ?? `${now}` },
        now,
      );
      // Hyphens are taken out of both ids before they're compared, so "ab-1" finds "ab1".
      const wanted = query.not_id?.replaceAll('-', '');
      // A push may be about another account than the one that the person works in.
      const vehicles = wanted
        ? vehiclesOpenTo(person, region.vehicles)
        : vehiclesAsked(call, query.vehicle_ids);
      // Asking for one notification doesn't switch off the other filters: it must still lie in the
      // period and match the subtypes, accounts and vehicles, if the query names them.
      const found = notificationsOf(region, person, vehicles, period)
        .filter(({ kind, account }) => isAmong(query.subtype, kind) && isAmong(query.acc_ids, account.id))
        .filter(({ alert }) => isAmong(query.vehicle_ids, alert?.vehicle.id))
        .filter((notification) => !wanted || idOf(notification).replaceAll('-', '') === wanted);
      // The reversal relies on notificationsOf giving the newest first. It turns found round in
      // place, after which just its length is read, as the total over all pages.
      const { page } = pageOf(query.sort === 'asc' ? found.reverse() : found, query);
      const data = page.map((notification) => recordOf(notification, region));
      return ok({ result: { data, pageNumber: query.pnum, pageSize: query.psize, total: found.length } });
    }),
  ),

  post(
    'alertconfigV2/updateusernotification',
    noQuery,
    z.strictObject({ add: z.array(addition).max(1), remove: z.array(change).max(1) }),
    signedIn(({ region, person, body }) => {
      // Preferences stay untouched until every entry and user has passed, so a refusal halfway
      // leaves no partial change.
      const steps = [];
      for (const kind of ['add', 'remove'] as const) {
        for (const entry of body[kind]) {
          const [accountId] = entry.account_ids;
          if (!mayUse(person, accountId)) return fail(403, 'No access to this account');
          const geofences = region.geofences.of({ person, accountId });
          // ALL_FENCES isn't looked up; other ids have to be among the geofences that the caller
          // has in this account.
          if (entry.geofence_ids?.some((fence) => fence !== ALL_FENCES && !geofences.has(fence))) {
            return fail(404, 'No such geofence');
          }
          for (const userId of entry.user_ids) {
            const user = region.personById(userId);
            // The caller's access isn't enough: each user to be changed needs access to the
            // account as well.
            if (!user || !mayUse(user, accountId)) return fail(403, 'This user is foreign to the account');
            steps.push({ user, accountId, kind, entry });
          }
        }
      }
      // Steps run in the order collected, so all additions come before the removals.
      for (const { user, accountId, kind, entry } of steps)
        region.preferences.change(user, accountId, kind, entry);
      return ok();
    }),
  ),
];
