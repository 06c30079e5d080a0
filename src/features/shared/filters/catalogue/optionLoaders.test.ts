/*
 * Runs the option loaders through `loadOptions` down to a mocked `sendRequest`, so the tests see
 * both the request that a search builds and the options made from an answer. The answer has to be
 * set before a search runs, and the query is read from the last request. Configuration and mock
 * are shared by all tests, so both are set afresh before each one.
 */
import { setConfig } from '@/core/config/configStore';
import { sendRequest } from '@/core/http/client';
import type { FilterName, LoaderContext } from '../types';
import { getGroupOptions } from './groupOptions';
import { loadOptions } from './loadOptions';
import { nameMappedFilters } from './predefinedFilters';

// Only `sendRequest` is replaced; whatever else the module exports stays real for the loaders.
jest.mock('@/core/http/client', () => ({
  ...jest.requireActual('@/core/http/client'),
  sendRequest: jest.fn(),
}));
const send: jest.Mock = jest.mocked(sendRequest);

/**
 * The fields are spread last, so a `status` among them replaces the successful one, as the tests
 * of places need.
 */
const answerWith = (fields: object) =>
  send.mockResolvedValue({ data: { status: { code: 200 }, paging: {}, ...fields } });
const load = (name: FilterName, text = '', context: LoaderContext = {}, isEvAccount = false) =>
  loadOptions(nameMappedFilters[name], text, { context, isEvAccount, t: (key) => key });
const lastQuery = () => new URL(send.mock.lastCall[0].url).searchParams;

beforeEach(() => {
  setConfig({ token: 'secret', accountId: '7' });
  send.mockReset();
  answerWith({});
});

// In the last column null means that an empty search leaves the parameter out, while an empty text
// means that it is sent without a value.
test.each([
  ['accounts', 'query', '*'],
  ['dealer_name', 'query', '*'],
  ['hubs', 'query', '*'],
  ['vehicles', 'query', ''],
  ['users', 'query', ''],
  ['groups', 'query', null],
  ['drivers', 'name', null],
  ['places', 'input', ''],
] as const)('a search for %s keeps typed text inside "%s"', async (name, key, whenEmpty) => {
  await load(name);
  expect(lastQuery().get(key)).toBe(whenEmpty);
  // Unencoded, `&` would begin a second parameter and `#` would cut the query off.
  await load(name, 'a&acc_id=9#%');
  expect(lastQuery().get(key)).toBe('a&acc_id=9#%');
});

test('names are offered as texts, whatever they come as', async () => {
  answerWith({ gf: [{ id: 'g', tag: 4711 }], groups: [{ id: 'g', name: null }], v: [{ id: 'v', tag: 12 }] });
  const labels = [await load('hubs'), await load('groups'), await load('vehicles')].flat();
  expect(labels.map(({ label }) => label)).toEqual(['4711', '', '12']);
  // The name 7 has to become a text before the search, because matching calls `toLowerCase` on the
  // label and would throw on a number.
  const hashedGroups = { a: { id: 'a', label: 'zone', name: null }, b: { id: 'b', label: 'zone', name: 7 } };
  expect(await load('zone', '7', { dataList: getGroupOptions(hashedGroups).zone })).toHaveLength(1);
});

test('the maps platform learns nothing of the session', async () => {
  await load('places', 'Pune');
  expect(JSON.stringify(send.mock.lastCall)).not.toMatch(/secret|marsolv-/i);
});

// Both answers carry an empty list, so only the status can tell a search without results from a
// refused one.
test('a refused search for places is no place that nobody knows', async () => {
  answerWith({ status: 'ZERO_RESULTS', predictions: [] });
  expect(await load('places', 'Pune')).toEqual([]);
  answerWith({ status: 'OVER_QUERY_LIMIT', predictions: [] });
  await expect(load('places', 'Pune')).rejects.toThrow('OVER_QUERY_LIMIT');
});

test('a search for dealers aborts one for accounts, and asks within the chosen zones and offices', async () => {
  // The second search starts before the first has its answer, so the first request's signal is the
  // one that ends up aborted.
  await Promise.all([load('accounts'), load('dealer_name', '', { zoneIds: ['z'], area_office_ids: ['o'] })]);
  expect(send.mock.calls.map(([{ signal }]) => signal.aborted)).toEqual([true, false]);
  expect(Object.fromEntries(lastQuery())).toMatchObject({
    groups: 'z,o',
    accountid_to_access: '7',
    otv_tab: 'false',
  });
});

test('one option stands for all specifications of a model', async () => {
  answerWith({
    specs: [{ id: 'a', model: 'X1' }, { id: 'y', model: 'Y' }, { id: 'b', model: 'X1' }, { id: 'none' }],
  });
  // `a` and `b` share the model X1 and become one option with the record of `a`. Y doesn't match
  // the text, and the specification without a model gives no option.
  expect(await load('models', 'x', { uniqueModelName: true })).toEqual([
    { label: 'X1', id: 'a,b', value: { id: 'a,b', model: 'X1' } },
  ]);
});

test('charging alerts are offered to electric fleets alone', async () => {
  const offersCharging = async (isEv: boolean) =>
    (await load('alertTypes', '', {}, isEv)).some(({ group }) => group === 'ev_charged');
  expect([await offersCharging(true), await offersCharging(false)]).toEqual([true, false]);
  // This counts the whole fixed list, before `loadOptions` leaves out any group.
  expect(nameMappedFilters.alertTypes.options).toHaveLength(48);
});
