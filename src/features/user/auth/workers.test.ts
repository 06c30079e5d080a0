import { getConfig, setConfig } from '@/core/config/configStore';
import { cancelTokenSource } from '@/core/http/cancelSource';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { watchSession } from '@/core/http/sessionEra';
import { createAppStore } from '@/core/store/createAppStore';
import { platformDouble } from '@/platform/browser/platformDouble';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { logoutAPI } from './api/logout';
import { getExistingUsers, setExistingUsers } from './existingUsers';
import { createLoginModule } from './module';
import { CODE_USED_UP } from './otpLimits';
import { logoutActiveSession, updateActiveSessionsData } from './state/activeSession';
import { loginStart, loginWithOtpStart, logoutStart, requestOtp, resetPassword } from './state/login';
import { logoutWithTempTokenStart } from './state/logoutWithTempToken';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
const post = jest.mocked(httpPost);

const INDIA = 'https://in.example/';
const USA = 'https://us.example/';
const user = { id: '1', accountId: '77' };
const session = (id: string) => ({ id });

let stored: Map<string, string>;
let storage: KeyValueStore;
let store: ReturnType<typeof createAppStore>;

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
const sessions = () => store.getState().activeSession?.activeSessions;

beforeEach(async () => {
  stored = new Map();
  storage = {
    getItem: async (key) => stored.get(key) ?? null,
    setItem: async (key, value) => void stored.set(key, value),
    removeItem: async (key) => void stored.delete(key),
  };
  setConfig({ storage, baseUrl: INDIA, token: '', user: null, accountId: null });
  await settle();
  store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createLoginModule()]);
  post.mockReset();
});

test('a login keeps its session and the region that gave it before anyone hears of it', async () => {
  stored.set('baseUrl', USA).set('scrollCount', '3');
  post.mockResolvedValue({ status: { code: '200' }, user, token: 'new' });
  const onLoginSuccess = jest.fn(() => {
    expect(Object.fromEntries(stored)).toMatchObject({ UserToken: 'new', baseUrl: INDIA });
    expect(stored.has('scrollCount')).toBe(false);
    expect(getConfig()).toMatchObject({ token: 'new', user, accountId: '77' });
  });
  store.dispatch(loginStart({ username: 'meera', pwd: 'x', isRudvalen: true, onLoginSuccess }));
  await settle();
  expect(onLoginSuccess).toHaveBeenCalledWith(user);
  expect(post.mock.calls[0]?.[0]).toBe(`${INDIA}v2/user/login?&is_rudvalen=true`);
});

test("a session that outlasted a failed start ends in its own region, and its person's support chat with it", async () => {
  stored.set('UserToken', 'kept').set('baseUrl', USA).set('User', '{"id":"2","username":"farhan"}');
  post.mockResolvedValue({ status: { code: 200 }, user, token: 'new' });
  store.dispatch(loginStart({ username: 'meera', pwd: 'x' }));
  await settle();
  expect(post).toHaveBeenLastCalledWith(`${USA}v2/user/logout?`, expect.objectContaining({ token: 'kept' }));
  expect(platformDouble.calls.map(({ name }) => name)).toContain('resetChatUser');
  expect(await getExistingUsers()).toEqual([{ username: 'farhan', name: '' }]);
  expect(stored.get('UserToken')).toBe('new');
});

test("a login whose answer names no account works in the person's own", async () => {
  post.mockResolvedValue({ status: { code: 200 }, user, token: 'new' });
  store.dispatch(loginWithOtpStart({ phone: '1', countryCode: '91', otp: '1234' }));
  await settle();
  expect(getConfig()).toMatchObject({ token: 'new', accountId: '77' });
});

test('a code is not called wrong once its answer was lost: it may have been used up', async () => {
  const told: unknown[] = [];
  const onLoginError = (message: unknown) => told.push(message);
  const tryCode = async (otp: string) => {
    store.dispatch(loginWithOtpStart({ phone: '1', countryCode: '91', otp, onLoginError }));
    await settle();
  };
  post.mockRejectedValueOnce(new NoAnswerError());
  await tryCode('1234');
  post.mockResolvedValue({ status: { code: 401, msg: 'Entered OTP is incorrect' } });
  await tryCode('1234');
  await tryCode('4321');
  expect(told.slice(1)).toEqual([CODE_USED_UP, 'Entered OTP is incorrect']);
});

test("a forgotten password is reported to the build's own back end", async () => {
  post.mockResolvedValue({ status: { code: 200 } });
  setConfig({ baseUrl: USA });
  store.dispatch(resetPassword({ username: 'a+b@c.example', isZelt: true }));
  await settle();
  const url = 'https://api.marsolv.example/v2/user/forgotpassword?username=a%2Bb%40c.example&is_zelt=true';
  expect(post).toHaveBeenCalledWith(url, { timeout: 30_000 });
});

test('a login that the phone cannot keep fails', async () => {
  post.mockResolvedValue({ status: { code: 200 }, user, token: 'new' });
  storage.setItem = () => Promise.reject(new Error('disk full'));
  const onLoginError = jest.fn();
  store.dispatch(loginStart({ username: 'meera', pwd: 'x', onLoginError }));
  await settle();
  expect(onLoginError).toHaveBeenCalledWith('disk full');
  expect(getConfig().token).toBeFalsy();
  expect(post).toHaveBeenLastCalledWith(`${INDIA}v2/user/logout?`, expect.objectContaining({ token: 'new' }));
});

test.each([{ user }, { token: 'new' }])('a yes with nothing but %j fails in plain words', async (answer) => {
  stored.set('UserToken', 'kept');
  post.mockResolvedValue({ status: { code: 200 }, ...answer });
  const onLoginError = jest.fn();
  store.dispatch(loginStart({ username: 'meera', pwd: 'x', onLoginError }));
  await settle();
  expect(onLoginError).toHaveBeenCalledWith('Some error occurred');
  expect(Object.fromEntries(stored)).toEqual({ UserToken: 'kept' });
});

test.each([
  ['a login', loginStart({ username: 'meera', pwd: 'x' }), 30_000],
  ['a login by code', loginWithOtpStart({ phone: '1', countryCode: '91', otp: '1234' }), 30_000],
  ['a request for a code', requestOtp({ phone_number: '911', appName: 'app' }), 30_000],
  ['freeing a login', logoutWithTempTokenStart({ sessionIds: ['a'], tempToken: 't' }), 30_000],
  ['a logout', logoutStart({}), 10_000],
])('%s does not wait for ever', async (_, action, timeout) => {
  post.mockRejectedValue(new Error('Network Error'));
  store.dispatch(action);
  await settle();
  expect(post.mock.calls[0]?.[1]).toMatchObject({ timeout });
});

test('a slow logout that another has overtaken leaves the next person signed in', async () => {
  let fail = () => {};
  post.mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  const slow = logoutAPI();
  await logoutAPI({ isLogoutAll: true });
  setConfig({ token: 'next', user });
  fail();
  await slow;
  expect([getConfig().token, stored.get('UserToken')]).toEqual(['next', 'next']);
});

test.each([
  ['{"username":"a"}', []],
  ['[{', []],
  ['[null, 7, {"username":"a","name":{}}, {"username":"b","name":"B"}]', [{ username: 'b', name: 'B' }]],
])('existing users stored as %s', async (text, users) => {
  stored.set('existing-users', text);
  expect(await getExistingUsers()).toEqual(users);
});

test('a remembered user keeps their place in the list, and no outdated phone', async () => {
  const [meera, farhan] = [
    { username: 'meera', name: 'Meera', phone: '9822012345' },
    { username: 'farhan', name: 'Farhan' },
  ];
  for (const user of [meera, farhan, { ...meera, phone: '9822099999' }]) await setExistingUsers(user);
  expect(await getExistingUsers()).toEqual([{ ...meera, phone: '9822099999' }, farhan]);
});

test('a blocked login shows the sessions in its way; each refusal brings those left and a fresh token', async () => {
  const onLoginError = jest.fn();
  post.mockResolvedValueOnce({
    status: { code: '400' },
    result: { active_sessions: [session('a'), session('b')], temp_token: 'first', msg: 'Two devices' },
  });
  store.dispatch(loginStart({ username: 'meera', pwd: 'x', onLoginError }));
  await settle();
  expect(onLoginError).toHaveBeenCalledWith('Two devices');
  expect(store.getState().activeSession).toMatchObject({
    activeSessionModal: true,
    activeSessions: { sessionsData: [session('a'), session('b')], tempToken: 'first' },
  });

  const refusal = { msg: 'One device', active_sessions: [session('b')], temp_token: 'second' };
  post.mockResolvedValueOnce({ status: { code: 400, msg: refusal } });
  store.dispatch(logoutWithTempTokenStart({ sessionIds: ['a'], tempToken: 'first' }));
  await settle();
  expect(sessions()).toMatchObject({ sessionsData: [session('b')], tempToken: 'second' });

  post.mockRejectedValueOnce(new Error('Network Error'));
  store.dispatch(logoutWithTempTokenStart({ sessionIds: ['b'], tempToken: 'second' }));
  await settle();
  expect(sessions()).toMatchObject({ sessionsData: [session('b')], tempToken: 'second' });

  post.mockResolvedValueOnce({ status: { code: 200 }, result: { user, token: 'new' } });
  store.dispatch(logoutWithTempTokenStart({ sessionIds: ['b'], tempToken: 'second' }));
  await settle();
  expect(getConfig().token).toBe('new');
  expect(store.getState().activeSession?.activeSessionModal).toBe(false);
});

test('whoever can end no more sessions is back at the form', async () => {
  post.mockResolvedValueOnce({
    status: { code: 400 },
    result: { active_sessions: [session('a')], temp_token: 'used' },
  });
  store.dispatch(loginStart({ username: 'meera', pwd: 'x' }));
  await settle();
  const refusal = { msg: 'Please sign in again', active_sessions: [], temp_token: '' };
  post.mockResolvedValueOnce({ status: { code: 401, msg: refusal } });
  store.dispatch(logoutWithTempTokenStart({ sessionIds: ['a'], tempToken: 'used' }));
  await settle();
  expect(store.getState().activeSession?.activeSessionModal).toBe(false);
});

test('sessions leave the list once the server has ended them', async () => {
  const onEnded = jest.fn();
  store.dispatch(updateActiveSessionsData({ sessionsData: ['a', 'b', 'c'].map(session) }));

  post.mockResolvedValueOnce({ status: { code: 500, msg: 'Try later' } });
  store.dispatch(logoutActiveSession(['b'], onEnded));
  await settle();
  expect(sessions()).toMatchObject({ errorMessage: 'Try later', sessionsData: ['a', 'b', 'c'].map(session) });
  expect(onEnded).not.toHaveBeenCalled();

  post.mockResolvedValue({ status: { code: 200 } });
  store.dispatch(logoutActiveSession(['b'], onEnded));
  await settle();
  expect(sessions()).toMatchObject({ errorMessage: '', sessionsData: ['a', 'c'].map(session) });
  expect(onEnded).toHaveBeenCalledTimes(1);

  store.dispatch(logoutActiveSession(['a']));
  store.dispatch(logoutActiveSession(['c']));
  await settle();
  expect(sessions()?.sessionsData).toEqual([]);
});

test.each([
  ['another session has ended', false, { status: { code: 200 }, result: [session('own')] }, true],
  [
    'another session still stands',
    false,
    { status: { code: 200 }, result: ['own', 'b'].map(session) },
    false,
  ],
  ["this phone's session has ended", true, { status: { code: 12000 } }, true],
  ["this phone's session still stands", true, { status: { code: 200 }, user }, false],
])('without an answer a look tells that %s', async (_, isOwn, found, hasEnded) => {
  const onEnded = jest.fn();
  setConfig({ token: 'own' });
  store.dispatch(updateActiveSessionsData({ sessionsData: ['own', 'b'].map(session) }));
  post.mockRejectedValueOnce(new NoAnswerError());
  jest.mocked(httpGet as () => Promise<unknown>).mockResolvedValueOnce(found);
  store.dispatch(logoutActiveSession([isOwn ? 'own' : 'b'], isOwn ? onEnded : undefined));
  await settle();
  expect(sessions()?.sessionsData).toHaveLength(hasEnded ? 1 : 2);
  expect(Boolean(sessions()?.errorMessage)).toBe(!hasEnded);
  expect(onEnded).toHaveBeenCalledTimes(isOwn && hasEnded ? 1 : 0);
});

test.each([
  ['confirmed by the server ends the requests under way', 200, true],
  ['that the server refuses forgets the session all the same', 500, false],
])('a logout %s', async (_, code, isCancelled) => {
  stored.set('UserTokenDate', '1').set('scrollCount', '3');
  setConfig({ token: 'old', user });
  const { signal } = cancelTokenSource;
  const hasSessionEnded = watchSession();
  post.mockResolvedValue({ status: { code } });
  const onLogoutSuccess = jest.fn();
  store.dispatch(logoutStart({ onLogoutSuccess }));
  // The last screen that holds the module may go first.
  store.removeModules([createLoginModule()]);
  await settle();
  expect(signal.aborted).toBe(isCancelled);
  expect(cancelTokenSource.signal.aborted).toBe(false);
  expect(hasSessionEnded()).toBe(true);
  expect(stored.size).toBe(0);
  expect(getConfig()).toMatchObject({ token: '', user: null });
  expect(onLogoutSuccess).toHaveBeenCalledTimes(1);
});
