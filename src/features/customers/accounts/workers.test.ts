import { getConfig, setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID } from '@/core/constants/partners';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { accountList, selectOwnAccount } from '@/features/data/accountList/state/accountList';
import { createMapModule } from '@/features/data/mapState/module';
import { createAccountModule } from './module';
import { fetchAccountConfig } from './state/accountConfig';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

const settle = () => new Promise((resolve) => setTimeout(resolve));
const answerWith = (fields: object) =>
  get.mockResolvedValueOnce({ status: { code: 200 }, paging: {}, ...fields });

function start(type: string) {
  setConfig({ user: { id: 'u', type, accountId: '7' }, accountId: null, account: null, accountConfig: null });
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createMapModule(MAIN_MAP_PAGE), createAccountModule()]);
  return store;
}

test('pages add up without repeats, and a failure keeps the records', async () => {
  const { dispatch, getState } = start('oem');
  for (const accounts of [
    [{ id: 'a' }, { id: 'b' }],
    [{ id: 'a', location: { type: 'Point', coordinates: [12.9, 77.6] } }],
  ]) {
    answerWith({ accounts });
    dispatch(accountList());
    await settle();
  }
  expect(get.mock.lastCall[0]).toMatch(
    /listV2\?psize=50&status=\*&query=\*&stage=LIVE,POC,PAID_PILOT&pnum=1$/,
  );
  expect(getState().accountList?.list).toEqual(['a', 'b']);

  dispatch(accountList());
  await settle();
  expect(getState().accountList).toMatchObject({
    list: [],
    fetching: false,
    hashedAccounts: { a: { location: { lat: 12.9, lng: 77.6 } }, b: { location: { lat: 29, lng: 73 } } },
  });
});

test.each([
  [undefined, '7'],
  [{ refreshAccountState: true }, undefined],
])("a customer's list with %j selects the account %s", async (body, id) => {
  answerWith({ accounts: [{ id: '7' }] });
  start('customer').dispatch(accountList(body));
  await settle();
  expect(getConfig().account?.id).toBe(id);
});

test("a service centre starts in its own account, with other territories' vehicles", async () => {
  const { dispatch, getState } = start('oem_dealer');
  answerWith({
    accounts: [{ id: '7', type: 'authorised_service_center', accounts_with_access: [RUDVALEN_ID] }],
  });
  dispatch(selectOwnAccount());
  await settle();
  expect(getConfig()).toMatchObject({ accountId: '7', account: { type: 'authorised_service_center' } });
  expect(getState().map?.[MAIN_MAP_PAGE]?.filterValue?.otv).toBe(true);
});

test('a dealer whose account cannot be fetched still gets to its fleet', async () => {
  start('oem_dealer').dispatch(selectOwnAccount());
  await settle();
  expect(getConfig()).toMatchObject({ accountId: '7', account: { accountId: '7' } });
});

test('the configuration of an account that was left meanwhile is dropped', async () => {
  const { dispatch } = start('oem');
  setConfig({ accountId: '7' });
  answerWith({ result: { isCE: true } });
  dispatch(fetchAccountConfig());
  setConfig({ accountId: '8' });
  await settle();
  expect(getConfig().accountConfig).toBeNull();
});
