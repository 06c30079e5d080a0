/*
 * Tests the alert list by the queries it sends as much as by what it shows. The posted queries are
 * answered from the variables below and recorded in sent, split into counts and log pages. The
 * tests share the app's one store, so modules are added before each test and removed after it, to
 * keep one test's state from reaching the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { httpPost } from '@/core/http/httpPost';
import { store } from '@/core/store/store';
import type { DashboardQuery, QueryRow } from '@/features/services/dashboardQuery/types';
import { createFilterModule } from '@/features/shared/filters/module';
import { setFilterValue } from '@/features/shared/filters/state/filters';
import { ThemeWrapper } from '@/ui/theme/renderWithTheme';
import { createAlertModule } from '../module';
import { setAlertsFilters } from '../state/actions';
import { AlertsScreen } from './AlertsScreen';

let mockParams: { screenType?: string } | undefined;
/**
 * Changing this draws nothing by itself; the screen notices at its next render, which a change of
 * store or config brings about.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: mockParams }),
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({}),
}));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost');

const IDLING = { alert_type: 'idling', timestamp: 1, idle_time: 60 };
/**
 * A stoppage still going on gets no card, yet it takes up a place in its page of the log.
 */
const PARKED = { alert_type: 'stoppage', timestamp: 1, stoppage_going_on: true };
const times = (count: number, row: QueryRow) => Array<QueryRow>(count).fill(row);

let alerts: QueryRow[];
let isDown: boolean;
let sent: { counts: DashboardQuery[]; log: DashboardQuery[] };

/**
 * Plays the back end. A query that selects a timestamp is for the log, any other for the counts.
 * It is recorded before the outage is checked, so failed requests are counted as well. Log pages
 * hold 20 rows and start at 1, so page 2 is rows 20 to 39.
 */
function answer(query: DashboardQuery) {
  const { select = {}, pnum = 1 } = query;
  const isLog = 'timestamp' in select;
  sent[isLog ? 'log' : 'counts'].push(query);
  if (isDown) throw new Error('Network Error');
  const output = isLog
    ? alerts.slice((pnum - 1) * 20, pnum * 20)
    : [{ account: 'a', idling: '3', overspeed: '0', geofence: '1200' }];
  return { status: { code: 200 }, result: { fields: [], output, paging: { pnum } } };
}

/**
 * Gives one entry per query: the condition on that column, or undefined if no filter group names
 * it. An empty list therefore differs from undefined: the group is there but holds no values.
 */
const conditionOn = (column: string, queries: DashboardQuery[]) =>
  queries.map(({ filter }) => filter?.find((group) => column in group)?.[column]);
/**
 * Runs the action and lets the promises it set off settle, so the answers are drawn when this
 * returns.
 */
const settle = (action?: () => unknown) => act(async () => void action?.());
/**
 * A chip's text is its name, a space and its count, so the pattern is tied to the start and ends
 * in a space.
 */
const chip = (name: string) => screen.getByRole('tab', { name: new RegExp(`^${name} `) });
const tap = (name: string) => settle(() => fireEvent.press(chip(name)));

async function open() {
  render(
    <Provider store={store}>
      <ConfigProvider>
        <ThemeWrapper>
          <AlertsScreen />
        </ThemeWrapper>
      </ConfigProvider>
    </Provider>,
  );
  await settle();
}

const createModules = () => [createAlertModule(), createFilterModule()];

beforeEach(() => {
  jest.useFakeTimers();
  [mockParams, mockIsFocused] = [undefined, true];
  [alerts, isDown, sent] = [[IDLING], false, { counts: [], log: [] }];
  // The async function turns an error thrown by answer into a rejected promise, as a failed
  // request would be.
  jest.mocked(httpPost).mockImplementation(async (_, { body }) => answer(body as DashboardQuery) as never);
  setConfig({ baseUrl: 'https://api.example/', account: { accountId: 'a' } });
  store.addModules(createModules());
});
afterEach(() => {
  store.removeModules(createModules());
  store.endRetention();
  jest.useRealTimers();
});

test("opening costs one request a widget, and a chip one more, with only that type's columns", async () => {
  await open();
  // ALL and the three counted types. A type with a count of 0 keeps its chip, and the account
  // column gets none.
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  // The counts arrive as texts and are added as numbers: 3 + 0 + 1200.
  expect(chip('ALL')).toHaveTextContent('ALL 1,203');
  await tap('OVERSPEED');
  // Tapping the lit chip again must not cost a request.
  await tap('OVERSPEED');

  expect(sent.counts).toHaveLength(1);
  expect(conditionOn('alert_log.type', sent.log)).toEqual([[], ['overspeed']]);
  // With one type chosen the query selects 10 columns instead of 66, so these sums change whenever
  // the selected columns do.
  expect(sent.log.map(({ select = {} }) => Object.keys(select).length)).toEqual([6 + 60, 6 + 4]);
});

test('the chip of a type that was chosen on an earlier visit is lit, and ALL leads back', async () => {
  store.dispatch(setAlertsFilters(['idling']));
  await open();
  expect(chip('IDLING')).toBeSelected();
  await tap('ALL');
  // The very first log query already has the earlier choice; there is none for all types before
  // it.
  expect(conditionOn('alert_log.type', sent.log)).toEqual([['idling'], []]);
});

test('with preset types only those are counted, and ALL means them', async () => {
  mockParams = { screenType: 'health' };
  await open();
  await tap('OVERSPEED');
  await tap('ALL');
  expect(Object.keys(sent.counts.at(-1)?.select ?? {})).toEqual(['alert_overspeed.id', 'alert_stoppage.id']);
  // Without a preset ALL sends an empty list, which here would let in types that the screen
  // doesn't count.
  expect(conditionOn('alert_log.type', sent.log).at(-1)).toEqual(['overspeed', 'stoppage']);
});

test('vehicles that were chosen before the first visit can be cleared', async () => {
  store.dispatch(setFilterValue('vehicleIds', ['v1']));
  await open();
  await settle(() => store.dispatch(setFilterValue('vehicleIds', undefined)));
  // Clearing removes the condition altogether, and both widgets ask again.
  expect(conditionOn('vehicle.id', sent.log)).toEqual([['v1'], undefined]);
  expect(conditionOn('vehicle.id', sent.counts)).toEqual([['v1'], undefined]);
});

test("another screen's vehicles and accounts cost nothing until the alerts are back in front", async () => {
  await open();
  mockIsFocused = false;
  await settle(() => store.dispatch(setFilterValue('vehicleIds', ['v1'])));
  await settle(() => setConfig({ account: { accountId: 'b' } }));
  // Still only the two requests from opening, though the vehicles and the account have both
  // changed.
  expect([sent.counts.length, sent.log.length]).toEqual([1, 1]);

  mockIsFocused = true;
  // The vehicles are back to what they were, so on return only the account differs. That costs one
  // new log query, and v1 is never asked for.
  await settle(() => store.dispatch(setFilterValue('vehicleIds', undefined)));
  const accounts = conditionOn('vehicle.accounts_with_access', sent.log);
  expect(accounts).toEqual([['a'], ['b']]);
  expect(conditionOn('vehicle.id', sent.log)).toEqual([undefined, undefined]);
});

test("another account whose fetch fails shows nothing of the first one's", async () => {
  await open();
  expect(screen.getAllByTestId('alert-card')).toHaveLength(1);
  // The first account's alerts have been drawn by now, so only the second account's requests fail.
  isDown = true;
  await settle(() => setConfig({ account: { accountId: 'b' } }));
  expect(screen.queryByTestId('alert-card')).toBeNull();
  // getByRole throws if there are several tabs, so this also checks that the chips of the first
  // account's types are gone.
  expect(screen.getByRole('tab')).toHaveTextContent('ALL ---');
});

// Both cases stop after page 3. With 39 parked rows, page 1 has no cards, page 2 has one and page
// 3 has twenty, which is enough to scroll. With 40, pages 1 and 2 are full but show nothing, and
// page 3 comes back empty.
test.each([
  ['until there is something to scroll', [...times(39, PARKED), ...times(60, IDLING)], true],
  ['until there are no more', times(40, PARKED), false],
])('past the stoppages of a parked fleet the log pages by itself %s', async (_, rows, hasCards) => {
  alerts = rows;
  await open();
  // More rounds than the three pages need, so that an unwanted fourth request would be caught.
  for (let page = 0; page < 4; page += 1) await settle();
  expect(sent.log.map(({ pnum = 1 }) => pnum)).toEqual([1, 2, 3]);
  expect(screen.queryAllByTestId('alert-card').length > 0).toBe(hasCards);
});
