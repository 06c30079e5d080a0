import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';
import { noQuery, post, signedIn } from '../server/endpoint';
import { noSuchUser, ok, refuse } from '../server/envelope';
import type { UserRecord } from '../world/people';

const partnerFlags = z.strictObject({
  is_rudvalen: z.literal('true').optional(),
  is_zelt: z.literal('true').optional(),
});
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
/** Left over from the answer to an earlier update. */
const IGNORED = new Set(['__updated_fields']);

const isPassword = (text: string) =>
  text.length >= 8 &&
  text.length <= 20 &&
  [/[A-Z]/, /[a-z]/, /\d/, /[@#$%^&!*]/].every((rule) => rule.test(text));

const fullPhone = ({ country_code, phone }: { country_code: string; phone: string }) => country_code + phone;

/** A field that nobody may change and that differs from what is held. */
const findForeignChange = (record: UserRecord, update: Record<string, unknown>) =>
  Object.keys(update).find(
    (field) =>
      !(field in changes.shape) && !IGNORED.has(field) && !isDeepStrictEqual(update[field], record[field]),
  );

export const profileEndpoints = [
  post(
    'v2/user/verification/requestOtp',
    partnerFlags,
    z.strictObject({
      // As typed.
      phone_number: z.string(),
      phone: z.string().optional(),
      country_code: phoneDigits.optional(),
      /** Only a sign-in names the app; it wants the phone of a known person. */
      app_name: z.string().optional(),
    }),
    ({ region, body }) => {
      if (body.app_name !== undefined && !region.personByPhone(body.phone_number)) {
        return refuse(12005, 'User does not exist', { error: noSuchUser() });
      }
      const { refusal } = region.codes.send(body.phone_number);
      return refusal ? refuse(400, refusal, { error: refusal }) : ok();
    },
  ),

  post(
    'v2/user/verification/verifyOtpWithoutToken',
    noQuery,
    z.strictObject({ phone: phoneDigits, countryCode: phoneDigits, otp: z.string(), userId: z.string() }),
    ({ region, body }) => {
      const person = region.personById(body.userId);
      if (!person) return refuse(400, 'Unknown user', { error: 'Unknown user' });
      const phone = body.countryCode + body.phone;
      const { accepted, refusal } = region.codes.check(phone, body.otp);
      if (refusal) return refuse(400, refusal, { error: refusal });
      if (accepted) person.verifiedPhones.add(phone);
      return ok({ result: { verified: accepted } });
    },
  ),

  post(
    'v2/user/changepwd',
    noQuery,
    z.strictObject({ old_pwd: z.string(), new_pwd: z.string(), username: z.string() }),
    signedIn(({ region, person, body }) => {
      if (body.username !== person.record.email) return refuse(403, 'Not your account');
      if (body.old_pwd !== person.password) return refuse(401, 'Current password is incorrect');
      if (!isPassword(body.new_pwd)) return refuse(400, 'Password does not meet all requirements');
      person.password = body.new_pwd;
      region.sessions.endAll(person.record.id);
      return ok();
    }),
  ),

  post(
    'v2/user/update',
    z.strictObject({ lang: z.string().optional() }),
    z.object({ id: z.string() }).passthrough(),
    signedIn(({ region, person, body }) => {
      const refuseUpdate = (err: string) => ({ status: { code: 400, msg: err, err } });
      const foreign = findForeignChange(person.record, body);
      if (foreign) return refuseUpdate(`"${foreign}" can't be changed`);
      const { success, data: update, error } = changes.safeParse(body);
      if (!success)
        return refuseUpdate(error.issues.map(({ path }) => `Invalid ${path.join('.')}`).join(', '));

      const { phone_obj: phone } = update;
      const isNewPhone = phone !== undefined && !isDeepStrictEqual(phone, person.record.phone_obj);
      if (isNewPhone && phone.is_verified && !person.verifiedPhones.has(fullPhone(phone))) {
        return refuseUpdate('Mobile number is not verified');
      }
      if (isNewPhone && region.personByPhone(fullPhone(phone))) {
        return refuseUpdate('Mobile number belongs to another user');
      }
      const changed = Object.entries(update).filter(
        ([field, value]) => !isDeepStrictEqual(value, person.record[field]),
      );
      Object.assign(person.record, Object.fromEntries(changed));
      const updatedFields = Object.fromEntries(changed.map(([field]) => [field, true]));
      return ok({ user: { ...person.record, __updated_fields: updatedFields } });
    }),
  ),
];
