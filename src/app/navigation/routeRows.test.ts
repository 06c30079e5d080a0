/*
 * Checks the app's route table and the functions that read its rows: which screen is in focus,
 * what frame surrounds it, when filters reset, and which tabs and panel items are offered. Some
 * tests use the real table, others build small rows with `drawerRow`.
 */
import type { RouteName } from '@/core/navigation/routeParams';
import { findRoute, getRoutesIn, registerRoutes } from '@/core/navigation/routeRegistry';
import { defineInnerRoute, defineRoute, type RowIn } from '@/core/navigation/routeRows';
import { splitTabs } from './bottomTabs/splitTabs';
import { canResetFilters } from './canResetFilters';
import { getDrawerFrame } from './drawer/getDrawerFrame';
import { getPanelItems } from './drawer/getPanelItems';
import { findFocusedScreen } from './findFocusedScreen';
import { ROUTE_TABLE } from './routeTable';

const Nothing = () => null;
const names = (rows: { name: string }[]) => rows.map(({ name }) => name);
/**
 * `fields` is spread last, so a test states just what it is about and can override the defaults.
 */
const drawerRow = (name: RouteName, fields: Partial<RowIn<'drawer'>>): RowIn<'drawer'> => ({
  name,
  place: 'drawer',
  scope: 'account',
  component: Nothing,
  ...fields,
});

/** The state of navigators that show these routes, one inside the other. */
const showing = (name: string, ...inner: string[]): Parameters<typeof findFocusedScreen>[0] => ({
  index: 1,
  routes: [{ name: 'below' }, { name, state: inner[0] ? showing(inner[0], ...inner.slice(1)) : undefined }],
});

// Puts the real table back before each test, since one of them registers rows of its own.
beforeEach(() => registerRoutes(ROUTE_TABLE));

// `indexOf` finds the first place of a name, so a repeated name differs from its own index and
// shows up in the failure.
test('no route has two rows', () => {
  expect(names(ROUTE_TABLE).filter((name, index, all) => all.indexOf(name) !== index)).toEqual([]);
});

test('a row compiles only with a known name and a file that exports its screen', () => {
  const load = async () => ({ LoginScreen: Nothing });
  // @ts-expect-error no such route
  defineRoute({ name: 'LogonScreen', place: 'root', component: Nothing });
  // @ts-expect-error the file of another screen
  defineRoute({ name: 'SplashScreen', place: 'root', load });
  // @ts-expect-error a drawer's field in a modal route
  defineRoute({ name: 'LoginScreen', place: 'modal', load, startsAfresh: true });
});

test('a navigator is no screen, and what is inside goes by its row', () => {
  // `showing` puts a route named 'below' at index 0 and the shown one at index 1, so a search that
  // ignored `index` would fail here.
  expect(findFocusedScreen(showing('MainDrawer'))).toBeUndefined();
  expect(findFocusedScreen(showing('ModalNavigator', 'DateRangePickerScreen'))).toBeUndefined();
  // The date picker counts as a navigator: alone it gives no screen, but `DayScreen` inside it is
  // one and goes by the picker's row.
  expect(findFocusedScreen(showing('ModalNavigator', 'DateRangePickerScreen', 'DayScreen'))).toEqual({
    name: 'DayScreen',
    row: findRoute('DateRangePickerScreen'),
  });
});

test("an inner row's frame wins over its navigator's, and its filters are its own", () => {
  // This row sets no `filters`, although its navigator has 'resets'. The last expectation wants
  // this very object back, so nothing may be merged into it.
  const inner = defineInnerRoute({
    name: 'LoginScreen',
    within: 'AccountScreen',
    showsBottomTabs: false,
    header: { hidesChatAndBell: true },
  });
  registerRoutes([
    drawerRow('AccountScreen', { header: { Heading: Nothing }, showsBottomTabs: true, filters: 'resets' }),
    inner,
  ]);
  const frameOn = (screen: string) => getDrawerFrame({ name: 'AccountScreen', params: { screen } });
  expect(frameOn('LoginScreen')).toEqual({
    header: { Heading: Nothing, hidesChatAndBell: true },
    showsBottomTabs: false,
  });
  // A screen without a row takes the navigator's frame unchanged.
  expect(frameOn('WithoutRow')).toMatchObject({ header: { Heading: Nothing }, showsBottomTabs: true });
  expect(findFocusedScreen(showing('AccountScreen', 'LoginScreen'))?.row).toBe(inner);
});

test.each([
  ['at the start', undefined, true],
  ['from another screen', { name: 'SplashScreen' }, true],
  ['from another list', { name: 'AccountScreen', filters: 'resets' }, true],
  ['from a screen that keeps them', { name: 'DateRangePickerScreen', filters: 'keeps' }, false],
  ['from a tab of its own', { name: 'VehicleScreen', filters: 'resets' }, false],
] as const)('whether a list reached %s resets the filters', (_, previous, resets) => {
  // The last two cases say no for different reasons: the earlier screen keeps filters, or it has
  // the same name as the list.
  expect(canResetFilters({ name: 'VehicleScreen', filters: 'resets' }, previous)).toBe(resets);
});

// The titles repeat the order numbers, so 4, 2, 1, 3 must come out as 1, 2, 3 in the bar and 4 in
// the sheet. The row without a `bottomTab` appears in neither.
test('the bar has room for three tabs, in their order', () => {
  const rows = [4, 2, 1, 3].map((order) =>
    drawerRow('VehicleScreen', { bottomTab: { title: `${order}`, Icon: Nothing, order } }),
  );
  const { bar, sheet } = splitTabs([...rows, drawerRow('AccountScreen', {})]);
  expect([bar, sheet].map((tabs) => tabs.map(({ title }) => title).join())).toEqual(['1,2,3', '4']);
});

test.each([
  ['customer_parent', 'AccountScreen', true, false, false],
  ['customer_parent', 'SessionManagementScreen', false, false, false],
  ['customer_parent', 'SessionManagementScreen', true, false, true],
  ['customer', 'SessionManagementScreen', false, false, true],
  ['customer', 'VehicleScreen', true, true, false],
])('a %s on %s, with an account %s and tabs %s, is offered the vehicles: %s', (...row) => {
  const [type, focusedRoute, hasAccount, hasBottomTabs, isOffered] = row;
  // The first and third cases differ only in the focused route: on `AccountScreen`, added here
  // with the scope 'allAccounts', a parent customer isn't offered the vehicles even with an
  // account chosen.
  const routes = [...getRoutesIn('drawer'), drawerRow('AccountScreen', { scope: 'allAccounts' })];
  const items = getPanelItems(routes, { focusedRoute, user: { id: '1', type }, hasAccount, hasBottomTabs });
  expect(names(items).includes('VehicleScreen')).toBe(isOffered);
});
