/*
 * Creates and edits drivers, assigns them to vehicles, links unverified drivers to registered ones
 * and verifies phone numbers by a code. Handlers check access first and then go through the
 * region's driver register, except that verifying a stranger writes the link onto the stranger
 * itself. Create and update answer through saved, which adds upload URLs for declared files. The
 * two phone endpoints share aboutPhone: a code is sent by the first and checked by the second,
 * under the same full number.
 */
import { z } from 'zod';
import { aboutDriver, driverOpenTo } from '../requests/aboutDriver';
import { type Answer, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';
import type { RegisteredDriver } from '../world/driverRegister';

const id = z.string().min(1);
/**
 * Exactly ten digits; the country code travels separately in `phoneKeys`.
 */
const phoneNumber = z.string().regex(/^\d{10}$/);
const emptyBody = z.strictObject({});

const declaredFiles = z.array(z.strictObject({ file_key: id }));

/**
 * Everything is optional at the top level, so an update may send any subset, while create makes
 * name and phone required again. The partial is shallow: `proofs`, if sent at all, still needs a
 * `dl_licence` with a number.
 */
const details = z
  .strictObject({
    name: z.string().min(1),
    age: z.string().regex(/^\d{0,2}$/),
    blood_group: z.string(),
    proofs: z.strictObject({
      dl_licence: z.strictObject({
        number: z.string().min(1),
        expiry: z.string().datetime().optional(),
        files: declaredFiles.optional(),
      }),
      aadhar: z.strictObject({ files: declaredFiles }).optional(),
    }),
    files: z.array(z.strictObject({ files: declaredFiles })),
    ext_driver_id: z.string(),
    phone: z.array(phoneNumber).min(1),
    emergency_contact_details: z.strictObject({
      // The form's first step saves whatever was left in the second.
      number: z.string(),
      relation_with_driver: z.string(),
    }),
  })
  .partial();

/**
 * One object feeds both request schemas and the `Phone` type, so they can't drift apart.
 */
const phoneKeys = { phone_number: phoneNumber, country_code: z.enum(['+1', '+91']) };
type Phone = z.output<z.ZodObject<typeof phoneKeys>>;

/** For a request about a number of the driver whom the query names. */
const aboutPhone = <Body extends Phone>(
  answer: (driver: RegisteredDriver, phone: string, call: SignedInCall<unknown, Body>) => Answer,
) =>
  signedIn<{ did: string }, Body>((call) => {
    const { phone_number, country_code } = call.body;
    const driver = driverOpenTo(call, call.query.did);
    if (!driver) return fail(404, 'No such driver');
    // The number must already be on the driver's record, so it has to be saved before it can be
    // verified.
    if (!driver.phone.includes(phone_number)) return fail(400, 'Not a number of this driver');
    // The plus sign is dropped and the rest joined: `+1` and `5550100123` become `15550100123`.
    // Sending and checking both use this form.
    return answer(driver, country_code.slice(1) + phone_number, call);
  });

/** The saved driver, who names beside each declared file where it is to be uploaded. */
function saved(driver: RegisteredDriver, { region, origin }: SignedInCall<unknown, unknown>): Answer {
  // The round trip through JSON makes a deep copy, so the URLs never end up in the stored driver.
  // The reviver visits every nested value, so files are found wherever they sit, under `proofs` or
  // `files`; the optional chain lets null values pass.
  const result: unknown = JSON.parse(JSON.stringify([driver]), (_, value) =>
    value?.file_key
      ? { ...value, url: origin + region.objects.presign('PUT', `drivers/${driver.id}/${value.file_key}`) }
      : value,
  );
  return ok({ result });
}

export const driverChangeEndpoints = [
  post(
    'driver/create',
    noQuery,
    details
      .required({ name: true, phone: true })
      .extend({ account_id: id, acc_id: id, account: id.optional() }),
    signedIn((call) => {
      const { region, person, body } = call;
      // An omitted `account` defaults to `account_id` and so passes the comparison below. The
      // three account fields are kept out of `given`, which holds just the driver's details.
      const { account_id, acc_id, account = account_id, ...given } = body;
      if (acc_id !== account_id || account !== account_id) return fail(400, 'The accounts differ');
      if (!mayUse(person, account_id)) return fail(403, 'No access to this account');
      return saved(region.drivers.add(account_id, given), call);
    }),
  ),

  post(
    'driver/:id/update',
    noQuery,
    details.extend({ id: id.optional(), account_id: id.optional(), is_deleted: z.literal(true).optional() }),
    aboutDriver((driver, call) => {
      const { region, person, body } = call;
      // An omitted id counts as the driver's own. `account_id` is taken out here and only checked
      // for access, so an update doesn't pass it on as a change to the driver.
      const { id: named = driver.id, account_id, ...given } = body;
      if (named !== driver.id) return fail(400, 'The ids differ');
      if (account_id && !mayUse(person, account_id)) return fail(403, 'No access to this account');
      return saved(region.drivers.change(driver, given), call);
    }),
  ),

  post(
    'driver/:id/vehicle/:vid/assign',
    noQuery,
    emptyBody,
    aboutDriver((driver, { region, person, params }) => {
      const vehicle = region.vehicles.find((candidate) => candidate.id === params.vid);
      // Access is judged by the vehicle's owner, and an unknown vehicle gets the same 404 as one
      // that the person may not use.
      if (!vehicle || !mayUse(person, vehicle.owner.id)) return fail(404, 'No such vehicle');
      return ok({ result: [region.drivers.assign(driver, vehicle.id)] });
    }),
  ),

  post(
    'driver/:id/unassign',
    noQuery,
    emptyBody,
    aboutDriver((driver, { region }) => ok({ result: [region.drivers.assign(driver, null)] })),
  ),

  post(
    'unverified_driver/:id/verify',
    noQuery,
    z.strictObject({ driver_id: id, acc_id: id, day_timestamp: z.number().optional() }),
    signedIn((call) => {
      const { region, person, params, body } = call;
      const stranger = region.drivers.strangers.find((candidate) => candidate.id === params.id);
      if (!stranger || !mayUse(person, stranger.account_id)) return fail(404, 'No such unverified driver');
      // The caller needs access on both sides: to the stranger's account, checked above, and to
      // the driver being linked.
      if (!driverOpenTo(call, body.driver_id)) return fail(404, 'No such driver');
      // The link is made once; a second attempt is refused even if it names the same driver.
      if (stranger.driver_id) return fail(409, 'This driver is verified already');
      stranger.driver_id = body.driver_id;
      return ok();
    }),
  ),

  post(
    'driver/verification/requestOtp',
    z.strictObject({ did: id }),
    z.strictObject({ ...phoneKeys, app_name: z.enum(['marsolv_app', 'ortex_app']) }),
    aboutPhone((_, phone, { region }) => {
      const { limit } = region.codes.send(phone);
      return limit ? fail(429, limit) : ok();
    }),
  ),

  post(
    'driver/verification/verifyOTPForPhoneVerification',
    z.strictObject({ did: id }),
    z.strictObject({ ...phoneKeys, otp: z.string().length(4) }),
    aboutPhone((driver, phone, { region, body }) => {
      const { accepted, limit } = region.codes.check(phone, body.otp);
      // A limit is told apart from a wrong code: with one the answer is 429, without one 400.
      if (!accepted) return limit ? fail(429, limit) : fail(400, 'Incorrect OTP');
      // The set keeps a number from being listed twice when it is verified again. What is stored
      // is the ten-digit form, as in `driver.phone`, not the full number that the code was sent
      // to.
      const verified_phone = [...new Set([...driver.verified_phone, body.phone_number])];
      return ok({ result: { result: [region.drivers.change(driver, { verified_phone })] } });
    }),
  ),
];
