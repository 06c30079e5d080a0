import { getConfig, setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { resetTo } from '@/core/navigation/navigation';
import { appStorage } from '@/core/storage/appStorage';
import { resetChatUser } from '@/platform/supportChat';
import { getExistingUsers } from './existingUsers';
import { navigateOnLoginBasedOnUserType } from './navigateOnLogin';
import { routeAtStart } from './routeAtStart';
import { sendSessionCheckAhead } from './sessionCheck';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/navigation/navigation', () => ({
  navigationRef: { getCurrentRoute: () => ({ name: 'SplashScreen' }) },
  resetTo: jest.fn(),
}));
jest.mock('@/features/user/deepLinking/getLaunchLink', () => ({ getLaunchLink: async () => null }));
jest.mock('@/platform/crashReporting');
jest.mock('@/platform/network', () => ({ getReachability: async () => true }));
jest.mock('@/platform/pushNotifications', () => ({
  disablePushNotifications() {
    throw new Error('no push service');
  },
}));
jest.mock('@/platform/supportChat', () => ({ resetChatUser: jest.fn() }));
jest.mock('./navigateOnLogin', () => ({ navigateOnLoginBasedOnUserType: jest.fn() }));

const get = jest.mocked<(url: string) => Promise<unknown>>(httpGet);
const user = { id: '1', username: 'meera', firstName: 'Meera' };

async function start(...answers: (object | undefined)[]) {
  jest.clearAllMocks();
  for (const answer of answers) get.mockResolvedValueOnce(answer);
  await appStorage.setItem('UserToken', 'saved');
  await appStorage.setItem('User', JSON.stringify(user));
  setConfig({ storage: appStorage, user: null });
  sendSessionCheckAhead(Promise.resolve());
  await routeAtStart(undefined);
}

test('a check that was sent before the network was there is sent again', async () => {
  await start(undefined, { status: { code: 200 }, user });
  expect(navigateOnLoginBasedOnUserType).toHaveBeenCalledWith(user);
  expect(get).toHaveBeenLastCalledWith(expect.stringContaining('getbytoken/saved'), { timeout: 30_000 });
});

test.each([
  ['without any answer', [undefined, undefined]],
  ["with an error of the back end's own", [{ status: { code: 500 } }]],
])('%s the session is kept for the next start', async (_, answers) => {
  await start(...answers);
  expect(resetTo).toHaveBeenCalledWith('LoginScreen');
  expect(await appStorage.getItem('UserToken')).toBe('saved');
  expect(resetChatUser).not.toHaveBeenCalled();
});

test('an expired session is cleaned up like a logout, even when push cannot be switched off', async () => {
  await start({ status: { code: 12000 } });
  expect(resetTo).toHaveBeenCalledWith('LoginScreen');
  expect([getConfig().token, await appStorage.getItem('UserToken')]).toEqual(['', null]);
  expect(resetChatUser).toHaveBeenCalled();
  expect(await getExistingUsers()).toEqual([{ username: 'meera', name: 'Meera' }]);
});
