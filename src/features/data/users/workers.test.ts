import { getConfig, setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { createUserModule } from './module';
import { updateUserInfo } from './portal/userActions';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));

const OK = { status: { code: 200 } };
const settle = () => new Promise((resolve) => setTimeout(resolve));

function start(...wanted: Parameters<typeof createUserModule>) {
  const store = createAppStore(jest.fn());
  store.addModules([createUserModule(...wanted)]);
  return store;
}

test('the user is kept without bookkeeping, and refused access types count as loaded', async () => {
  setConfig({ token: 't' });
  jest
    .mocked<(url: string) => Promise<unknown>>(httpGet)
    .mockImplementation(async (url) =>
      url.includes('getbytoken')
        ? { ...OK, user: { id: '1', __createdby: '0', templates: [] } }
        : { status: { code: 400 } },
    );
  const store = start({ getUser: true });
  await settle();
  expect(store.getState().user).toMatchObject({ user_access_types: [], loaded: true, loading: false });
  expect(store.getState().user?.user_info).toEqual({ id: '1' });
});

test('an update posts the whole record, merged, without the series of its templates', async () => {
  const multiTraceTemplates = [
    { name: 'Oil', params: [{ pid: 1, series: [1], additionalPid: [{ pid: 2, series: [2] }] }] },
  ];
  const user = { id: '1', access_config: { retail_only: true }, multiTraceTemplates };
  setConfig({ user, token: 't' });
  (httpGet as jest.Mock).mockResolvedValue({ ...OK, user });
  jest.mocked(httpPost).mockResolvedValue({ ...OK, user: { id: '1', firstName: 'Saved' } });
  const store = start();
  store.dispatch(updateUserInfo({ access_config: { driverManagement: true } }));
  await settle();

  expect(jest.mocked(httpPost).mock.lastCall?.[1].body).toEqual({
    id: '1',
    access_config: { retail_only: true, driverManagement: true },
    multiTraceTemplates: [{ name: 'Oil', params: [{ pid: 1, additionalPid: [{ pid: 2 }] }] }],
  });
  expect(multiTraceTemplates[0]?.params[0]?.series).toEqual([1]);
  expect([getConfig().user?.firstName, store.getState().user?.user_info.firstName]).toEqual([
    'Saved',
    'Saved',
  ]);
});
