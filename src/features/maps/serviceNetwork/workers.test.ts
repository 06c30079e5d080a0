import { setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID, VOZ_OEM_ID } from '@/core/constants/partners';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { getNetworkSearch } from './getNetworkSearch';
import { createNearbyServiceNetworkModule } from './module';
import { getNearbyRudvalenNetwork } from './state/rudvalenNetwork';
import type { NetworkSearch } from './types';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

const at = (id: string, latitude: number) => ({ id, location: { coordinates: [latitude, 73] } });
const PAGES = [
  [at('far', 25), at('twin', 19), { id: 'nowhere' }],
  [at('later twin', 19), at('fourth', 20), { id: 'empty', location: { coordinates: [] } }],
  [at('fifth', 21), at('nearest', 18)],
];
const location = { latitude: 18, longitude: 73 };

async function search(options: NetworkSearch, failingPage?: number) {
  get.mockReset().mockImplementation(async (_, { pnum }) =>
    pnum === failingPage
      ? undefined
      : {
          status: { code: 200 },
          result: { accounts: PAGES[pnum - 1], paging: { isLastPage: pnum === 3 } },
        },
  );
  setConfig({ baseUrl: 'https://api/' });
  const store = createAppStore(jest.fn());
  store.addModules([createNearbyServiceNetworkModule()]);
  store.dispatch(getNearbyRudvalenNetwork(options));
  await new Promise((resolve) => setTimeout(resolve));
  return store.getState().rudvalenNetwork?.nearbyServiceAccounts.map(({ id }) => id);
}

test.each([
  ['all pages', { getAll: true }, undefined, 3, ['nearest', 'later twin', 'twin', 'fourth', 'fifth']],
  ['the first page', {}, undefined, 1, ['twin', 'far']],
  ['a named page', { getAll: true, pnum: 2 }, undefined, 1, ['later twin', 'fourth']],
  ['a failed second page', { getAll: true }, 2, 2, []],
  ['a vehicle without a position', { location: { latitude: NaN, longitude: NaN } }, undefined, 1, []],
])('the nearest of %s', async (_, options, failingPage, requests, ids) => {
  expect(await search({ location, ...options }, failingPage)).toEqual(ids);
  expect(get).toHaveBeenCalledTimes(requests);
});

test('no value can add a key to the address', async () => {
  await search({ parent: '7&type=x', type: 'a,b', groups: [], stage: 'ALL' });
  expect(get.mock.calls[0][0]).toBe(
    'https://api/account/dealership/list?&psize=50&acc_ids=&status=*&query=*&groups=&parent=7%26type%3Dx&type=a,b',
  );
});

test.each([
  [true, true, 'own', false],
  [false, true, VOZ_OEM_ID, true],
  [false, false, RUDVALEN_ID, true],
])(
  'second partner %s, construction %s: the network of %s',
  (isZeltBuild, isCeAccount, parent, hasCareCentres) => {
    const asked = getNetworkSearch({ isZeltBuild, isCeAccount, accountId: 'own' });
    expect([asked.parent, asked.type?.includes('care_center')]).toEqual([parent, hasCareCentres]);
  },
);
