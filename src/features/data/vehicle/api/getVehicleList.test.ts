import { setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID, ZELT_MOTORS_ID } from '@/core/constants/partners';
import { loggedOutError } from '@/core/http/client';
import { httpGet } from '@/core/http/httpGet';
import { getVehicleOptionsBasedOnConfig } from '../portal/getVehicleOptionsBasedOnConfig';
import type { VehicleListQuery } from '../types/list';
import { getVehicleListAPI } from './getVehicleList';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get = jest.mocked<(url: string) => Promise<unknown>>(httpGet);

beforeEach(() => {
  get.mockReset().mockResolvedValue({ status: { code: 200 }, v: [] });
  setConfig({
    baseUrl: 'https://api.example/',
    token: 'secret',
    accountId: 'own',
    account: null,
    accountConfig: null,
  });
});

test.each<[VehicleListQuery, string, string | undefined]>([
  [{}, '', 'own'],
  [{ query: '' }, '&query=', 'own'],
  [{ query: 'MH 12&acc_id=7#' }, '&query=MH%2012%26acc_id%3D7%23', 'own'],
  [{ query: { vid: 'a' }, lastLoc: false, vids: [] }, '&vid=a&lastloc=false', 'own'],
  [
    { status: 'a,b', sortBy: 'asc', sort_by_health: true },
    '&sort=health%20desc&status=a,b&sort=tag%20asc&status=a%2Cb',
    'own',
  ],
  [{ groups: 'c', groupIds: ['a', 'b'], near: [18.5, 73.8] }, '&groups=a,b&near=18.5,73.8&groups=c', 'own'],
  [
    { otv_tab: false, cameraAssigned: false, is_enabled: false, dpf: false },
    '&is_enabled=false&otv_tab=false&camera_assigned=false',
    'own',
  ],
  [{ otv_tab: null, soc: 'x=1&y' }, '&x%3D1%26y=true', 'own'],
  [{ algo_issues: 'dpf' }, '&algo_issues=true', 'own'],
  [{ algo_issues: 'dpf', isCustomList: true }, '&algo_issues=dpf', 'own'],
  [{ accountsWithAccess: true, accountId: null }, '&accounts_with_access=own', 'own'],
  [{ accountsWithAccess: true, accountId: 'x', accounts_with_access: 'y' }, '&accounts_with_access=x', 'x'],
  [
    { oem_selected_accounts_with_access: ['x', 'y'], noAccount: true },
    '&accounts_with_access=x,y',
    undefined,
  ],
  [
    { oem_selected_accounts_with_access: [], accounts_with_access: 'y' },
    '&accounts_with_access=y',
    undefined,
  ],
])('%j is asked as "%s" for the account %s', async (options, query, accountId) => {
  await getVehicleListAPI(options);
  expect(get.mock.calls).toEqual([
    [
      `https://api.example/vehicle/getlist?&pnum=1&psize=50${query}`,
      { token: 'secret', accountId, retryCount: 5 },
    ],
  ]);
});

test('five refusals end in a rejection without a value; the code as text is one', async () => {
  get.mockResolvedValue({ status: { code: '200' } }).mockResolvedValueOnce(undefined);
  await expect(getVehicleListAPI()).rejects.toBeNull();
  expect(get).toHaveBeenCalledTimes(5);
});

test('a cancellation ends the attempts, and leaves a widget without rows', async () => {
  const cancellation = loggedOutError();
  get.mockRejectedValue(cancellation).mockResolvedValueOnce(undefined);
  await expect(getVehicleListAPI()).rejects.toBe(cancellation);
  expect(get).toHaveBeenCalledTimes(2);
  expect(await getVehicleListAPI({ widgetFormatted: true })).toEqual({});
});

test.each([
  ['a customer', {}, true, null],
  [
    'a customer who sees all vehicles',
    { accountConfig: { ui_config: { config: { accessAllVehicles: true } } } },
    false,
    null,
  ],
  [
    'a dealer of the first partner',
    { account: { type: 'oem_dealer', accounts_with_access: [RUDVALEN_ID] } },
    false,
    false,
  ],
  [
    'a dealer of the second',
    { account: { type: 'oem_dealer', accounts_with_access: [ZELT_MOTORS_ID] } },
    false,
    null,
  ],
  [
    'the first partner itself',
    { accountId: RUDVALEN_ID, account: { accounts_with_access: [RUDVALEN_ID] } },
    true,
    false,
  ],
])('the list of %s', (_, config, only_owner, otv_tab) => {
  setConfig(config);
  expect(getVehicleOptionsBasedOnConfig()).toMatchObject({ only_owner, otv_tab, retail_only: false });
});
