/*
 * Checks two choices that depend on the user's rights and place: how the tabs divide between the
 * bar and its sheet, and which drawer routes are hidden.
 */
import { splitTabs } from './bottomTabs/bottomTabsList';
import { getHiddenRoutes } from './drawer/panelRoutes';

const titles = (tabs: { title: string }[]) => tabs.map(({ title }) => title);

// Three tabs fit without 'more'. With a fourth, the bar keeps the first three and adds 'more', and
// the rest go to the sheet in order.
test.each([
  [false, false, ['vehicles', 'alerts', 'Vehicle Comparison'], []],
  [true, false, ['vehicles', 'alerts', 'reports', 'more'], ['Vehicle Comparison']],
  [false, true, ['vehicles', 'alerts', 'Service Reminder', 'more'], ['Vehicle Comparison']],
  [true, true, ['vehicles', 'alerts', 'reports', 'more'], ['Service Reminder', 'Vehicle Comparison']],
])('tabs with reports %s and reminders %s', (canAccessReports, isServiceRemindersAvailable, bar, sheet) => {
  const tabs = splitTabs({ canAccessReports, isServiceRemindersAvailable });
  expect([titles(tabs.bar), titles(tabs.sheet)]).toEqual([bar, sheet]);
});

// The expectations name what is shown, the reverse of the returned list. A user without a type has
// neither route hidden.
test.each([
  ['customer_parent', 'AccountScreen', true, { account: false, accountList: true }],
  ['customer_parent', 'SessionManagementScreen', false, { account: false, accountList: true }],
  ['customer_parent', 'SessionManagementScreen', true, { account: true, accountList: true }],
  ['customer', 'SessionManagementScreen', false, { account: true, accountList: false }],
  [undefined, 'VehicleScreen', true, { account: true, accountList: true }],
])('a %s on %s with an account %s', (type, focusedRoute, hasAccount, shown) => {
  const hidden = getHiddenRoutes({ focusedRoute, user: { id: '1', type }, hasAccount });
  expect({
    account: !hidden.includes('VehicleScreen'),
    accountList: !hidden.includes('AccountScreen'),
  }).toEqual(shown);
});
