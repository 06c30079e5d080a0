/** @jest-environment node */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setConfig } from '@/core/config/configStore';
import { showNativeAlert } from '@/platform/alert';
import { cancelTokenSource } from './cancelSource';
import { httpGet } from './httpGet';
import { httpPost } from './httpPost';
import { closeEra, onSessionEnd } from './sessionEra';

jest.mock('@/platform/crashReporting', () => ({ reportError: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showNativeAlert: jest.fn() }));

interface Received {
  url: string;
  headers: IncomingMessage['headers'];
  body: string;
}

let server: Server;
let host: string;
let received: Received[];
/** Status and body of the answers to come; the last one stays. */
let answers: [status: number, body: object][];

/** Every answer waits for this. */
let gate: Promise<void> | undefined;

const OK = { status: { code: 200 }, result: 'data' };
const LOGGED_OUT = { code: 'ERR_CANCELED', message: 'User logged out' };
const EXPIRED = { status: { code: '12000' } };

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    received.push({ url: request.url ?? '', headers: request.headers, body });
    const [status, answer] = (answers.length > 1 ? answers.shift() : answers[0]) ?? [500, {}];
    if (status === 0) return;
    await gate;
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(answer));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});

beforeEach(() => {
  gate = undefined;
  received = [];
  answers = [[200, OK]];
  setConfig({ token: 'saved token' });
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test.each([
  ['list', { pnum: 0, psize: 20, accountId: '' }, '/list?pnum=0&psize=20&acc_id=', 'saved token'],
  ['list?a=1', { token: 'a b', accountId: null }, '/list?a=1&token=a%20b', 'a b'],
  ['entity?temp_token=x', { token: 'own' }, '/entity?temp_token=x&token=own', undefined],
])('a read of %s with %j', async (path, options, url, tokenHeader) => {
  expect(await httpGet(`${host}${path}`, options)).toEqual(OK);
  expect(received[0]?.url).toBe(url);
  expect(received[0]?.headers['marsolv-user-token']).toBe(tokenHeader);
  expect(received[0]?.headers).toMatchObject({ 'marsolv-session-type': 'mobile', 'marsolv-user-lang': 'en' });
});

test('a write carries the session in its address or, without one, in its headers', async () => {
  await httpPost(`${host}save?`, { token: 'a&b', accountId: '12', body: { name: 'x' } });
  await httpPost(`${host}save?`, { body: '{"text":"as it is"}', headers: { Accept: 'text/plain' } });
  const [first, second] = received;
  expect([first?.url, first?.body]).toEqual(['/save?&token=a%26b&acc_id=12', '{"name":"x"}']);
  expect(first?.headers['marsolv-user-token']).toBeUndefined();
  expect(second?.body).toBe('{"text":"as it is"}');
  expect(second?.headers).toMatchObject({ accept: 'text/plain', 'marsolv-user-token': 'saved token' });
});

test('a failed read gives nothing, a failed write rejects without telling what was sent', async () => {
  answers = [[500, {}]];
  expect(await httpGet(`${host}broken`)).toBeUndefined();
  const failure = await httpPost(`${host}login?`, { body: { password: 'secret' } }).catch((error) => error);
  expect(failure).toMatchObject({ status: 500 });
  expect(JSON.stringify(failure)).not.toContain('secret');
});

test('a record that is gone leaves its list, a gap between readings stays', async () => {
  const gone = [{ id: 'a' }, null, { id: 'b' }];
  const levels = [{ level: 1 }, null, { level: 2 }];
  answers = [[200, { v: gone, levels, result: { data: gone, levels } }]];
  const held = [{ id: 'a' }, { id: 'b' }];
  expect(await httpGet(`${host}list`)).toEqual({ v: held, levels, result: { data: held, levels } });
});

test('a read tries again as often as it is told', async () => {
  answers = [
    [503, {}],
    [200, OK],
  ];
  expect(await httpGet(`${host}shaky`, { retryCount: 3 })).toEqual(OK);
  expect(received).toHaveLength(2);

  answers = [[404, {}]];
  expect(await httpGet(`${host}missing`, { retryCount: 3 })).toBeUndefined();
  expect(received).toHaveLength(3);
});

test('a logout ends what is under way or waits to try again, and nothing that comes after', async () => {
  answers = [
    [0, {}],
    [503, {}],
    [200, OK],
  ];
  const running = httpGet(`${host}slow`);
  await waitFor(() => received.length === 1);
  const waiting = httpGet(`${host}shaky`, { retryCount: 5 });
  await waitFor(() => received.length === 2);
  await new Promise((resolve) => setTimeout(resolve, 50));

  cancelTokenSource.cancel('User logged out');
  await expect(running).rejects.toMatchObject(LOGGED_OUT);
  await expect(waiting).rejects.toMatchObject(LOGGED_OUT);
  expect(await httpGet(`${host}next`)).toEqual(OK);
});

test.each([
  ['a yes', 200, OK],
  ['"session expired"', 200, EXPIRED],
  ['a failure', 503, {}],
])('%s that comes after its session has ended counts as cancelled', async (_, status, body) => {
  answers = [[status, body]];
  let open = () => {};
  gate = new Promise((resolve) => {
    open = resolve;
  });
  const late = Promise.allSettled([httpGet(`${host}list`, { retryCount: 1 }), httpPost(`${host}save?`, {})]);
  await waitFor(() => received.length === 2);
  closeEra();
  open();
  expect(await late).toMatchObject([{ reason: LOGGED_OUT }, { reason: LOGGED_OUT }]);
  expect(received).toHaveLength(2);
  expect(showNativeAlert).not.toHaveBeenCalled();

  answers = [[200, OK]];
  expect(await httpGet(`${host}next`)).toEqual(OK);
});

test('a feature that fails to forget its person does not keep the others from it', () => {
  const forget = jest.fn();
  const stops = [
    onSessionEnd(() => {
      throw new Error('broken');
    }),
    onSessionEnd(forget),
  ];
  closeEra();
  for (const stop of stops) stop();
  closeEra();
  expect(forget).toHaveBeenCalledTimes(1);
});

test('a request that reaches its limit has failed, and is not cancelled', async () => {
  answers = [[0, {}]];
  expect(await httpGet(`${host}dead`, { timeout: 50 })).toBeUndefined();
  await expect(httpPost(`${host}dead?`, { timeout: 50 })).rejects.toMatchObject({
    name: 'RequestError',
    message: 'Network Error',
  });
});

test.each([
  ['a logout', ''],
  ['an expiry', null],
])(
  'after %s nothing is sent in the name of the session, and no refusal counts as an expired one',
  async (_, token) => {
    setConfig({ token });
    answers = [[200, EXPIRED]];
    await expect(httpGet(`${host}list`, { token })).rejects.toMatchObject(LOGGED_OUT);
    await expect(httpPost(`${host}save?`, { token })).rejects.toMatchObject(LOGGED_OUT);
    expect(received).toEqual([]);

    await httpPost(`${host}login?`, {});
    expect(received).toHaveLength(1);
    expect(showNativeAlert).not.toHaveBeenCalled();
  },
);

test('expired sessions raise one alert in ten seconds; the check and the end of one raise none', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  answers = [[200, EXPIRED]];
  await httpGet(`${host}v2/user/getbytoken/abc`);
  await httpPost(`${host}v2/user/logout?`, { token: 'ended' });
  await httpGet(`${host}list`, { fullResponse: true });
  expect(showNativeAlert).not.toHaveBeenCalled();

  await Promise.all([httpGet(`${host}list`), httpPost(`${host}v2/user/logout_sessions_after_login?`, {})]);
  clock.mockReturnValue(1_010_000);
  await httpGet(`${host}list`);
  expect(showNativeAlert).toHaveBeenCalledTimes(1);
  clock.mockReturnValue(1_010_001);
  await httpGet(`${host}list`);
  expect(showNativeAlert).toHaveBeenCalledTimes(2);
  clock.mockRestore();
});

async function waitFor(isTrue: () => boolean) {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
}
