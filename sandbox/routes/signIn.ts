/*
 * Signs people in by password or by a code sent to their phone, and lists and ends their sessions.
 * Both ways in finish in signIn, which opens a session unless the person already holds as many as
 * they may; then it answers with the open sessions and a temporary token. The client sends that
 * token and the sessions to end to logout_sessions_before_login, which signs the person in without
 * asking for the password or code again. Sessions and codes are held by the region, so every route
 * sees the same state.
 */
import { z } from 'zod';
import { type Call, get, noBody, noQuery, post, signedIn } from '../server/endpoint';
import { type Envelope, fail, noSuchUser, ok } from '../server/envelope';
import type { Person } from '../world/people';
import type { Session } from '../world/sessions';

/** The partner builds name themselves. */
const partnerFlags = {
  is_rudvalen: z.literal('true').optional(),
  is_zelt: z.literal('true').optional(),
};
/**
 * Strict, so a partner build's flag is accepted only because it is named here.
 */
const loginQuery = z.strictObject(partnerFlags);
const phoneDigits = z.string().regex(/^\d+$/);

/**
 * Before sign-in there is no current session, so is_current_session is false throughout. The
 * comparison is by identity, so current must be the very object held in the list.
 */
const listSessions = (sessions: readonly Session[], current?: Session) =>
  sessions.map((session) => ({
    id: session.id,
    device_type: session.deviceType,
    __lastupdatetime: session.lastActivity,
    ip_info: session.place,
    is_current_session: session === current,
  }));

/** What a blocked sign-in needs to free itself. */
const blockingSessions = ({ region }: Call<unknown, unknown>, { record }: Person) => ({
  msg: 'You are signed in on other devices. Log out there to continue',
  active_sessions: listSessions(region.sessions.of(record.id)),
  temp_token: region.sessions.block(record.id),
});

/**
 * With a maximum of 2, one open session still lets a second in, and two block a third.
 */
const isBlocked = ({ region }: Call<unknown, unknown>, { record, maxSessions }: Person) =>
  region.sessions.of(record.id).length >= maxSessions;

/**
 * Doesn't look at the maximum itself, so callers must ask isBlocked first.
 */
function openSession({ region, client }: Call<unknown, unknown>, { record }: Person) {
  const { token } = region.sessions.open(record.id, {
    deviceType: client.deviceType,
    place: { ip: client.ip },
  });
  return { user: record, token, accountId: record.accountId };
}

function signIn(call: Call<unknown, unknown>, person: Person): Envelope {
  if (!isBlocked(call, person)) return ok(openSession(call, person));
  // Building this answer also registers the person as blocked, which is where the temporary token
  // comes from.
  return fail(400, 'Other sessions are active', { result: blockingSessions(call, person) });
}

const codeRequest = z.strictObject({
  /** With its calling code. */
  phone_number: z.string(),
  phone: z.string().optional(),
  country_code: phoneDigits.optional(),
  /** Named by a sign-in, which wants the phone of a known person; signed-in people may ask for any phone. */
  app_name: z.string().optional(),
});

/**
 * The code goes out for phone_number as sent, while sign-in checks it under country code plus
 * phone. The two must spell the number alike: "15550100" for "1" and "5550100".
 */
function sendCode({ region, body }: Call<unknown, z.infer<typeof codeRequest>>): Envelope {
  const { limit } = region.codes.send(body.phone_number);
  return limit ? fail(400, limit, { error: limit }) : ok();
}
/**
 * The same sending, but behind a session; requestOtp uses it when no app_name is given.
 */
const sendCodeToSignedIn = signedIn(sendCode);

export const signInEndpoints = [
  post(
    'v2/user/login',
    loginQuery,
    z.strictObject({ username: z.string().min(1), pwd: z.string().min(1) }),
    (call) => {
      const person = call.region.personByUsername(call.body.username);
      if (!person) return fail(12005, noSuchUser());
      if (person.password !== call.body.pwd) return fail(401, 'Incorrect password');
      return signIn(call, person);
    },
  ),

  post('v2/user/verification/requestOtp', loginQuery, codeRequest, (call) => {
    // Without an app_name the caller must be signed in and may name any phone. With one, no
    // session is needed, but the phone must belong to somebody.
    if (call.body.app_name === undefined) return sendCodeToSignedIn(call);
    if (call.region.personByPhone(call.body.phone_number)) return sendCode(call);
    return fail(12005, 'User does not exist', { error: noSuchUser() });
  }),

  post(
    'v2/user/loginwithotp',
    loginQuery,
    z.strictObject({ phone: z.string(), country_code: phoneDigits, otp: z.string() }),
    (call) => {
      const phone = call.body.country_code + call.body.phone;
      const person = call.region.personByPhone(phone);
      // An unknown phone is turned away before any code is checked.
      if (!person) return fail(12005, noSuchUser());
      const { accepted, limit } = call.region.codes.check(phone, call.body.otp);
      // A right code can still end in a refusal from signIn when too many sessions are open. A
      // limit's own text takes precedence over the general message.
      return accepted ? signIn(call, person) : fail(401, limit ?? 'Entered OTP is incorrect');
    },
  ),

  post(
    'v2/user/logout_sessions_before_login',
    noQuery,
    z.strictObject({ temp_user_token: z.string(), sessions_to_logout: z.array(z.string()) }),
    (call) => {
      const { sessions } = call.region;
      // The temporary token stands in for a session here and leads to the person it was issued
      // for.
      const personId = sessions.takeBlocked(call.body.temp_user_token);
      const person = personId === undefined ? undefined : call.region.personById(personId);
      // Has the same fields as the blocked answer, left empty, so a client can read both in one
      // way.
      if (!person) return fail(401, { msg: 'Please sign in again', active_sessions: [], temp_token: '' });

      const chosen = new Set(call.body.sessions_to_logout);
      // The choice is made among this person's own sessions, so ids of anybody else's have no
      // effect.
      sessions.end(sessions.of(person.record.id).filter(({ id }) => chosen.has(id)));
      // Ending too few, or naming only unknown ids, leaves the person blocked; they then get the
      // remaining sessions and another token to try again. Here these details take the place of
      // the message, whereas signIn puts them under result.
      if (isBlocked(call, person)) return fail(400, blockingSessions(call, person));
      return ok({ result: { ...openSession(call, person), msg: 'Logged out from the chosen sessions' } });
    },
  ),

  get('v2/user/getbytoken/:token', noQuery, (call) =>
    signedIn<object, undefined>(({ person }) => ok({ user: person.record }))({
      ...call,
      token: call.params.token,
    }),
  ),

  get(
    'v2/user/active_sessions',
    noQuery,
    signedIn(({ region, person, session }) =>
      ok({ result: listSessions(region.sessions.of(person.record.id), session) }),
    ),
  ),

  post(
    'v2/user/logout_sessions_after_login',
    noQuery,
    z.strictObject({ sessions_to_logout: z.array(z.string()) }),
    signedIn(({ region, person, body }) => {
      const chosen = new Set(body.sessions_to_logout);
      // Picked before ending them, so the answer can name the sessions that were really found, not
      // all the ids asked for. The current session may be among them.
      const ended = region.sessions.of(person.record.id).filter(({ id }) => chosen.has(id));
      region.sessions.end(ended);
      return ok({ result: ended.map(({ id }) => id) });
    }),
  ),

  post(
    'v2/user/logout',
    noQuery,
    noBody,
    signedIn(({ region, session }) => {
      region.sessions.end([session]);
      return ok();
    }),
  ),

  post(
    'v2/user/forgotpassword',
    z.strictObject({ username: z.string().min(1), ...partnerFlags }),
    noBody,
    ({ region, query }) =>
      region.personByUsername(query.username.trim().toLowerCase()) ? ok() : fail(12005, noSuchUser()),
  ),
];
