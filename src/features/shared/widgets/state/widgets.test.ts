/*
 * Runs chains of actions through the real reducer, without a store or sagas, and checks the record
 * they leave. The cases cover early filter values, joined pages, pushed rows and the limits on
 * grouping.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { addRemoveGroupByCriteria, moveGroupByChip, removeData } from '../portal/actions';
import type { GroupByConfig } from '../types';
import * as actions from './actions';
import { widgetsReducer } from './widgets';

/**
 * Starts from no widgets at all and returns the record `w`, so each test has to name that id in
 * its actions.
 */
const after = (...steps: UnknownAction[]) => steps.reduce(widgetsReducer, {}).w;

test('a value set before the widget is set up survives it, unless it is empty', () => {
  const localFilters = ['startTime', 'endTime'].map((filterKey) => ({ filterKey, defaultValue: 9 }));
  // The 5 is kept, while the 0 gives way to the default 9. `stray` goes because no local filter
  // has that key, and the title is ignored because the record isn't initialized yet.
  const record = after(
    actions.setAllFilters({ startTime: 5, endTime: 0, stray: 1 }, 'w'),
    actions.setWidgetState({ title: 'too early' }, 'w'),
    actions.rehydrateWidget({ state: { localFilters }, widgetId: 'w' }),
  );
  expect(record).toEqual({ initialized: true, localFilters, filters: { startTime: 5, endTime: 9 } });
});

test('pages are joined, and neither a failure nor an empty answer loses them', () => {
  // The second page says `isLastPage: false`, yet the filters keep the true of the first, as false
  // is never copied. The null answer at the end keeps both rows and clears the error.
  const record = after(
    actions.setData({ fields: ['id'], output: [{ id: 1 }], paging: { pnum: 1, isLastPage: true } }, 'w'),
    actions.setData({ output: [{ id: 2 }], paging: { pnum: 2, isLastPage: false } }, 'w', { append: true }),
    actions.getDataFailed('down', 'w'),
    actions.setData(null, 'w'),
    actions.updateWidgetEntry(2, 'w', { approval_status: 'approved' }),
  );
  expect(record).toMatchObject({
    data: { fields: ['id'], output: [{ id: 1 }, { id: 2, approval_status: 'approved' }] },
    filters: { pnum: 2, isLastPage: true },
    fetchedData: true,
    error: null,
  });
});

test('pushed rows go to their place before doubles are dropped', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
  // Pushing at 1 gives a, c, b, b; the set leaves a, c, b; removing place 0 leaves c, b. The set
  // can spot the double because both are the same object.
  const record = after(
    actions.setData([a, b], 'w'),
    actions.pushMoreData([c, b], 1, 'w', (rows) => [...new Set(rows)]),
    removeData(0, 'w'),
  );
  expect(record?.data).toEqual([c, b]);
});

const locked = (value: string) => ({ value, deselectable: false });
const toggle = (criterion: string) => addRemoveGroupByCriteria(criterion, 'w');
const A_FIXED = { list: [{ value: 'a', position: 'fixed' }] };

// The last column spells the expected criteria, one letter each. With b locked and a maximum of 2,
// adding c makes a, b, c, and a has to go as the only free earlier one: 'bc'.
test.each<[string, GroupByConfig, UnknownAction, string]>([
  ['the minimum holds', { minGroupbys: 2 }, toggle('a'), 'ab'],
  ['the newest makes room', { maxGroupbys: 2 }, toggle('c'), 'ac'],
  ['a locked one stays', { maxGroupbys: 2, list: [locked('b')] }, toggle('c'), 'bc'],
  ['no room among locked ones', { maxGroupbys: 2, list: [locked('a'), locked('b')] }, toggle('c'), 'ab'],
  ['a fixed one comes back', A_FIXED, toggle('a'), 'ab'],
  ["a fixed one can't be moved", A_FIXED, moveGroupByChip(0, 1, 'w'), 'ab'],
  ['a move beyond the end leaves no gap', {}, moveGroupByChip(0, 5, 'w'), 'ba'],
])('grouping by a and b: %s', (_, groupByConfig, action, expected) => {
  const state = { groupByCriteria: ['a', 'b'], groupByConfig };
  expect(after(actions.rehydrateWidget({ state, widgetId: 'w' }), action)?.groupByCriteria).toEqual([
    ...expected,
  ]);
});
