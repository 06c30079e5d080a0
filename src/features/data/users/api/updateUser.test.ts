import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { closeEra } from '@/core/http/sessionEra';
import { saveUserFields } from './saveUserFields';
import { updateUserAPI } from './updateUser';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

const settle = () => new Promise((resolve) => setTimeout(resolve));
let posts: { body: unknown; answer: (code: number) => Promise<unknown> }[];

beforeEach(() => {
  closeEra();
  posts = [];
  setConfig({ user: { id: '1', notify_phones: ['old'] } });
  jest.mocked(httpPost).mockImplementation(
    (_, { body }) =>
      new Promise((resolve) => {
        const answer = (code: number) => {
          resolve({ status: { code }, user: body });
          return settle();
        };
        posts.push({ body, answer });
      }),
  );
});

const savePhone = () =>
  updateUserAPI({
    body: (user) => ({ ...user, notify_phones: ['new'] }),
    onSaved: ({ user }) => setConfig({ user }),
  }).catch(() => {});

test.each([
  ['saved', 200, 'new'],
  ['refused', 400, 'old'],
])('a report waits for the phone number before it, which is %s', async (_, code, phone) => {
  void savePhone();
  void saveUserFields(() => ({ restoreId: 'r' }));
  await settle();
  expect(posts).toHaveLength(1);
  await posts[0]?.answer(code);
  expect(posts[1]?.body).toEqual({ id: '1', notify_phones: [phone], restoreId: 'r' });
});

test('the update after a lost answer is made from the record as it is by then', async () => {
  setConfig({ token: 't' });
  jest.mocked(httpPost).mockResolvedValueOnce(undefined);
  const get: jest.Mock = jest.mocked(httpGet);
  get
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce({ status: { code: 200 }, user: { id: '1', notify_phones: ['new'] } });
  void savePhone();
  void saveUserFields(() => ({ restoreId: 'r' }));
  await settle();
  expect(posts[0]?.body).toEqual({ id: '1', notify_phones: ['new'], restoreId: 'r' });
});

test("one person's updates neither hold up the next person's nor reach their record", async () => {
  void saveUserFields(() => ({ restoreId: 'first' }));
  void savePhone();
  await settle();
  closeEra();
  setConfig({ user: { id: '2' } });
  void saveUserFields(() => ({ restoreId: 'second' }));
  await settle();
  expect(posts[1]?.body).toEqual({ id: '2', restoreId: 'second' });
  await posts[0]?.answer(200);
  expect(posts).toHaveLength(2);
});
