/*
 * Lets people verify a phone by code, change their password and update their own record. The steps
 * share the Person object: a verified number goes into verifiedPhones, and an update may mark a
 * new phone as verified only if it is found there, so verification comes first. An update is
 * checked for foreign fields, then for shape, then for phone conflicts, and is saved only after
 * all three, so a refused one leaves the record untouched.
 */
import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';
import { noQuery, post, signedIn } from '../server/endpoint';
import { type Envelope, fail, ok } from '../server/envelope';
import type { Person, UserRecord } from '../world/people';
import type { RegionWorld } from '../world/regionWorld';

/**
 * No plus sign or spaces, so that a country code and a phone can be joined into one plain number.
 */
const phoneDigits = z.string().regex(/^\d+$/);

/** What people change about themselves; the rest of a record only travels along. */
const changes = z.object({
  phone_obj: z
    .strictObject({ phone: phoneDigits, country_code: phoneDigits, is_verified: z.boolean() })
    .optional(),
  notify_phones: z.array(phoneDigits).min(1).optional(),
  mobilePermissions: z.record(z.strictObject({ status: z.string() })).optional(),
  restoreId: z.string().optional(),
});
/** One is left over from the answer to an earlier update; the other changes behind the back of a signed-in app. */
const IGNORED = new Set(['__updated_fields', 'notification_config']);

/**
 * Other characters are allowed but don't count as the symbol: "Abcdef1@" passes with exactly 8
 * characters, "Abcdef1-" fails.
 */
const isPassword = (text: string) =>
  text.length >= 8 &&
  text.length <= 20 &&
  [/[A-Z]/, /[a-z]/, /\d/, /[@#$%^&!*]/].every((rule) => rule.test(text));

type Changes = z.infer<typeof changes>;

/** A field that nobody may change and that differs from what is held. */
const findForeignChange = (record: UserRecord, update: Record<string, unknown>) =>
  Object.keys(update).find(
    (field) =>
      !(field in changes.shape) && !IGNORED.has(field) && !isDeepStrictEqual(update[field], record[field]),
  );

/** Why a person can't have this login phone. */
function findPhoneProblem(
  region: RegionWorld,
  person: Person,
  phone: Changes['phone_obj'],
): string | undefined {
  // A phone sent back unchanged skips the checks below, so saving some other field can't fail on
  // it.
  if (!phone || isDeepStrictEqual(phone, person.record.phone_obj)) return undefined;
  // The same form as verification puts into verifiedPhones: "1" and "5550100" give "15550100".
  const number = phone.country_code + phone.phone;
  const owner = region.personByPhone(number);
  if (owner && owner !== person) return 'Mobile number belongs to another user';
  // An unverified number may be saved as long as it is marked so; only the claim of being verified
  // needs proof.
  return phone.is_verified && !person.verifiedPhones.has(number)
    ? 'Mobile number is not verified'
    : undefined;
}

/** Saves what has changed and names it. */
function save({ record }: Person, update: Changes): Record<string, true> {
  // Compares by content, since phones, lists and permissions arrive as new objects that would
  // differ by identity.
  const changed = Object.entries(update).filter(([field, value]) => !isDeepStrictEqual(value, record[field]));
  // Each changed field is replaced whole: sending one mobile permission drops the others that were
  // held.
  Object.assign(record, Object.fromEntries(changed));
  return Object.fromEntries(changed.map(([field]) => [field, true]));
}

const refuseUpdate = (err: string): Envelope => ({ status: { code: 400, msg: err, err } });

export const profileEndpoints = [
  post(
    'v2/user/verification/verifyOtpWithoutToken',
    noQuery,
    z.strictObject({ phone: phoneDigits, countryCode: phoneDigits, otp: z.string(), userId: z.string() }),
    ({ region, body }) => {
      const person = region.personById(body.userId);
      if (!person) return fail(400, 'Unknown user', { error: 'Unknown user' });
      const phone = body.countryCode + body.phone;
      const { accepted, limit } = region.codes.check(phone, body.otp);
      if (limit) return fail(400, limit, { error: limit });
      if (accepted) person.verifiedPhones.add(phone);
      // A wrong code is still an ok answer, with verified false; only an unknown user or a limit
      // fails.
      return ok({ result: { verified: accepted } });
    },
  ),

  post(
    'v2/user/changepwd',
    noQuery,
    z.strictObject({ old_pwd: z.string(), new_pwd: z.string(), username: z.string() }),
    signedIn(({ region, person, body }) => {
      if (body.username !== person.record.email) return fail(403, 'Not your account');
      if (body.old_pwd !== person.password) return fail(401, 'Current password is incorrect');
      if (!isPassword(body.new_pwd)) return fail(400, 'Password does not meet all requirements');
      person.password = body.new_pwd;
      // Only the person's id is passed, so the session that made this call is not singled out to
      // be kept.
      region.sessions.endAll(person.record.id);
      return ok();
    }),
  ),

  post(
    'v2/user/update',
    z.strictObject({ lang: z.string().optional() }),
    z.object({ id: z.string() }).passthrough(),
    signedIn(({ region, person, body }) => {
      // This needs the raw body, because the parse below drops every key that changes doesn't
      // name. It covers the id too: one that differs from the record is refused.
      const foreign = findForeignChange(person.record, body);
      if (foreign) return refuseUpdate(`"${foreign}" can't be changed`);
      const { success, data: update, error } = changes.safeParse(body);
      if (!success)
        return refuseUpdate(`Invalid ${error.issues.map(({ path }) => path.join('.')).join(', ')}`);
      const problem = findPhoneProblem(region, person, update.phone_obj);
      if (problem) return refuseUpdate(problem);

      const updatedFields = save(person, update);
      // The record is copied after saving, so the answer holds the new values, while
      // __updated_fields stays out of the record itself.
      return ok({ user: { ...person.record, __updated_fields: updatedFields } });
    }),
  ),
];
