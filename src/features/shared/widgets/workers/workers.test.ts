/*
 * Drives the widget workers through the shared store, with the query runner and the data source
 * registry mocked, and checks the widget's record and what the runner was given. The modules are
 * added before each test and removed after it, so neither records nor remembered fetches reach the
 * next one. Tests that don't call `settle` check what a dispatch does synchronously; the others
 * wait for the answers to be stored.
 */
import { store } from '@/core/store/store';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import type { DashboardAnswer } from '@/features/services/dashboardQuery/types';
import { getDataSource } from '../dataSources/registry';
import type { DataSourceResult } from '../dataSources/types';
import { createWidgetsModule } from '../module';
import { setFilterValueInWidget } from '../portal/actions';
import * as actions from '../state/actions';
import type { WidgetState } from '../types';

jest.mock('@/features/services/dashboardQuery/runDashboardQuery');
jest.mock('../dataSources/registry', () => ({ getDataSource: jest.fn() }));
const run = jest.mocked(runDashboardQuery);

/**
 * A timer fires after the pending promise callbacks, so answers that are already resolved have
 * been dealt with by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const read = (widgetId = 'w') => store.getState().widgets?.[widgetId];
const setUp = (state: Partial<WidgetState>, widgetId = 'w') =>
  store.dispatch(actions.initializeWidget(state, widgetId));
const rows = (name: string): DashboardAnswer => ({ status: { code: 200 }, result: { output: [{ name }] } });
/**
 * The variables are the runner's second argument, after the query.
 */
const lastVariables = () => run.mock.lastCall?.[1];

/** One module object for all sessions, as a screen that declares it outside its component has. */
const modules = [createWidgetsModule()];
/**
 * Both steps together leave the next session with an empty `widgets` slice, which the retry test
 * checks.
 */
function logOut() {
  store.removeModules(modules);
  store.endRetention();
}
beforeEach(() => {
  // The reset also drops the implementation that an earlier test has set, so each test begins with
  // a runner that succeeds.
  run.mockReset().mockResolvedValue(rows('any'));
  store.addModules(modules);
});
afterEach(logOut);

test('the newest fetch of a widget wins, and other widgets are not disturbed', async () => {
  const answer: ((answer: DashboardAnswer) => void)[] = [];
  run.mockImplementation(() => new Promise((resolve) => answer.push(resolve)));
  setUp({ query: {} });
  setUp({ query: {} }, 'other');
  for (const widgetId of ['w', 'other', 'w']) store.dispatch(actions.getData({}, widgetId));
  // Calls 0 and 2 belong to "w" and call 1 to "other". They are answered in reverse, so the
  // outdated answer 0 comes last and must not replace answer 2.
  for (const index of [2, 1, 0]) answer[index]?.(rows(`answer ${index}`));
  await settle();
  expect([read()?.data, read('other')?.data]).toEqual([rows('answer 2').result, rows('answer 1').result]);
  // Only the first fetch was superseded, so only its signal is aborted.
  expect(run.mock.calls.map((call) => call[3]?.signal?.aborted)).toEqual([true, false, false]);
});

test('a cleared filter overrides the recorded one, and a recorded period never counts', () => {
  setUp({ query: {}, localFilters: [{ filterKey: 'startTime', defaultValue: 1 }] });
  store.dispatch(actions.setCurrentFilters({ groups: ['g'], account: '7', startTime: 50, endTime: 60 }, 'w'));
  store.dispatch(actions.getData({ groups: undefined }, 'w', { pnum: 3 }));
  // `account` comes from the recorded filters. `startTime` is the local default 1 and not the
  // recorded 50, and the recorded `endTime` is dropped without a replacement. `toEqual` ignores
  // keys that are undefined, such as the cleared `groups`.
  expect(lastVariables()).toEqual({ account: '7', startTime: 1, pnum: 3 });
});

test.each([
  ['the same filters in a new list', { ids: ['1'], account: '7' }, rows('any').result],
  ['another account', { account: '8', ids: ['1'] }, undefined],
  ['a cleared filter', { account: '7', ids: undefined }, undefined],
])('what stands while %s is fetched', async (_, filters, data) => {
  setUp({ query: {} });
  store.dispatch(actions.getData({ account: '7', ids: ['1'] }, 'w'));
  await settle();
  store.dispatch(actions.getData(filters, 'w'));
  // Looks before the new answer arrives. Requests are compared as text with sorted keys, so the
  // first case counts as the same request and its rows stay. A changed value, or an undefined one
  // that JSON leaves out, makes another request, and the old rows go at once.
  expect(read()?.data).toEqual(data);
});

test('a page of other filters than the rows have starts the list again', async () => {
  setUp({ query: {} });
  store.dispatch(actions.getData({ month: 2 }, 'w'));
  await settle();
  run.mockResolvedValue(rows('March'));
  store.dispatch(actions.getData({ month: 3 }, 'w', { append: true, pnum: 2 }));
  await settle();
  // Page 2 of March can't follow February's rows, so the worker dispatches a new fetch without a
  // page: the runner sees no `pnum`, and March's rows replace the old ones.
  expect([lastVariables(), read()?.data]).toEqual([{ month: 3 }, rows('March').result]);
});

test('a time series without its end sends nothing', () => {
  setUp({ query: { category: 'timeseries' } });
  store.dispatch(actions.getData({ startTime: 1 }, 'w'));
  expect(run).not.toHaveBeenCalled();
  // An empty result is stored in place of a call, which also ends the fetching state.
  expect(read()).toMatchObject({ data: {}, fetchingData: false });
});

// A null result is a valid empty answer, while a success that lacks its result is an error. An
// answer of undefined means that nothing was sent, so the widget stays at fetching until the next
// fetch.
test.each([
  ['a refusal', () => Promise.resolve({ status: { code: 500, msg: 'Too much' } }), 'Too much', false],
  ['a yes without a result', () => Promise.resolve({ status: { code: 200 } }), 'Something went wrong', false],
  ['nothing to show', () => Promise.resolve({ status: { code: 200 }, result: null }), null, false],
  ['a lost connection', () => Promise.reject(new Error('Network Error')), 'Network Error', false],
  ['a failure without a reason', () => Promise.reject(undefined), 'Something went wrong', false],
  ['a select that is not known yet', () => Promise.resolve(undefined), null, true],
])('after %s', async (_, outcome, error, fetchingData) => {
  run.mockImplementation(outcome);
  setUp({ query: {} });
  store.dispatch(actions.getData({}, 'w'));
  await settle();
  expect(read()).toMatchObject({ error, fetchingData });
});

test("a new date keeps the vehicle that the screen shows now, not the widget's first one", () => {
  setUp({
    query: {},
    globalFilters: ['startTime', 'currentVehicleId'],
    localFilters: [{ filterKey: 'startTime' }, { filterKey: 'currentVehicleId', defaultValue: 'A' }],
  });
  store.dispatch(actions.setCurrentFilters({ startTime: 1, currentVehicleId: 'B' }, 'w'));
  store.dispatch(setFilterValueInWidget('startTime', 2, 'w'));
  // The worker never takes `currentVehicleId` from the recorded filters, so "B" has to reach it
  // with the fetch or through the local filters, ahead of the default "A".
  expect(lastVariables()).toEqual({ startTime: 2, currentVehicleId: 'B' });
});

test('a retry repeats filters and grouping from the first page, but never those of the user before', () => {
  setUp({ query: {} });
  store.dispatch(actions.getData({ vehicleId: 'A' }, 'w', { pnum: 4, append: true }, ['x']));
  store.dispatch(actions.repeatLastFetch('w', {}));
  // Arguments 1 and 2 are the variables and the grouping. The page number 4 must be gone from the
  // variables.
  expect(run.mock.lastCall?.slice(1, 3)).toEqual([{ vehicleId: 'A' }, ['x']]);

  logOut();
  store.addModules(modules);
  expect(store.getState().widgets).toEqual({});
  setUp({ query: {} });
  // The new session remembers no fetch for this widget, so the filters given here as a fallback
  // are used.
  store.dispatch(actions.repeatLastFetch('w', { account: '8' }));
  expect(lastVariables()).toEqual({ account: '8' });
});

// Two pages of 10 cover a total of 20 but not one of 21. An `isLastPage` that the source gives
// itself stands, even where 1 * 9 already exceeds the total of 5.
test.each<[DataSourceResult, object]>([
  [{ data: [], paging: { pnum: 2, psize: 10, total: 20 } }, { paging: { isLastPage: true } }],
  [{ data: [], paging: { pnum: 2, psize: 10, total: 21 } }, { paging: { isLastPage: false } }],
  [
    { data: [], paging: { pnum: 1, psize: 9, total: 5, isLastPage: false } },
    { paging: { isLastPage: false } },
  ],
  [[{ id: 1 }], { data: [{ id: 1 }] }],
  [undefined, { error: 'Something went wrong' }],
])('a data source answers %j', async (answer, expected) => {
  // The worker calls only `getData`; the other fields are there to satisfy the type.
  const descriptor = {
    entity: 'Dtc',
    name: '',
    key: '',
    applicableFilters: [],
    responseStructure: [],
  } as const;
  jest.mocked(getDataSource).mockReturnValue({ ...descriptor, getData: async () => answer });
  setUp({ dataSource: 'Dtc/any' });
  store.dispatch(actions.getData({}, 'w'));
  await settle();
  expect(read()).toMatchObject({ ...expected, fetchingData: false });
});

describe('an export', () => {
  async function exportAll() {
    // Collects every callback in order, so a second call would show up as well as a wrong one.
    const outcomes: string[] = [];
    const callbacks = {
      onExportSuccess: () => outcomes.push('saved'),
      onExportFailed: () => outcomes.push('failed'),
    };
    store.dispatch(actions.exportWidgetData('w', { removeLimit: true, ...callbacks }));
    await settle();
    return outcomes;
  }

  test('holds every row, and the widget keeps its limit', async () => {
    // Calls the success callback that the worker passes among the variables, since the worker
    // judges an export by that and not by the returned value.
    run.mockImplementation(async (_, variables) => void variables?.onExportSuccess?.());
    setUp({ query: { limit: 20, report: 'default' } });
    expect(await exportAll()).toEqual(['saved']);
    // The limit is left out of a copy, so the runner gets the query without it while the record
    // still holds 20.
    expect([run.mock.lastCall?.[0], read()?.query?.limit]).toEqual([{ report: 'default' }, 20]);
  });

  // Without a query the runner is never reached. An empty object does count as a query, so the
  // other two cases reach the runner, which ends without reporting success or rejects.
  test.each([
    ['no query', undefined, () => Promise.resolve(undefined)],
    ['no select', {}, () => Promise.resolve(undefined)],
    ['an exception', {}, () => Promise.reject(new Error('broken'))],
  ])('frees its button after %s', async (_, query, outcome) => {
    run.mockImplementation(outcome);
    setUp({ query });
    expect(await exportAll()).toEqual(['failed']);
  });
});
