/*
 * Exercises the config store through its exported functions, with jest mocks as storage. The store
 * keeps its record at module level, so values set in one test are still there in the next; tests
 * therefore set the fields that they rely on.
 */
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import {
  type ConfigListener,
  getConfig,
  onConfigUpdate,
  removeUpdateListener,
  setConfig,
} from './configStore';

/**
 * A timer fires after the promise callbacks already queued, so restoreToken has finished with the
 * mocked storage by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

const createStorage = (savedToken: string | null) => {
  const storage = {
    getItem: jest.fn(async () => savedToken),
    setItem: jest.fn(async () => {}),
    removeItem: jest.fn(async () => {}),
  };
  return storage satisfies KeyValueStore;
};

test('only a usable account id replaces the current one', () => {
  setConfig({ accountId: 'one' });
  setConfig({ accountId: '' });
  setConfig({ accountId: '  ' });
  expect(getConfig().accountId).toBe('one');
  setConfig({ accountId: null });
  expect(getConfig().accountId).toBeNull();
});

test('a base URL ends in a slash, an override stays as given', () => {
  setConfig({ baseUrl: 'https://one.example' });
  expect(getConfig().baseUrl).toBe('https://one.example/');
  expect(getConfig({ baseUrl: 'https://two.example' }).baseUrl).toBe('https://two.example');
});

test('overrides without a value are ignored, but an account can be overridden by none', () => {
  setConfig({ token: 'mine', accountId: 'one' });
  expect(getConfig({ token: '', accountId: null })).toMatchObject({ token: 'mine', accountId: null });
});

test('a new token is saved, an ended session writes nothing', () => {
  const storage = createStorage(null);
  // A token goes to the storage that the record held before the call, so 'first' isn't written to
  // the storage that comes with it, while 'second' is. The empty token only changes the record.
  setConfig({ storage, token: 'first' });
  setConfig({ token: 'second' });
  setConfig({ token: '' });
  expect(storage.setItem.mock.calls).toEqual([['UserToken', 'second']]);
  expect(getConfig().token).toBe('');
});

test('the saved token arrives later, unless somebody signed in meanwhile', async () => {
  setConfig({ storage: createStorage('saved') });
  await settle();
  expect(getConfig().token).toBe('saved');

  setConfig({ storage: createStorage('saved') });
  // restoreToken noted the write count before it began to wait; this call raises the count, so the
  // 'saved' that is read afterwards is dropped.
  setConfig({ token: 'newer' });
  await settle();
  expect(getConfig().token).toBe('newer');
});

test('listeners hear of every change, with the record before and after', () => {
  const listener = jest.fn<void, Parameters<ConfigListener>>();
  onConfigUpdate(listener);
  setConfig({ accountId: 'next' });
  const [changes, { oldConfig, newConfig }] = listener.mock.calls[0] ?? [{}, {} as never];
  // The old id depends on the tests that ran before, so it is only checked to differ from 'next'.
  expect([changes.accountId, oldConfig.accountId === 'next', newConfig.accountId]).toEqual([
    'next',
    false,
    'next',
  ]);
  removeUpdateListener(listener);
  // Even an empty change calls the listeners, so a count still at one proves the removal.
  setConfig({});
  expect(listener).toHaveBeenCalledTimes(1);
});

test.each([
  ['texts that come as numbers', { firstName: 7, email: 12 }, { firstName: '7', email: '12' }],
  ['one phone as a text', { notify_phones: '9822012345' }, { notify_phones: ['9822012345'] }],
  ['phones as numbers', { notify_phones: [9822012345, null] }, { notify_phones: ['9822012345'] }],
  ['no phones', { notify_phones: null }, { notify_phones: null }],
])('a user record is tidied and loses nothing: %s', (_, given, kept) => {
  // The own field is one that tidyUser doesn't handle, and it has to come through unchanged.
  const record = { id: 'u', own: { of: 'the back end' } };
  setConfig({ user: { ...record, ...(given as object) } });
  expect(getConfig().user).toEqual({ ...record, ...kept });
});
