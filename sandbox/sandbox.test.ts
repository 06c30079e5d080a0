/*
 * Runs the sandbox as a whole and talks to it from outside, over HTTP and MQTT, as the app would.
 * Before each test a small sandbox starts on a free port, and `SandboxControl` reaches behind it
 * to read codes, move the clock, list refusals and cause faults. Most tests sign in through
 * `signIn`, take the token from the answer and pass it on in the query of `send`. As every test
 * has a new sandbox, sessions, refusals and clock moves do not carry over. Two tests start a
 * further sandbox of their own and must stop it themselves.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { connect, type MqttClient } from 'mqtt';
import { SandboxControl } from './SandboxControl';
import { type Sandbox, startSandbox } from './startSandbox';
import { SAMPLE_PASSWORD } from './world/people';

let sandbox: Sandbox;
let control: SandboxControl;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Port 0 lets the system choose a free port, so addresses must be read from the running sandbox.
  // The fixed seed and the small fleet keep the sample world small and repeatable.
  sandbox = await startSandbox({ port: 0, seed: 1, vehicles: 3 });
  control = new SandboxControl(sandbox);
});
// Returns the promise, so the next test waits until this sandbox has stopped.
afterEach(() => sandbox.stop());

type Body = Record<string, unknown>;

/**
 * A body makes the request a POST; without one it is a GET. The path is put straight after the
 * base address, so it has no leading slash.
 */
async function send(path: string, body?: Body, region = 'BASE_URL') {
  const response = await fetch(`${sandbox.settings[region]}${path}`, {
    method: body ? 'POST' : 'GET',
    headers: body ? { 'content-type': 'application/json', 'marsolv-session-type': 'mobile' } : {},
    body: body && JSON.stringify(body),
  });
  // The HTTP status gets a name of its own because the answers carry a `status` object too. The
  // two can differ: a request without a session token comes back as HTTP 200 with code 12000
  // inside.
  return { httpStatus: response.status, ...(await response.json()) };
}

const signIn = (username: string, pwd = SAMPLE_PASSWORD, region?: string) =>
  send('v2/user/login?', { username, pwd }, region);

const OWNER = 'meera@sahyadri.example';
/**
 * The same person as `OWNER`, reached by phone.
 */
const OWNER_PHONE = { phone: '9822012345', country_code: '91' };
/**
 * Has two sessions from the start, enough to block a further sign-in.
 */
const BUSY = 'arun@sahyadri.example';

describe('signing in', () => {
  // The last column is the code inside the answer, not the HTTP status.
  test.each([
    ['by e-mail address', OWNER, SAMPLE_PASSWORD, 200],
    ['by phone number', '+919822012345', SAMPLE_PASSWORD, 200],
    ['with a wrong password', OWNER, 'Wrong@123', 401],
    ['as nobody', 'nobody@sahyadri.example', SAMPLE_PASSWORD, 12005],
    ['while other devices are signed in', BUSY, SAMPLE_PASSWORD, 400],
  ])('%s', async (_, username, password, code) => {
    expect((await signIn(username, password)).status.code).toBe(code);
  });

  test('a session stands in its own region only, until it is ended', async () => {
    const { token } = await signIn(OWNER);
    const check = `v2/user/getbytoken/${token}`;
    expect((await send(check)).user.username).toBe(OWNER);
    // The same token, sent to another region's address, counts as no session.
    expect((await send(check, undefined, 'US_BASE_URL')).status.code).toBe(12000);
    // Uses `fetch` directly, since `send` without a body would make this a GET.
    await fetch(`${sandbox.settings.BASE_URL}v2/user/logout?&token=${token}`, { method: 'POST' });
    expect((await send(check)).status.code).toBe(12000);
  });

  test('freeing one of two blocking sessions gives a fresh list, freeing both signs in', async () => {
    const { result: blocked } = await signIn(BUSY);
    const free = (temp_user_token: string, sessions: { id: string }[]) =>
      send('v2/user/logout_sessions_before_login?', {
        temp_user_token,
        sessions_to_logout: sessions.map(({ id }) => id),
      });

    // Ending one of the two sessions does not sign in yet. The answer brings the one that is left
    // and a new temporary token, both under `status.msg`.
    const { status } = await free(blocked.temp_token, blocked.active_sessions.slice(0, 1));
    expect(status.msg.active_sessions).toHaveLength(1);
    // The first temporary token is used up by now, so it fails even with nothing to end.
    expect((await free(blocked.temp_token, [])).status.code).toBe(401);
    // With the new token and the last blocking session the sign-in goes through, without the
    // password being sent again.
    const { result } = await free(status.msg.temp_token, status.msg.active_sessions);
    expect(result.user.username).toBe(BUSY);
  });
});

describe('one-time codes', () => {
  // Country code and number in one, as the request for a code wants it; the sign-in takes the two
  // apart.
  const phone_number = '919822012345';
  const request = () =>
    send('v2/user/verification/requestOtp?', {
      ...OWNER_PHONE,
      phone_number,
      app_name: 'prodRelease',
    });
  const enter = (otp = '') => send('v2/user/loginwithotp?', { ...OWNER_PHONE, otp });
  // Gives a code that is sure to differ from the real one, even if that happens to be 0000.
  const wrong = (code = '') => (code === '0000' ? '1111' : '0000');

  test('a code is accepted once', async () => {
    await request();
    const code = await control.readCode(phone_number);
    // One wrong try must not use up the real code, which the next line enters.
    expect((await enter(wrong(code))).status.msg).toBe('Entered OTP is incorrect');
    expect((await enter(code)).token).toBeTruthy();
    expect((await enter(code)).status.code).toBe(401);
  });

  test('resends and tries are limited until ten minutes have passed', async () => {
    // Three requests pass and the fourth is refused.
    for (let count = 0; count < 3; count += 1) expect((await request()).status.code).toBe(200);
    expect((await request()).error).toMatch(/resend requests limit reached/i);
    const code = await control.readCode(phone_number);
    // Three wrong tries use up the allowance, so even the right code is turned down afterwards.
    for (let count = 0; count < 3; count += 1) await enter(wrong(code));
    expect((await enter(code)).status.msg).toMatch(/too many attempts/i);
    // 600,000 ms are the ten minutes, passed on the sandbox's clock without waiting.
    await control.moveClock(600_000);
    expect((await request()).status.code).toBe(200);
  });
});

describe('changing a profile', () => {
  let token: string;
  let user: Body;
  beforeEach(async () => {
    ({ token, user } = await signIn(OWNER));
  });
  // Sends the whole user back with the changes on top, so the sandbox has to find out for itself
  // what differs.
  const update = (changes: Body) => send(`v2/user/update?&token=${token}`, { ...user, ...changes });

  test('a login phone is saved only after its code was entered', async () => {
    const phone_obj = { phone: '9822099999', country_code: '91', is_verified: true };
    // The `is_verified: true` that the client claims is not believed.
    expect((await update({ phone_obj })).status.err).toBe('Mobile number is not verified');

    await send(`v2/user/verification/requestOtp?token=${token}`, { phone_number: '919822099999' });
    const otp = await control.readCode('919822099999');
    // Country code and number are separate here, while the request before joined them: 91 and
    // 9822099999 make 919822099999.
    const code = { phone: '9822099999', countryCode: '91', otp, userId: user.id };
    expect((await send('v2/user/verification/verifyOtpWithoutToken', code)).result.verified).toBe(true);
    // Though the whole user was sent, only the phone is reported as changed.
    expect((await update({ phone_obj })).user.__updated_fields).toEqual({ phone_obj: true });
  });

  test('nobody promotes themselves', async () => {
    expect((await update({ is_marsolv_user: true })).status.code).toBe(400);
    // Reads the user again, to show that the refused change left no trace.
    expect((await send(`v2/user/getbytoken/${token}`)).user.is_marsolv_user).toBe(false);
  });

  test('a new password ends every session', async () => {
    const change = { old_pwd: SAMPLE_PASSWORD, new_pwd: 'Byway#2040', username: OWNER };
    expect(
      (await send(`v2/user/changepwd?acc_id=${user.accountId}&token=${token}`, change)).status.code,
    ).toBe(200);
    // The session that changed the password ends with the others.
    expect((await send(`v2/user/getbytoken/${token}`)).status.code).toBe(12000);
    expect((await signIn(OWNER, 'Byway#2040')).status.code).toBe(200);
  });
});

describe('strictness', () => {
  // The first row carries a token value to look for in the log. The last column is the HTTP status
  // here.
  test.each([
    ['an unknown path', 'v2/user/nothing?token=secret', undefined, 404],
    ['an unknown parameter', 'v2/user/login?remember=true', { username: OWNER, pwd: 'x' }, 400],
    ['a parameter without "="', 'v2/user/login?token', { username: OWNER, pwd: 'x' }, 400],
    ['an unknown field', 'v2/user/login?', { username: OWNER, pwd: 'x', remember: true }, 400],
    ['a missing field', 'v2/user/login?', { username: OWNER }, 400],
  ])('%s is refused and logged without its token', async (_, path, body, status) => {
    expect((await send(path, body)).httpStatus).toBe(status);
    const refusals = await control.listRefusals();
    // Exactly one, because the log starts empty with each test's sandbox.
    expect(refusals).toHaveLength(1);
    expect(refusals[0]).not.toContain('secret');
  });

  test('the forms that the app prescribes are accepted', async () => {
    // The "&" right after "?" leaves an empty parameter, which must be put up with.
    const { token, accountId } = await send('v2/user/login?&is_rudvalen=true', {
      username: OWNER,
      pwd: SAMPLE_PASSWORD,
    });
    expect((await send(`v2/user/active_sessions?&token=${token}`)).status.code).toBe(200);
    const job = { tag: 'geofence_export', input: {} };
    // Holds an empty parameter at the start, another between the two "&", and `acc_id` twice with
    // the same value.
    const path = `job/execute?&acc_id=${accountId}&&token=${token}&acc_id=${accountId}`;
    expect((await send(path, job)).status.code).toBe(200);
    expect(await control.listRefusals()).toEqual([]);
  });

  test('a request without a token is refused, an ended session only told so, a foreign account closed', async () => {
    expect((await send('v2/user/active_sessions')).status.code).toBe(12000);
    expect((await send('v2/user/active_sessions?token=ended')).status.code).toBe(12000);
    // Both requests got code 12000, but only the one without any token is logged. An ended session
    // is an ordinary event for an app, not a malformed request.
    expect(await control.listRefusals()).toEqual(['GET /in/v2/user/active_sessions: no session token']);
    const { token } = await signIn(OWNER);
    // The session is valid here; it is the account that is not open to its user.
    const path = `v2/user/active_sessions?token=${token}&acc_id=600000000000000100`;
    expect((await send(path)).status.code).toBe(403);
  });
});

test('a job leaves a file that its address alone opens', async () => {
  const { token } = await signIn(OWNER);
  const { result: started } = await send(`job/execute?&token=${token}`, {
    tag: 'geofence_export',
    input: {},
  });
  // Asks anew at each call, as the result changes while the job goes on.
  const readResult = async () => (await send(`job/${started[0].id}/result?token=${token}`)).result[0];
  // The job has just started, so there is no link yet.
  expect(await readResult()).toEqual({});
  // Five seconds on the sandbox's clock are enough for the job to finish.
  await control.moveClock(5000);
  const { download_link } = await readResult();
  // Fetched without a session token: the address itself carries the right to open it.
  const file = await fetch(download_link);
  // A zip archive begins with the letters PK, and spreadsheet files of the xlsx kind are such
  // archives.
  expect(
    Buffer.from(await file.arrayBuffer())
      .subarray(0, 2)
      .toString(),
  ).toBe('PK');
  // One character more in the signature and the file stays closed.
  expect((await fetch(download_link.replace('signature=', 'signature=_'))).status).toBe(403);
});

test.each([
  ['a maker', 'divya@rudvalen.example'],
  ['its dealer', 'sanjay@rudvalen-pune.example'],
  ['the operator', 'asha@marsolv.example'],
])('%s sees vehicles of the fleets that have them', async (_, username) => {
  const { token } = await signIn(username);
  // `get_account_names` is needed: without it the records leave out the name, and the set below
  // would hold nothing but undefined.
  const { v: vehicles } = await send(
    `vehicle/getlist?&pnum=1&psize=100&get_account_names=true&token=${token}`,
  );
  expect(new Set(vehicles.map(({ account_name }: Body) => account_name)).size).toBeGreaterThan(1);
});

describe('links', () => {
  /** Follows a short link as the app does: one hop after the other, under the link hosts' own names. */
  async function followLink(path: string): Promise<string> {
    const { port } = new URL(sandbox.url);
    const headers = { host: `go.localhost:${port}` };
    // `get` of node:http does not follow redirects, so the address of each hop can be read. The
    // answer's body is drained with `resume`, which frees the connection.
    const location = await new Promise<string | undefined>((resolve, reject) => {
      get({ port, path, headers }, (answer) => resolve(answer.resume().headers.location)).on('error', reject);
    });
    // A location that starts with a slash is a further hop on the same host. An absolute address
    // ends the walk, and no location at all gives an empty text.
    return location?.startsWith('/') ? followLink(location) : (location ?? '');
  }

  // The first pattern accepts whatever does not begin with `dtc` or `algo_output`, the types of
  // the two other rows.
  test.each([
    ['an alert', 'alert', /^(?!dtc|algo_output)/],
    ['a fault code', 'fault', /^dtc$/],
    ['a health finding', 'health', /^algo_output$/],
  ])('a link to %s opens it without a session', async (_, target, type) => {
    const link = await followLink(`/in/${target}`);
    expect(link).toMatch(/^http:\/\/app\.localhost:\d+\//);
    // Takes what stands between `temp_token=` and the next "&".
    const [, token] = link.match(/temp_token=([^&]*)/) ?? [];
    const { result } = await send(`entity/details?temp_token=${token}`);
    expect(result.entity_details.type).toMatch(type);
    // A session token that is not valid spoils the request, even beside a good temporary one.
    expect((await send(`entity/details?temp_token=${token}&token=old`)).status.code).toBe(12000);

    const { token: session } = await signIn(OWNER);
    // The same entity, asked for by its id and with a session, must read exactly as it did through
    // the link.
    const again = await send(`entity/details/alert_log/${result.entity_id}?&token=${session}`);
    expect(again.result).toEqual(result);
  });
});

describe('the live feed', () => {
  let client: MqttClient;
  beforeEach(() => {
    // Time stands still, or on a busy machine the vehicle reports anew between the feed's word and the list's.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now());
    // Tries again after 50 ms, so that the test of a cut feed does not wait long for the new
    // connection.
    client = connect(sandbox.settings.MQTT_URL ?? '', { reconnectPeriod: 50 });
  });
  afterEach(() => {
    // A clock left standing would reach later tests, such as the one that measures a delay with
    // `Date.now`.
    jest.mocked(Date.now).mockRestore();
    // Closes at once, without waiting for messages under way.
    return client.endAsync(true);
  });

  // Call this before the step that causes the message: it hears only what arrives afterwards, and
  // then only the next one.
  const nextTracker = () =>
    new Promise<Body>((resolve) => {
      client.once('message', (_, payload) => resolve(JSON.parse(payload.toString()).message.tracker));
    });

  test('tells what the vehicle list tells, as time goes by and again after a cut', async () => {
    const { token } = await signIn(OWNER);
    const { v: vehicles } = await send(`vehicle/getlist?&pnum=1&psize=3&lastloc=true&token=${token}`);
    const [{ id }] = vehicles;
    // `vids` narrows the list to the watched vehicle, and `lastloc=true` is what makes its record
    // hold `last_state`.
    const readLast = async () =>
      (await send(`vehicle/getlist?&pnum=1&psize=1&lastloc=true&vids=${id}&token=${token}`)).v[0].last_state;
    const first = nextTracker();
    client.subscribe(`live/${id}/vehicle_loc_data`);
    expect((await first).timestamp).toBe((await readLast()).timestamp);

    // Starts listening before the clock moves, since the message may arrive while `moveClock` is
    // still awaited.
    const later = nextTracker();
    await control.moveClock(24 * 3_600_000);
    const { loc, timestamp } = await readLast();
    // The feed and the list name the place differently: `geocode` there is `loc` here.
    expect(await later).toMatchObject({ timestamp, geocode: loc });

    await control.cutFeed();
    // Listens while the feed is down, so the first message after its return is not missed. The
    // test does not subscribe again; the MQTT client renews its subscriptions when it reconnects.
    const again = nextTracker();
    await control.cutFeed(false);
    expect(await again).toMatchObject({ vid: id });
  });
});

test('the feed outlives a client that leaves amid thousands of messages', async () => {
  const large = await startSandbox({ port: 0, seed: 1, vehicles: 3000 });
  // Names the vehicles in0001 to in3000, the number filled up to four digits.
  const topics = Array.from(
    { length: 3000 },
    (_, index) => `live/in${String(index + 1).padStart(4, '0')}/vehicle_loc_data`,
  );
  // Leaves at the first message, while those of the other topics may still be on their way.
  const listen = async () => {
    const client = connect(large.settings.MQTT_URL ?? '');
    client.subscribe(topics);
    await new Promise((resolve) => client.once('message', resolve));
    await client.endAsync(true);
  };
  try {
    await listen();
    // The second round shows that the feed still serves after the first client left.
    await listen();
  } finally {
    await large.stop();
  }
});

test('the app gets its settings before its bundle runs, and they cannot break out of their script', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'browser-app-'));
  // The page has one script, and the settings must come to stand in front of it.
  await writeFile(join(folder, 'index.html'), '<head></head><script src="/app.js"></script>');
  await writeFile(join(folder, 'app.js'), 'start()');
  // Put into the page as it is, this would close the settings' script and start another.
  const hostile = '</script><script>alert(1)</script>';
  const served = await startSandbox({
    port: 0,
    seed: 1,
    vehicles: 1,
    app: { folder, settings: { THIRD_PARTY: hostile } },
  });
  try {
    const page = await (await fetch(served.url)).text();
    // Captures up to the first closing script tag. If the hostile text could end the script, the
    // capture would stop in the middle of the JSON and `JSON.parse` would throw.
    const [, settings = ''] =
      /^<head><\/head><script>globalThis\.marsolvSettings = (.*?)<\/script>/.exec(page) ?? [];
    // The value comes through unchanged, so escaping alters its spelling in the page but not what
    // the app reads.
    expect(JSON.parse(settings)).toEqual({ ...served.settings, THIRD_PARTY: hostile });
    const bundle = await fetch(`${served.url}app.js`);
    expect(bundle.headers.get('content-type')).toMatch('text/javascript');
    // `fetch` asks for compression by itself and unpacks the answer, so the text below is plain
    // again.
    expect(bundle.headers.get('content-encoding')).toBe('gzip');
    expect(await bundle.text()).toBe('start()');
  } finally {
    await served.stop();
    await rm(folder, { recursive: true });
  }
});

describe('faults', () => {
  test('a fault strikes as often as asked and only where asked', async () => {
    await control.fail('v2/user/login', { status: 503, times: 1 });
    // Another path, so the fault neither strikes nor is used up.
    expect((await send('v2/user/active_sessions')).httpStatus).toBe(200);
    expect((await signIn(OWNER)).httpStatus).toBe(503);
    // `times: 1` was spent on the sign-in before.
    expect((await signIn(OWNER)).httpStatus).toBe(200);
  });

  test('requests are refused, delayed and cut until they are mended', async () => {
    await control.fail('login', { code: 500, delay: 100 });
    const start = Date.now();
    expect((await signIn(OWNER)).status.code).toBe(500);
    // One millisecond less than the delay, as timers and the clock may round differently.
    expect(Date.now() - start).toBeGreaterThanOrEqual(99);
    await control.fail('', { cut: true });
    // A cut connection gives no answer at all, so `fetch` itself rejects instead of returning a
    // status.
    await expect(signIn(OWNER)).rejects.toThrow();
    await control.recover();
    // Shows that `recover` lifted both the refusal and the cut.
    expect((await signIn(OWNER)).status.code).toBe(200);
  });
});
