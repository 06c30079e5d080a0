import { getConfig, onConfigUpdate, setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { closeEra } from '@/core/http/sessionEra';
import { saveUserFields } from './saveUserFields';
import { updateUserAPI } from './updateUser';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);
const post: jest.Mock = jest.mocked(httpPost);

const SIGNED_IN = { id: '1', phone_obj: { phone: 'old' }, notify_phones: ['old'] };
const OK = { status: { code: 200 } };
const settle = () => new Promise((resolve) => setTimeout(resolve));
/** The record as the back end has it. */
let stored: Record<string, unknown>;

beforeEach(() => {
  closeEra();
  stored = { ...SIGNED_IN };
  setConfig({ token: 't', user: SIGNED_IN });
  get.mockReset().mockImplementation(async () => ({ ...OK, user: { ...stored } }));
  post.mockReset().mockImplementation(async (_, { body }) => {
    stored = { ...stored, ...body };
    return { ...OK, user: stored };
  });
});

const saveNotifyPhone = () =>
  updateUserAPI({
    body: (user) => ({ ...user, notify_phones: ['new'] }),
    profile: { acc_id: '1', lang: 'en' },
  });
const report = () => saveUserFields(() => ({ restoreId: 'r' }));

test('what another phone has changed survives a save and a report, and neither asks for the next', async () => {
  stored.phone_obj = { phone: 'changed elsewhere' };
  const onChange = jest.fn();
  onConfigUpdate(onChange);
  await Promise.all([saveNotifyPhone(), report()]);
  expect(stored).toEqual({
    id: '1',
    phone_obj: { phone: 'changed elsewhere' },
    notify_phones: ['new'],
    restoreId: 'r',
  });
  expect(onChange).not.toHaveBeenCalled();
});

test('a record that cannot be read fails its update, and the next one goes out', async () => {
  get.mockResolvedValueOnce(undefined);
  const failed = saveNotifyPhone();
  await Promise.all([expect(failed).rejects.toBeInstanceOf(Error), report()]);
  expect(stored).toEqual({ ...SIGNED_IN, restoreId: 'r' });
});

test('an expired session is left for the post to tell', async () => {
  get.mockResolvedValue({ status: { code: 12000 } });
  await report();
  expect(post.mock.lastCall?.[1].body).toEqual({ ...SIGNED_IN, restoreId: 'r' });
});

test("one person's updates neither hold up the next person's nor reach their record", async () => {
  get.mockReturnValueOnce(new Promise(() => {}));
  report().catch(() => {});
  saveNotifyPhone().catch(() => {});
  await settle();
  closeEra();
  setConfig({ user: { id: '2' } });
  stored = { id: '2' };
  await saveUserFields(() => ({ restoreId: 'second' }));
  expect(post).toHaveBeenCalledTimes(1);
  expect(stored).toEqual({ id: '2', restoreId: 'second' });
  expect(getConfig().user?.id).toBe('2');
});
