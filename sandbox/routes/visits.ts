/*
 * Lets the operator's staff check in and out of an account they visit, and counts the devices of
 * an account. Every endpoint goes through `forStaff`, which settles access and passes on the
 * account id from the path. Check-in and check-out both look up the caller's ongoing visit first:
 * one needs it absent, the other present. The visit itself is kept by `region.visits`, and
 * `answerOf` puts it in the form that both send back.
 */
import { z } from 'zod';
import { type Answer, get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse } from '../world/access';
import { VISIT_TYPES, type Visit } from '../world/visits';

/**
 * The limits themselves are valid, so a pole or the 180th meridian is accepted.
 */
const place = z.strictObject({ lat: z.number().min(-90).max(90), lng: z.number().min(-180).max(180) });
const time = z.number().int().positive();

/** For the operator's staff, about the account in the path. */
const forStaff = <Query, Body>(answer: (call: SignedInCall<Query, Body>, accountId: string) => Answer) =>
  signedIn<Query, Body>((call) => {
    const { person, params } = call;
    const accountId = params.accountId ?? '';
    // Being staff is not enough: the account must also be open to this person.
    if (!person.record.is_marsolv_user || !mayUse(person, accountId))
      return fail(403, 'No access to this account');
    return answer(call, accountId);
  });

/** The caller's visit that is going on at an account. Nobody checks in or out for another. */
function ongoingVisit({ region, person, params }: SignedInCall<unknown, unknown>, accountId: string) {
  // Thrown, not returned, because undefined already means that no visit is going on.
  if (params.userId !== person.record.id) throw new Refusal(403, 'a visit of another user');
  // Compares the person objects themselves, so the visit must hold the same object that the
  // session gives.
  return region.visits.ongoingAt(accountId).find(({ visitor }) => visitor === person);
}

/**
 * A missing `checkout` is what marks a visit as ongoing; its end is then sent as null.
 */
const answerOf = ({ id, accountId, visitor, type, checkin, checkout }: Visit) =>
  ok({
    result: {
      user_activity: [
        {
          id,
          type,
          entity_id: accountId,
          user_id: visitor.record.id,
          start_timestamp: checkin.time,
          end_timestamp: checkout?.time ?? null,
          status: checkout ? 'completed' : 'ongoing',
        },
      ],
    },
  });

export const visitEndpoints = [
  post(
    'account/:accountId/user/:userId/checkin',
    noQuery,
    z.strictObject({
      location: place,
      start_timestamp: time,
      additional_data: z.strictObject({ checkin_location: place, checkin_timestamp: time }),
      type: z.enum(VISIT_TYPES),
    }),
    forStaff((call, accountId) => {
      const { region, person, body } = call;
      // Keeps a person to one ongoing visit per account. A colleague's visit there does not stand
      // in the way.
      if (ongoingVisit(call, accountId)) return fail(409, 'You are already checked in to this account');
      return answerOf(
        region.visits.begin(accountId, person, body.type, {
          time: body.start_timestamp,
          place: body.location,
        }),
      );
    }),
  ),

  post(
    'account/:accountId/user/:userId/checkout',
    noQuery,
    z.strictObject({
      location: place,
      end_timestamp: time,
      additional_data: z.strictObject({ checkout_location: place, checkout_timestamp: time }),
    }),
    forStaff((call, accountId) => {
      const visit = ongoingVisit(call, accountId);
      if (!visit) return fail(409, 'You are not checked in to this account');
      // Changes the stored visit in place, which ends it. It must come before `answerOf`, which
      // reads the status from `checkout`.
      visit.checkout = { time: call.body.end_timestamp, place: call.body.location };
      return answerOf(visit);
    }),
  ),

  get(
    'idevice/accountwise/:accountId/count',
    z.strictObject({ lang: z.literal('en') }),
    forStaff(({ region }, accountId) => {
      // A device counts as deployed once it has a vehicle: three devices, two of them on vehicles,
      // give total 3 and deployed 2.
      const devices = region.devices.all.filter((device) => device.accountId === accountId);
      return ok({
        result: { total: devices.length, deployed: devices.filter(({ vehicleId }) => vehicleId).length },
      });
    }),
  ),
];
