import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { createGeofenceModule } from '../module';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

const ALL = Array.from({ length: 120 }, (_, index) => ({ id: `g${index}`, __createdby: 'somebody' }));

async function load(total: number | undefined, failingPage?: number) {
  get.mockReset().mockImplementation(async (url: string) => {
    const pnum = Number(new URL(url).searchParams.get('pnum'));
    if (pnum === failingPage) return undefined;
    return {
      status: { code: 200 },
      gf: ALL.slice((pnum - 1) * 50, pnum * 50),
      paging: { pnum, psize: 50, total },
    };
  });
  const store = createAppStore(jest.fn());
  store.addModules([createGeofenceModule()]);
  store.dispatch(getGeofenceList({ psize: 100 }));
  await new Promise((resolve) => setTimeout(resolve));
  return store.getState().geofence;
}

test('all pages arrive as one list, without bookkeeping fields', async () => {
  const state = await load(120);
  expect(get).toHaveBeenCalledTimes(3);
  expect(state?.list).toEqual(ALL.map(({ id }) => id));
  expect(state?.hashedGeofence.g0).toEqual({ id: 'g0' });
  expect(state?.paging).toEqual({ pnum: 3, psize: 50, total: 120, start: 101, end: 120, pages: 3 });
});

test.each([
  ['a total that is never reached', 999, undefined, 120, false],
  ['no total', undefined, undefined, 0, false],
  ['a failed second page', 120, 2, 0, true],
])('a load with %s ends', async (_, total, failingPage, count, hasFailed) => {
  const state = await load(total, failingPage);
  expect([state?.loaded, state?.list.length, Boolean(state?.error)]).toEqual([true, count, hasFailed]);
});
