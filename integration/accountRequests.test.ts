/** @jest-environment node */
import { getConfig, setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID } from '@/core/constants/partners';
import { store } from '@/core/store/store';
import { createAccountModule } from '@/features/customers/accounts/module';
import { accountSearch, getEldUrl } from '@/features/customers/accounts/portal/actions';
import { checkinApi } from '@/features/customers/visits/api/checkin';
import { getDevicesCount } from '@/features/customers/visits/api/devicesCount';
import { getMultiAddress } from '@/features/customers/visits/portal/getMultiAddress';
import { userActivityQuery } from '@/features/customers/visits/userActivityQuery';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { dealersList } from '@/features/data/accountList/portal/accountListActions';
import { accountList } from '@/features/data/accountList/state/accountList';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { forkSandbox } from './forkSandbox';
import { settle, signIn } from './requestSteps';

// Only the random id is fixed; the rest of the module stays real. Jest lifts this call above the
// imports, so the modules loaded there get the fixed id too.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// No screen sends these requests, or meets these refusals.
const sandbox = forkSandbox();

/**
 * The offset is written out, so this is 04:30 UTC whatever time zone the tests run in.
 */
const NOW = Date.parse('2026-03-11T10:00:00+05:30');
const SAHYADRI = '600000000000000110';
const DECCAN = '600000000000000100';

const location = { lat: 18.52, lng: 73.85 };
/**
 * A function and not a constant, because the user is read at each call: after another sign-in the
 * same helpers send the new user's id.
 */
const call = () => ({ accountId: SAHYADRI, userId: getConfig().user?.id ?? '' });
const checkIn = () =>
  checkinApi({
    ...call(),
    body: {
      type: 'dt',
      location,
      start_timestamp: NOW,
      additional_data: { checkin_location: location, checkin_timestamp: NOW },
    },
  });
const checkOut = () =>
  checkinApi({
    ...call(),
    type: 'checkout',
    body: {
      location,
      end_timestamp: NOW,
      additional_data: { checkout_location: location, checkout_timestamp: NOW },
    },
  });
/**
 * Gives undefined when the query brings no result, which matches neither a length nor an empty
 * list, so a failed query can't pass for one without visits.
 */
const listVisits = async () =>
  (await runDashboardQuery(userActivityQuery, { startTime: 1, endTime: NOW }))?.result?.output;

// The sign-in and the store carry over from test to test, so what one test loads or changes is
// there for the next.
beforeAll(async () => {
  await signIn(sandbox(), 'asha@marsolv.example');
  store.addModules([createAccountModule()]);
});

test('the separate search keeps ten accounts, apart from the list', async () => {
  await settle(accountSearch({ query: 'a' }), () => store.getState().accountSearch?.fetching);
  expect(store.getState().accountSearch?.list).toHaveLength(10);
  // Holds only while nothing has filled the list yet, so this test has to stay ahead of those that
  // load accounts into it.
  expect(store.getState().accountList?.list).toEqual([]);
});

test('dealers join the list, and those of the dealer list end its paging', async () => {
  const list = () => store.getState().accountList;
  await settle(
    accountList({ callDealersList: true, parent: RUDVALEN_ID, type: 'oem_dealer' }),
    () => list()?.fetching,
  );
  expect(Object.values(list()?.hashedAccounts ?? {})).toContainEqual(
    expect.objectContaining({ display_name: 'Rudvalen Motors Pune' }),
  );
  // Waits for the account itself to turn up in the list, not for the fetching flag to drop as
  // above.
  await settle(dealersList({ query: 'sahyadri' }), () => !list()?.hashedAccounts[SAHYADRI]);
  expect(list()?.paging).toBeUndefined();
});

test('seen from an account, the list holds it and those below it', async () => {
  const { accounts } = await getAccountListAPI({ accountId: DECCAN });
  // Compares the first word of each name with four times "Deccan", so a fifth account fails it as
  // surely as a foreign one.
  expect(accounts.map(({ name }) => name?.split(' ')[0])).toEqual(Array(4).fill('Deccan'));
});

test('a visit is begun once and ended once', async () => {
  // The order is the test: ending with nothing begun is refused, then one visit begins, a second
  // is refused while it is open, and the last call ends it. The refused calls must leave no trace,
  // or the final answer would differ.
  await expect(checkOut()).rejects.toMatchObject({ status: { code: 409 } });
  await checkIn();
  await expect(checkIn()).rejects.toMatchObject({ status: { code: 409 } });
  await expect(checkOut()).resolves.toMatchObject({ user_activity: [{ status: 'completed' }] });
  expect(await listVisits()).toHaveLength(10);
  // The answer is keyed by the id sent with each place, here "v".
  expect(await getMultiAddress([{ id: 'v', latitude: location.lat, longitude: location.lng }])).toEqual({
    v: expect.stringContaining('Pune'),
  });
});

test("customers have their own account's sign-in link, and nothing of the staff's", async () => {
  const eld = () => store.getState().account?.eld;
  // Takes over from the first user for the rest of the file; a test added below would run as this
  // customer.
  await signIn(sandbox(), 'meera@sahyadri.example');
  await settle(getEldUrl(), () => eld()?.loading);
  expect(eld()?.url).toContain(SAHYADRI);
  // Points the config at an account other than the customer's own, so the next request asks for a
  // link that isn't theirs. The refusal shows up as an error in the store, not as a rejected
  // promise.
  setConfig({ account: { accountId: DECCAN } });
  await settle(getEldUrl(), () => eld()?.loading);
  expect(eld()?.error).toBe('No access to this account');

  // The account is the customer's own, as the link above showed, so it is the kind of user that is
  // refused here. The code is 403, unlike the 409 for a visit out of turn.
  await expect(checkIn()).rejects.toMatchObject({ status: { code: 403 } });
  await expect(getDevicesCount({ accountId: SAHYADRI })).rejects.toMatchObject({ status: { code: 403 } });
  // Here the customer gets an empty list where the two calls above are rejected.
  expect(await listVisits()).toEqual([]);
});
