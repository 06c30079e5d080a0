import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import { createAppStore } from '@/core/store/createAppStore';
import { sessionEnded } from '@/core/store/sessionEnded';
import { accountListQuery } from './api/getSubscriptionList';
import { createSubscriptionsModule } from './module';
import { raiseInvoice, resetRaiseInvoice } from './state/raiseInvoice';
import {
  cancelSubscriptions,
  getSearchItems,
  getSubscriptions,
  getSubscriptionsCount,
  resetCancelSubscriptions,
  setCurrentSubscriptionFilter,
  toggleEnabledOnAllItems,
  updateVehicleVisiblity,
} from './state/subscriptions';
import { getVehicleSelect, refreshVehicleSelect, setSelectedIds } from './state/vehicleSelect';

jest.mock('@/core/http/httpGet');
jest.mock('@/core/http/httpPost');
jest.mock('@/ui/controls/snackbar');

afterEach(() => jest.useRealTimers());

/** A store whose requests wait until the test answers them, by their place in the order of sending. */
function start() {
  const sent: { url: string; body?: unknown; resolve: (answer: unknown) => void }[] = [];
  const send = (url: string, body?: unknown) =>
    new Promise<unknown>((resolve) => sent.push({ url, body, resolve }));
  jest.mocked<(url: string) => Promise<unknown>>(httpGet).mockImplementation((url) => send(url));
  jest.mocked(httpPost).mockImplementation((url, { body }) => send(url, body));
  setConfig({ baseUrl: 'https://api/', accountId: 'a' });
  const store = createAppStore(jest.fn());
  store.addModules([createSubscriptionsModule()]);
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const answer = async (place: number, fields: object, code = 200) => {
    await settle();
    sent[place]?.resolve({ status: { code }, ...fields });
    await settle();
  };
  return { dispatch: store.dispatch, state: store.getState, sent, answer };
}

const page = (pnum: string, ...ids: string[]) => ({
  result: ids.map((id) => ({ id })),
  paging: { pnum, psize: '2', total: '4' },
});

test('pages are joined, and a late answer to another query is dropped', async () => {
  const { dispatch, state, answer, sent } = start();
  dispatch(getSubscriptions({ ...accountListQuery('a'), status: [] }));
  dispatch(getSubscriptions({ ...accountListQuery('a&b'), status: ['due', 'overdue'], psize: 2 }));
  await answer(1, page('1', 'x', 'y'));
  await answer(0, page('1', 'late'));
  dispatch(getSubscriptions({ ...accountListQuery('a&b'), status: ['due', 'overdue'], psize: 2, pnum: 2 }));
  await answer(2, { result: [{ id: 'z' }], paging: { pageNumber: 2, pageSize: 2, total: 4 } });

  const fields =
    'vehicle_fields=tag,plate&additional_info=true&account_fields=zoho_customers,name,display_name&accounts_with_access=a';
  expect(sent.slice(0, 2).map(({ url }) => url)).toEqual([
    `https://api/subscription/dashboard/list?psize=300&pnum=1&account_ids=a&${fields}`,
    `https://api/subscription/dashboard/list?psize=2&pnum=1&account_ids=a%26b&status=due,overdue&${fields}`,
  ]);
  expect(state().subscriptions?.subsList).toMatchObject({
    data: [{ id: 'x' }, { id: 'y' }, { id: 'z' }],
    paging: { pnum: 2, psize: 2, total: 4 },
  });
});

test('a list that fails to begin anew shows no old rows, and adds no page to them', async () => {
  const { dispatch, state, answer } = start();
  const ask = (pnum: number) => dispatch(getSubscriptions({ ...accountListQuery('a'), psize: 2, pnum }));
  ask(1);
  await answer(0, page('1', 'x', 'y'));
  ask(2);
  await answer(1, {}, 500);
  expect(state().subscriptions?.subsList).toMatchObject({
    data: [{ id: 'x' }, { id: 'y' }],
    paging: { pnum: 1 },
  });
  ask(1);
  await answer(2, {}, 500);
  expect(state().subscriptions?.subsList).toMatchObject({ data: null, paging: null });
});

test('a failed request leaves nothing of another account, and a logout nothing at all', async () => {
  const { dispatch, state, answer } = start();
  const initial = state();
  const ask = (accountId: string) => {
    dispatch(getSubscriptions(accountListQuery(accountId)));
    dispatch(getSubscriptionsCount({ accountId }));
    dispatch(getSubscriptionsCount({ accountId, useForSelection: true }));
  };
  const held = () => [
    state().subscriptions?.subsList.data,
    state().subscriptions?.count.data,
    state().vehicleSelect?.counts,
  ];
  const counts = [
    { status: 'due', count: '2' },
    { status: 'inactive', count: 1 },
    { status: 'suspended', count: 0 },
  ];

  ask('a');
  await answer(0, page('1', 'x'));
  await answer(1, { result: counts });
  await answer(2, { result: counts });
  expect(held()).toEqual([[{ id: 'x' }], counts, { due: 2, overdue: 0, safeCustody: 1 }]);

  ask('b');
  for (const place of [3, 4, 5]) await answer(place, {}, 500);
  expect(held()).toEqual([null, null, null]);

  dispatch(sessionEnded());
  expect(state()).toEqual(initial);
});

const ITEMS = [
  { id: '1', target_id: 'v1', status: 'due' },
  { _id: '2', target_id: 'v1', status: 'overdue' },
  { id: '3', target_id: 'v3', status: 'due', actions: { change_status: { from_overdue: 'inactive' } } },
  { id: '4', status: 'suspended' },
];

test('"Select All" takes what has a row under the chip', async () => {
  const { dispatch, state, answer } = start();
  const selectAll = (type?: 'active') => {
    dispatch(toggleEnabledOnAllItems({ status: 'enable', type }));
    return state().subscriptions?.manageVehicles.list;
  };
  dispatch(getSearchItems({}));
  expect(selectAll()).toEqual([]);
  await answer(0, { result: ITEMS });
  expect([selectAll('active'), selectAll()]).toEqual([['1', '2'], ['v1']]);
  dispatch(setCurrentSubscriptionFilter('overdue'));
  expect(selectAll('active')).toEqual(['2']);
});

describe('the renewal list', () => {
  test('arrives with all selected that is due or overdue, but for what has been cancelled', async () => {
    const { dispatch, state, answer } = start();
    dispatch(getVehicleSelect({}));
    await answer(0, { result: [...ITEMS, { id: '5', status: 'DUE' }, null] });
    expect(state().vehicleSelect).toMatchObject({
      selectedIds: ['1', '2', '5'],
      result: { list: [...ITEMS, { id: '5', status: 'due' }] },
    });
  });

  test("that is read anew keeps the person's choice, without what has been cancelled or paid since", async () => {
    const { dispatch, state, answer } = start();
    const due = (id: string, isCancelled = false) => ({ ...ITEMS[isCancelled ? 2 : 0], id });
    dispatch(getVehicleSelect({}));
    await answer(0, {
      result: [due('kept'), due('unticked'), due('cancelled'), due('paid'), due('ticked', true)],
    });
    dispatch(setSelectedIds(['kept', 'cancelled', 'paid', 'ticked']));
    dispatch(refreshVehicleSelect({}));
    await answer(1, {
      result: [due('kept'), due('unticked'), due('cancelled', true), due('ticked', true), due('new')],
    });
    expect(state().vehicleSelect).toMatchObject({
      selectedIds: ['kept', 'ticked'],
      result: { subscriptionIds: ['kept', 'unticked', 'new'] },
    });
  });

  test('leaves out what is being cancelled, unless the back end refuses that', async () => {
    const { dispatch, state, answer, sent } = start();
    const selected = async () => {
      dispatch(getVehicleSelect({}));
      await answer(sent.length - 1, { result: ITEMS });
      return state().vehicleSelect?.selectedIds;
    };
    const cancel = (id: string) =>
      dispatch(cancelSubscriptions({ tag: 'cancel_subscription', input: { item_ids: [id] } }));
    cancel('2');
    expect(await selected()).toEqual(['1']);
    await answer(0, {});
    expect(await selected()).toEqual(['1']);
    for (const id of ['1', '2']) {
      cancel(id);
      await answer(sent.length - 1, {}, 400);
    }
    expect(await selected()).toEqual(['1']);
  });

  test('read anew keeps no tick at what has gone to safe custody since', async () => {
    const { dispatch, state, answer } = start();
    dispatch(cancelSubscriptions({ tag: 'cancel_subscription', input: { item_ids: ['2'] } }));
    dispatch(getVehicleSelect({}));
    await answer(1, { result: ITEMS });
    dispatch(setSelectedIds(['1', '2']));
    dispatch(refreshVehicleSelect({}));
    await answer(2, { result: [ITEMS[0], { id: '2', status: 'inactive' }] });
    expect(state().vehicleSelect?.selectedIds).toEqual(['1']);
  });

  test("doesn't take the place of another account's, nor go when it can't be read anew", async () => {
    const { dispatch, state, answer } = start();
    dispatch(getVehicleSelect({}));
    await answer(0, { result: ITEMS });
    dispatch(refreshVehicleSelect({}));
    await answer(1, {}, 500);
    expect(state().vehicleSelect).toMatchObject({ selectedIds: ['1', '2'], result: { list: ITEMS } });

    dispatch(refreshVehicleSelect({}));
    dispatch(getVehicleSelect({}));
    await answer(3, { result: [ITEMS[0]] });
    await answer(2, { result: ITEMS });
    expect(state().vehicleSelect).toMatchObject({ selectedIds: ['1'], result: { subscriptionIds: ['1'] } });
  });
});

describe('raising an estimate', () => {
  const body = Object.freeze({ salesperson_name: 'Nobody' });
  const raise = (salesUserId?: string, customer_id = '46') =>
    raiseInvoice({ accountId: 'a', body, salesUserId, queryParams: { customer_id, send: true } });

  test('names the sales person, and the estimate outlives a reset', async () => {
    const { dispatch, state, answer, sent } = start();
    dispatch(raise('u'));
    await answer(0, { result: [{ firstName: 'Vikram', lastName: 'Nair' }] });
    await answer(1, { result: { total: 5 } });
    dispatch(resetRaiseInvoice());
    expect(sent[1]).toMatchObject({
      url: 'https://api/account/a/invoice/raise?&customer_id=46&send=true',
      body: { salesperson_name: 'Vikram Nair' },
    });
    expect(state().raiseInvoice).toEqual({
      result: { total: 5 },
      loaded: false,
      loading: false,
      error: null,
    });
  });

  test.each([
    ['a refusal', undefined, 410, { response: { status: { code: 410 } }, request: body }],
    ['an answer without an estimate', undefined, 200, { status: { code: 200 } }],
    ['a failed look-up, after which nothing is sent', 'u', 500, { status: { code: 500 } }],
  ])('fails with %s', async (_, salesUserId, code, error) => {
    const { dispatch, state, answer, sent } = start();
    dispatch(raise(salesUserId));
    await answer(0, {}, code);
    expect([state().raiseInvoice?.error, sent.length]).toEqual([error, 1]);
  });

  test('looks for a billing customer who is newer than the selected rows', async () => {
    const { dispatch, answer, sent } = start();
    const zoho_customers_info = [{ payment_terms: 15, contact_persons: [{ contact_person_id: '461' }] }];
    dispatch(raise(undefined, ''));
    await answer(0, {
      result: [
        { account_id: 'child', account: { zoho_customers: ['47'] } },
        { account_id: 'a', account: { zoho_customers: ['46'], zoho_customers_info } },
      ],
    });
    expect(sent[1]).toMatchObject({
      url: 'https://api/account/a/invoice/raise?&customer_id=46&send=true&contact_person_id=461',
      body: { payment_terms: 15 },
    });
  });

  test('fails when nobody answers who the billing customer is', async () => {
    jest.useFakeTimers();
    const { dispatch, state } = start();
    dispatch(raise(undefined, ''));
    await jest.advanceTimersByTimeAsync(WAIT_LIMIT);
    expect(state().raiseInvoice).toMatchObject({ loading: false, error: expect.any(Error) });
  });

  test('tells nothing once the visit that asked has ended', async () => {
    const { dispatch, state, answer } = start();
    dispatch(raise());
    dispatch(resetRaiseInvoice());
    await answer(0, { result: { total: 5 } });
    expect(state().raiseInvoice).toMatchObject({ result: null, loaded: false });
  });
});

test('lists hear of every cancellation that may have been carried out, whoever still waits for it', async () => {
  const { dispatch, state, answer, sent } = start();
  const job = (...item_ids: string[]) => ({ tag: 'cancel_subscription', input: { item_ids } });
  dispatch(cancelSubscriptions(job('left')));
  dispatch(resetCancelSubscriptions());
  dispatch(cancelSubscriptions(job('refused')));
  await answer(0, {});
  await answer(1, {}, 500);
  expect(state().subscriptions?.changes).toBe(1);

  dispatch(cancelSubscriptions(job('lost')));
  sent[2]?.resolve('');
  await answer(3, {}, 500);
  expect(state().subscriptions).toMatchObject({ changes: 2, cancelSubscriptions: { data: null } });
});

describe('a change whose answer is lost is told as the list has it', () => {
  test('a cancellation', async () => {
    const { dispatch, state, answer, sent } = start();
    dispatch(cancelSubscriptions({ input: { item_ids: ['1', '3'] } }));
    sent[0]?.resolve('');
    await answer(1, { result: [{ _id: '1', status: 'inactive' }, ITEMS[2]] });
    expect(state().subscriptions?.cancelSubscriptions).toMatchObject({ data: {}, error: null });
  });

  test.each([
    ['carried out', false, true],
    ['not carried out', true, false],
  ])('vehicles that were to be disabled: %s', async (_, is_enabled, successful) => {
    const { dispatch, state, answer, sent } = start();
    dispatch(updateVehicleVisiblity({ vehicles: { enable: [], disable: ['v1'] } }));
    sent[0]?.resolve('');
    await answer(1, { result: [{ id: '1', target_id: 'v1', vehicle: { is_enabled } }] });
    expect(state().subscriptions).toMatchObject({ changes: 1, manageVehicles: { successful } });
  });
});
