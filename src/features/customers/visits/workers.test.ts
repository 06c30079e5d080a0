import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { createAmCheckinModule } from './module';
import { checkin } from './state/amCheckin';
import type { CheckinRequest } from './types';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/features/data/accountList/api/accountList', () => ({ getAccountListAPI: jest.fn() }));
const post: jest.Mock = jest.mocked(httpPost);
const readAccounts: jest.Mock = jest.mocked(getAccountListAPI);
beforeEach(() => void readAccounts.mockReset().mockRejectedValue(new NoAnswerError()));

const location = { lat: 1, lng: 2 };
const body = {
  location,
  end_timestamp: 9,
  additional_data: { checkout_location: location, checkout_timestamp: 9 },
};
const result = { user_activity: [{ start_timestamp: 5, end_timestamp: 9 }] };

async function send(type: CheckinRequest['type'], answer: object) {
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createAmCheckinModule()]);
  const [onSuccess, onError] = [jest.fn(), jest.fn()];
  post.mockResolvedValueOnce(answer);
  store.dispatch(checkin({ type, accountId: '../7', userId: 'u?', body, onSuccess, onError }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().amCheckin?.loading).toBe(false);
  return { successes: onSuccess.mock.calls, errors: onError.mock.calls };
}

test.each([
  ['checkout', { status: { code: 201 }, result }, [{ checkinTime: 5, checkoutTime: 9 }]],
  ['checkout', { status: { code: '200' }, result: { user_activity: null } }, []],
  [undefined, { status: { code: 200 }, result }, []],
] as const)('a %s that is answered with %j succeeds with %j', async (type, answer, told) => {
  expect(await send(type, answer)).toEqual({ successes: [told], errors: [] });
  expect(post.mock.lastCall[0]).toContain(`account/..%2F7/user/u%3F/${type ?? 'checkin'}`);
});

test.each([{ status: { code: 199 } }, { status: { code: 300 } }, {}])('%j is a refusal', async (answer) => {
  expect(await send('checkin', answer)).toEqual({ successes: [], errors: [[answer]] });
});

test('a check-out that was carried out without anybody knowing is not told as refused at the next try', async () => {
  post.mockRejectedValueOnce(new NoAnswerError());
  expect((await send('checkout', {})).errors).toHaveLength(1);
  setConfig({ accountId: 'opened meanwhile' });
  readAccounts.mockResolvedValue({ accounts: [{ id: '../7' }] });
  expect((await send('checkout', { status: { code: 409 } })).successes).toHaveLength(1);
  expect((await send('checkout', { status: { code: 409 } })).errors).toHaveLength(1);
});
