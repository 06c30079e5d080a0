/*
 * Checks how a saved session is validated and how the support contact is chosen, with httpGet
 * mocked. The session tests fill a fake storage, set the answer, then compare both the result and
 * the configuration.
 */
import { getConfig, setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { getCustomerSupportInfo } from './regionalConfig';
import { validateStoredToken } from './validateStoredToken';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

const answerWith = (answer: unknown) =>
  jest.mocked(httpGet as (url: string) => Promise<unknown>).mockResolvedValue(answer);

const SUCCESS = { status: { code: 200 }, user: { id: '7', attributes: { a: 1 } } };

/**
 * The token and base URL in the configuration differ from the stored ones, so the assertions can
 * tell which were used.
 */
function save(stored: Record<string, string>) {
  const storage = {
    getItem: async (key: string) => stored[key] ?? null,
    setItem: async () => {},
    removeItem: async () => {},
  };
  setConfig({ storage, token: 'in memory', user: null, baseUrl: 'https://build.example/' });
}

test('a saved session comes back with its region and user', async () => {
  save({ UserToken: 'a/b', baseUrl: 'https://us.example' });
  // A copy, because getUserByTokenAPI deletes the attributes from the answer it gets, and SUCCESS
  // is used again below.
  answerWith(structuredClone(SUCCESS));
  expect(await validateStoredToken()).toMatchObject({ valid: true });
  // The slash in the token is encoded so that it can't split the path, and the stored region gains
  // its closing slash.
  expect(httpGet).toHaveBeenCalledWith('https://us.example/v2/user/getbytoken/a%2Fb', { timeout: 30_000 });
  expect(getConfig()).toMatchObject({ baseUrl: 'https://us.example/', user: { id: '7' } });
  expect(getConfig().user).not.toHaveProperty('attributes');
});

// False means that the back end refused the token; null means no verdict, for want of an answer or
// a token.
test.each([
  ['an expired one', { UserToken: 'x', baseUrl: 'https://us.example' }, { status: { code: 12000 } }, false],
  ['no answer', { UserToken: 'x', baseUrl: 'https://us.example' }, undefined, null],
  ['none saved', {}, SUCCESS, null],
])('%s changes nothing', async (_, stored, answer, valid) => {
  save(stored);
  answerWith(answer);
  expect(await validateStoredToken()).toMatchObject({ valid });
  expect(getConfig()).toMatchObject({ baseUrl: 'https://build.example/', user: null });
});

test("the support contact is this build's brand's", () => {
  const phone = { marsolv: { country_code: '+91', phone: '20' }, ortex: { phone: '30' } };
  expect(getCustomerSupportInfo({ phone, email: { ortex: 'o@x' } })).toEqual({ phone: '+9120', email: '' });
  expect(getCustomerSupportInfo(undefined)).toEqual({ phone: '', email: '' });
});
