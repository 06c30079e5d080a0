/*
 * Checks the addresses and options that requests for an entity's details go out with, and the
 * second try of a link after the user's session has ended. `httpGet` is mocked, while the
 * configuration is real and set anew for each test.
 */
import { getConfig, setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { getEntityDetailsAPI, getEntityDetailsByTokenAPI } from './entityDetails';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const request = jest.mocked(httpGet as (url: string, options?: object) => Promise<unknown>);

const SUCCESS = { status: { code: 200 }, result: { entity_id: '1' } };
const EXPIRED = { status: { code: 12000 } };

beforeEach(() => {
  // Drops answers and calls of the test before, so `mock.calls` counts from 0 each time.
  request.mockReset();
  setConfig({ baseUrl: 'https://api.example/', token: 'mine', accountId: '12' });
});

test("a link's token goes out as it came", async () => {
  request.mockResolvedValue(SUCCESS);
  await getEntityDetailsByTokenAPI({ tempToken: 'ab%3D=+ü' });
  // "%3D", "=" and "+" stay as they are; only "ü" is escaped.
  expect(request).toHaveBeenCalledWith('https://api.example/entity/details?temp_token=ab%3D=+%C3%BC', {
    token: 'mine',
    accountId: '12',
    timeout: 30_000,
  });
});

test("a link opens although the user's own session has ended", async () => {
  request.mockResolvedValueOnce(EXPIRED).mockResolvedValueOnce(SUCCESS);
  expect(await getEntityDetailsByTokenAPI({ tempToken: 'x' })).toBe(SUCCESS);
  // The second try goes out without the user's token, which is also gone from the configuration.
  expect(request.mock.calls[1]?.[1]).toEqual({ accountId: '12', timeout: 30_000 });
  expect(getConfig().token).toBeNull();
});

test('a second refusal is no success', async () => {
  request.mockResolvedValue(EXPIRED);
  await expect(getEntityDetailsByTokenAPI({ tempToken: 'x' })).rejects.toBe(EXPIRED);
});

test('ids cannot change the path', async () => {
  request.mockResolvedValue(SUCCESS);
  await getEntityDetailsAPI({ entityType: 'alert_log', entityId: '../7?x' });
  // The slash and the question mark are escaped, so the id stays one segment of the path.
  expect(request.mock.calls[0]?.[0]).toBe('https://api.example/entity/details/alert_log/..%2F7%3Fx?');
});
