import type { appStorage as AppStorage } from './appStorage';

/** The app after a start: nothing is remembered but what lies on the phone. */
function start(): typeof AppStorage {
  let storage: typeof AppStorage | undefined;
  jest.isolateModules(() => {
    storage = require('./appStorage').appStorage;
  });
  if (!storage) throw new Error('No storage');
  return storage;
}

const KEY = 'secret:storage-key';

beforeEach(() => localStorage.clear());

test('a session survives a restart and lies sealed on the phone', async () => {
  await start().setItem('UserToken', 'top secret');
  expect(await start().getItem('UserToken')).toBe('top secret');
  expect(localStorage.getItem('UserToken')).not.toContain('top secret');
  expect(await start().getItem('User')).toBeNull();
});

test("what another phone's key has sealed reads as missing and can be written anew", async () => {
  await start().setItem('UserToken', 'old');
  localStorage.setItem(KEY, 'ab'.repeat(32));
  const storage = start();
  expect(await storage.getItem('UserToken')).toBeNull();
  await storage.setItem('UserToken', 'new');
  expect(await start().getItem('UserToken')).toBe('new');
});

test('a broken key does not keep people from signing in', async () => {
  localStorage.setItem(KEY, 'not a key');
  const storage = start();
  expect(await storage.getItem('UserToken')).toBeNull();
  await Promise.all([storage.setItem('UserToken', 'token'), storage.setItem('User', '{}')]);
  const restarted = start();
  expect(await Promise.all(['UserToken', 'User'].map(restarted.getItem))).toEqual(['token', '{}']);
});
