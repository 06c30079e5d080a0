/*
 * Lists, counts, cancels and restores subscriptions, and switches their vehicles on or off. The
 * reading endpoints check the person against the account asked for and answer 403. The changing
 * ones check a right of the person first and then resolve every id through one lookup that throws.
 * So nothing is changed until the whole request has been found valid. Cancelling isn't an endpoint
 * here but a job stage whose effect runs later.
 */
import { z } from 'zod';
import { subscriptionRecordOf } from '../billing/subscriptionRecord';
import { isRenewable, type SubscriptionItem } from '../billing/subscriptions';
import { upfrontRemindersOf } from '../billing/upfrontReminders';
import { pageOf, pageQuery } from '../requests/paging';
import { yes } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse } from '../world/access';
import type { JobStage } from '../world/jobs';
import type { Person } from '../world/people';

type AnyCall = SignedInCall<unknown, unknown>;

/**
 * Both keys must be sent, since the schemas that spread them are strict and neither is optional.
 * The handlers use account_ids as a single id.
 */
const accountKeys = { account_ids: z.string().min(1), accounts_with_access: z.string().min(1) };
const itemIds = z.array(z.string());

const noAccess = () => fail(403, 'No access to this account');

const mayCancel = ({ record }: Person) => record.is_marsolv_user || record.role === 'admin';

/**
 * A finance_management that is missing or is no object gives no right.
 */
function mayManageVehicles({ record }: Person): boolean {
  const finance = record.access_config.finance_management;
  return typeof finance === 'object' && Boolean(finance.manage_vehicles);
}

/** No correct client names a subscription that its user can't have seen. */
function find({ region, person }: AnyCall, id: string, by: (item: SubscriptionItem) => string | undefined) {
  // The callback chooses what the id is compared with, the item's own id or its vehicle's. An
  // unknown id and one of another owner get the same refusal, so the answer doesn't tell which it
  // was.
  const item = region.subscriptions.items.find((candidate) => by(candidate) === id);
  if (!item || !mayUse(person, item.owner.id)) throw new Refusal(400, `no subscription for "${id}"`);
  return item;
}

const findItems = (call: AnyCall, ids: string[]) => ids.map((id) => find(call, id, (item) => item.id));

/**
 * Strict at every level, so an unknown key fails the whole input. A recipient needs just some text
 * without spaces on both sides of an @. A phone needs a plus sign, a first digit from 1 to 9 and
 * at least one digit more.
 */
const cancellation = z.strictObject({
  item_ids: itemIds.nonempty(),
  accepted_terms: z.strictObject({
    reactivation_charges: z
      .array(
        z.strictObject({
          charge: z.string(),
          amount: z.number(),
          tags: z.array(z.string()),
          duration: z.string().optional(),
        }),
      )
      .nonempty(),
    currency: z.literal('INR'),
  }),
  disable: z.boolean(),
  reason: z.string().min(1),
  comment: z.string(),
  recipients: z.array(z.string().regex(/^\S+@\S+$/)).nonempty(),
  phones: z.array(z.string().regex(/^\+[1-9]\d+$/)).nonempty(),
  cc: z.array(z.string()),
  target: z.enum(['vehicle', 'genset']),
  timezone: z.string(),
});

/**
 * A list that mixes gensets and vehicles fails for either target, because each item must match it.
 * An empty list passes.
 */
function requireTarget(items: SubscriptionItem[], target: string | undefined): void {
  if (items.some(({ owner }) => (owner.isGenset ? 'genset' : 'vehicle') !== target)) {
    throw new Refusal(400, `the subscriptions' target is no "${target}"`);
  }
}

/** The job "cancel_subscription". It leaves alone what is no longer due or overdue. */
export function cancelSubscriptions(call: SignedInCall<unknown, { input: unknown }>): JobStage[] {
  // The input arrives unchecked as unknown, so its shape is tested here. All the refusals come
  // before the stage is returned, so a bad request leaves no job with an effect.
  const { data: input, error } = cancellation.safeParse(call.body.input);
  if (!input) throw new Refusal(400, error.message);
  if (!mayCancel(call.person)) throw new Refusal(403, 'only admins cancel subscriptions');
  const items = findItems(call, input.item_ids);
  requireTarget(items, input.target);
  const effect = () => {
    // Whether an item is renewable is judged when the effect runs, not when the job is asked for,
    // so a change in between counts.
    for (const item of items.filter(isRenewable)) {
      call.region.subscriptions.cancel(item);
      // Disabling is a separate choice: without it the vehicle stays enabled though its
      // subscription is cancelled.
      if (input.disable && item.vehicle) item.vehicle.isEnabled = false;
    }
  };
  return [{ after: 0, effect, tell: () => ({ status: 'completed' }) }];
}

export const subscriptionEndpoints = [
  get(
    'account/get_badge_info/:id',
    noQuery,
    signedIn(({ region, person, params: { id = '' } }) => {
      // The id can be the person's own or that of an account open to them.
      if (id !== person.record.id && !mayUse(person, id)) return noAccess();
      return ok({ result: region.unasked.reminders ? upfrontRemindersOf(region, id, person) : [] });
    }),
  ),

  get(
    'subscription/item/aggregation/count_by_status',
    z.strictObject(accountKeys),
    signedIn(({ region, person, query }) => {
      if (!mayUse(person, query.account_ids)) return noAccess();
      const counts = new Map<string, number>();
      for (const { status } of region.subscriptions.below(query.account_ids)) {
        // A status appears in the answer once an item has it, so no zero counts are sent: two
        // items due and one overdue give counts of 2 and 1.
        counts.set(status, (counts.get(status) ?? 0) + 1);
      }
      return ok({ result: [...counts].map(([status, count]) => ({ status, count })) });
    }),
  ),

  get(
    'subscription/dashboard/list',
    z.strictObject({
      ...pageQuery,
      ...accountKeys,
      status: idList,
      vehicle_fields: z.string(),
      account_fields: z.string(),
      additional_info: z.literal('true'),
      target_exists: yes,
      renewal: yes,
    }),
    signedIn(({ region, person, query, origin }) => {
      if (!mayUse(person, query.account_ids)) return noAccess();
      // With target_exists, items without a vehicle are dropped; otherwise they stay.
      const found = region.subscriptions
        .below(query.account_ids)
        .filter(({ status, vehicle }) => isAmong(query.status, status) && (vehicle || !query.target_exists));
      // The total counts everything found, while records are built just for the items on the page.
      return ok({
        result: pageOf(found, query).page.map((item) => subscriptionRecordOf(region, origin, item)),
        paging: { pnum: query.pnum, psize: query.psize, total: found.length },
      });
    }),
  ),

  post(
    'subscription/status/:target',
    noQuery,
    z.strictObject({ enable: itemIds, disable: itemIds }),
    signedIn((call) => {
      const { person, params, body } = call;
      if (!mayManageVehicles(person)) return fail(403, 'No right to manage vehicles');
      // Resolving all ids before the loop below means that one bad id stops the request with no
      // vehicle changed. The ids here are those of vehicles, not of subscriptions.
      const items = [...body.enable, ...body.disable].map((id) =>
        find(call, id, ({ vehicle }) => vehicle?.id),
      );
      requireTarget(items, params.target);
      for (const { vehicle } of items) {
        // The enable list alone decides, so a vehicle named in both lists ends up enabled.
        if (vehicle) vehicle.isEnabled = body.enable.includes(vehicle.id);
      }
      return ok();
    }),
  ),

  post(
    'subscription/revert_cancel',
    noQuery,
    z.strictObject({ item_ids: itemIds }),
    signedIn((call) => {
      if (!mayCancel(call.person)) return fail(403, 'Only admins may do this');
      // The items are all looked up before the first one is restored, so an unknown id restores
      // none.
      for (const item of findItems(call, call.body.item_ids)) item.isCancelled = false;
      return ok();
    }),
  ),
];
