import { getConfig, setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import { appStorage } from '@/core/storage/appStorage';
import { createAppStore } from '@/core/store/createAppStore';
import { accountList, debouncedAccountList } from '@/features/data/accountList/state/accountList';
import { createAccountModule } from './module';
import { fetchAccountConfig } from './state/accountConfig';
import { setAlertConfig } from './state/alertConfig';
import { submitAlertConfig } from './submitAlertConfig';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

const settle = () => new Promise((resolve) => setTimeout(resolve));
const answerWith = (fields: object) =>
  get.mockResolvedValueOnce({ status: { code: 200 }, paging: {}, ...fields });

function start(type: string) {
  setConfig({ user: { id: 'u', type, accountId: '7' }, accountId: null, account: null, accountConfig: null });
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createAccountModule()]);
  return store;
}

test('pages add up without repeats, and a failure keeps them', async () => {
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
  expect(get.mock.lastCall[1]).toMatchObject({ timeout: WAIT_LIMIT });
  expect(getState().accountList?.list).toEqual(['a', 'b']);

  dispatch(accountList());
  await settle();
  expect(getState().accountList).toMatchObject({
    list: ['a', 'b'],
    fetching: false,
    fetched: false,
    hashedAccounts: { a: { location: { lat: 12.9, lng: 77.6 } }, b: { location: { lat: 29, lng: 73 } } },
  });
});

test('one account is asked for beside the page that is loading, and leaves the list as it is', async () => {
  const { dispatch, getState } = start('oem');
  answerWith({ accounts: [{ id: 'a' }], paging: { pnum: 1 } });
  dispatch(accountList());
  answerWith({ accounts: [{ id: 'one' }], paging: { isLastPage: true } });
  dispatch(accountList({ accountId: 'one' }));
  await settle();
  const held = { list: ['a', 'one'], fetching: false, fetched: true, paging: { pnum: 1 } };
  expect(getState().accountList).toMatchObject(held);

  get.mockRejectedValueOnce(new Error('refused'));
  dispatch(accountList({ accountId: 'two' }));
  await settle();
  expect(getState().accountList).toMatchObject({ ...held, error: null });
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

test('the first search aborts the page that is loading, whose accounts never join its results', async () => {
  const { dispatch, getState } = start('oem');
  let answerPage = (_answer: object) => {};
  get.mockReturnValueOnce(
    new Promise((resolve) => {
      answerPage = resolve;
    }),
  );
  dispatch(accountList());
  const { signal } = get.mock.lastCall[1];
  answerWith({ accounts: [{ id: 'match' }] });
  dispatch(debouncedAccountList({ query: 'ma' }));
  await settle();
  answerPage({ status: { code: 200 }, paging: {}, accounts: [{ id: 'other' }] });
  await settle();
  expect(signal.aborted).toBe(true);
  expect(getState().accountList).toMatchObject({ list: ['match'], fetched: true });
});

test.each([
  ['{"id":"9"}', '9'],
  ['{"id":', null],
  ['[]', null],
  [null, null],
])('with %s stored as the current account, the module begins in the account %s', async (text, accountId) => {
  setConfig({ storage: { ...appStorage, getItem: async () => text } });
  start('oem');
  await settle();
  expect(getConfig().accountId).toBe(accountId);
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

test.each([
  ['stands', 0, true],
  ['does not', 9, false],
])('a night-driving rule whose answer is lost is set if it %s', async (_, hour, isSet) => {
  const config = { times: { start: { hour: 0 }, end: { hour } }, time_limit: 0 };
  const { dispatch, getState } = start('oem');
  setConfig({ accountId: '7' });
  jest.mocked(httpPost).mockRejectedValue(new NoAnswerError());
  answerWith({ result: { alert_config: { unscheduled_driving: { config } } } });
  const sent = setAlertConfig();
  dispatch(sent);
  const told = submitAlertConfig.runOf(sent)?.then(
    () => true,
    () => false,
  );
  expect(await told).toBe(isSet);
  expect(getState().alertConfig).toMatchObject({ loading: false, result: isSet ? {} : null });
});
