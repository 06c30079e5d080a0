/*
 * Pins down the pure rules of this feature: card texts, support phone, status order, dates, picker
 * search, billing customer and menu. Nothing is rendered and no store is needed, as each function
 * is called with plain values.
 */
import { getBillingCustomerId } from './billingCustomer';
import { getMenuEntries } from './menuEntries';
import { matchesSearch } from './pickerRows';
import { getReminderText, getSupportPhone } from './reminderText';
import { orderCounts } from './statuses';
import { getDateFromString, getSinceDate } from './subscriptionItem';

// The third record has a header without a body and no note, so its message is split instead. The
// split goes by punctuation alone: "10.5" breaks after "10.", and "Call us" is dropped because no
// mark ends it. `toEqual` passes over keys that are undefined, such as the missing headline of the
// last card.
test.each([
  [
    { title: 'Due', header: 'Two  are  due', body: ' Renew. ', message: 'Unused.' },
    { title: 'Due', headline: 'Two are  due', lines: ['Renew.'] },
  ],
  [
    { note: 'Pay today', message: 'Unused.' },
    { note: 'Pay today', lines: [] },
  ],
  [
    { title: 'Unused', header: 'Unused', message: 'Pay 10.5 now!(Tax is extra.) Call us' },
    { headline: 'Pay 10.', lines: ['5 now!', '(Tax is extra.)'] },
  ],
  [{ message: 'No sentence', note: null }, { lines: [] }],
])('the card of %j says %j', (record, text) => {
  expect(getReminderText(record)).toEqual(text);
});

// The reference has eleven digits and is passed over; the number after "+" has fourteen, of which
// the first twelve are taken.
test("the record's phone wins over the first twelve digits in its message", () => {
  const message = 'Due. Ref 12345678901, call +91800555010099';
  expect(getSupportPhone({ message })).toBe('918005550100');
  expect(getSupportPhone({ message, data: { contact: { phone: '+9120' } } })).toBe('+9120');
});

test('the leading statuses come first, the others in the order of the answer', () => {
  const counts = ['suspended', 'due', 'orphan', 'active', 'overdue'].map((status) => ({ status }));
  expect(
    orderCounts(counts)
      .map(({ status }) => status)
      .join(),
  ).toBe('active,overdue,due,suspended,orphan');
});

// An end in 2999 hasn't passed, so the start counts.
test('a day is local midnight, and "since" counts from the latest day that has passed', () => {
  const [start, end] = ['2024-03-05', '2024-04-04'];
  expect(getDateFromString(start)).toEqual(new Date(2024, 2, 5));
  expect(getDateFromString('05/03/2024')).toBeUndefined();
  expect(getSinceDate({ status: 'overdue', start, end })).toEqual(new Date(2024, 3, 4));
  expect(getSinceDate({ status: 'active', start, end: '2999-01-01' })).toEqual(new Date(2024, 2, 5));
  expect(getSinceDate({ status: 'active', start: 'a-b-c' })).toBeUndefined();
  expect(getSinceDate({ status: 'due', start, end })).toBeUndefined();
});

test.each([
  ['DG 01', true],
  ['DG01', true],
  ['dg', false],
])('a search for %p finds "DG 01": %p', (text, isFound) => {
  expect(matchesSearch('DG 01', text)).toBe(isFound);
});

test('a billing customer is read from a list or a single text', () => {
  expect([['46', '47'], '46', [], '', null].map(getBillingCustomerId)).toEqual([
    '46',
    '46',
    undefined,
    undefined,
    undefined,
  ]);
});

// `undefined` and an empty list are different answers here. The staff rows show that `canRenew`
// adds nothing for customer staff.
test.each([
  [{ isCustomerStaff: true, canRenew: true }, undefined],
  [{}, []],
  [{ canRenew: true }, ['Renew Subscriptions']],
  [{ isCustomerStaff: true, canRenew: true, canManageVehicles: true }, ['Enable/Disable Vehicles']],
  [{ isAdminOrOperator: true }, ['Payment History', 'Cancel Subscriptions']],
])('the menu of %j is %j', (viewer, entries) => {
  // With all flags off by default, a row names just those it turns on.
  const nobody = {
    isAdminOrOperator: false,
    canManageVehicles: false,
    isCustomerStaff: false,
    canRenew: false,
  };
  expect(getMenuEntries({ ...nobody, ...viewer })).toEqual(entries);
});
