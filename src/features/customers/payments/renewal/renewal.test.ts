import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { getPlanSummary, getPreview } from './costPreview';
import { getNextCycle } from './getNextCycle';
import { getInvoiceRequest, getTargetType } from './invoiceRequest';
import { getListedItems, isAllSelected, withAllSelected } from './selection';

const plans = (...frequencies: string[]) =>
  frequencies.map((subscription_frequency) => ({ subscription_frequency }));
const monthsEnd = (year: number, month: number) => new Date(year, month, 0, 23, 59, 59, 999);

test.each([
  ['monthly', monthsEnd(2024, 2)],
  ['quaterly', monthsEnd(2024, 4)],
  ['quarterly', monthsEnd(2024, 4)],
  ['half_yearly', monthsEnd(2024, 7)],
  ['yearly', new Date('2025-01-15')],
  ['three_yearly', new Date('2027-01-15')],
])('the %s period after 15 January 2024', (frequency, end) => {
  expect(getNextCycle({ end: '2024-01-15', plan_infos: plans(frequency) })).toEqual({
    start: new Date('2024-01-16'),
    end,
  });
});

test('the request follows the order of the selection and the last plan, and leaves out what has none', () => {
  const account = { type: 'INDIRECT', zoho_customers: '4600', sales_users: ['u'] };
  const list: SubscriptionItem[] = [
    { id: 'no end', plan_infos: plans('yearly') },
    {
      _id: 'first',
      account_id: 'child',
      account,
      device_imei: '86',
      end: '2025-01-15',
      plan_infos: plans('monthly', 'yearly'),
    },
    { id: 'odd', end: '2025-01-15', plan_infos: plans('weekly') },
    { id: 'no plan' },
  ];
  const selectedIds = ['first', 'no plan', 'gone', 'odd', 'no end'];
  const { body, ...rest } = getInvoiceRequest({ list, selectedIds, accountId: 'parent', isGenset: false });
  const { items, ...fields } = JSON.parse(JSON.stringify(body));

  expect(items).toEqual([
    {
      id: 'first',
      deviceImeiOnlyForError: '86',
      start: '2025-01-16T00:00:00.000Z',
      end: '2026-01-15T00:00:00.000Z',
    },
    { id: 'odd', deviceImeiOnlyForError: '' },
    { id: 'no end', deviceImeiOnlyForError: '', start: null, end: null },
  ]);
  expect(fields).toMatchObject({ accountId: 'parent', sales_channel: 'Indirect', salesperson_id: 'u' });
  expect(rest).toMatchObject({ accountId: 'child', queryParams: { customer_id: '4600' } });
});

test.each([
  ['School Bus', false, 'Bus'],
  ['Construction bus', false, 'Off-Highway'],
  ['', false, 'Truck'],
  ['bus', true, 'Gensets'],
])('the target of "%s"', (operation, isGenset, type) => {
  expect(getTargetType({ account: { operations_types: [operation] } }, isGenset)).toBe(type);
});

test.each([
  [[300, 300, 150], { subtotal: '₹ 750', each: '₹ 250', tax: '₹ 135', total: '₹ 885' }],
  [[999], { tax: '₹ 179.82', total: '₹ 1,179' }],
  [Array<number>(10).fill(349.9), { subtotal: '₹ 3,499', each: '₹ 349.90' }],
  [['999.00', 2100], { subtotal: '₹ 3,099', total: '₹ 3,657' }],
])('the preview of %j', (rates, preview) => {
  const list = rates.map((subscription_rate, place) => ({
    id: `s${place}`,
    plan_infos: [{ subscription_rate: 1 }, { subscription_rate }],
  }));
  expect(
    getPreview(
      getPlanSummary(
        list,
        list.map(({ id }) => id),
      ),
    ),
  ).toMatchObject(preview);
});

test.each([
  [{}, ['a', 'b']],
  [{ searchText: '12a b' }, ['a']],
  [{ searchText: 'truck' }, ['b']],
  [{ currentFilterStatus: [] }, []],
  [{ showOnlySelected: true, searchText: 'nothing' }, ['b']],
])('what is listed with %j', (view, ids) => {
  const list = [
    { id: 'a', status: 'due', vehicle: { plate: 'MH 12 AB 1234', tag: 'Truck 7' } },
    { id: 'b', status: 'overdue', vehicle: { tag: 'Truck 8' } },
    { id: 'c', status: 'suspended' },
  ];
  const usual = {
    selectedIds: ['b'],
    showOnlySelected: false,
    searchText: '',
    currentFilterStatus: ['due', 'overdue', 'suspended'],
  };
  expect(getListedItems(list, { ...usual, ...view }).map(({ id }) => id)).toEqual(ids);
});

test.each([
  ['all that run on', ['a', 'b'], true, ['a', 'b']],
  ['also one that is cancelled', ['x', 'b', 'a'], true, ['a', 'b', 'x']],
  ['only the cancelled one and another', ['x', 'a'], false, ['a', 'b', 'x']],
  ['none', [], false, ['a', 'b']],
])('"Select All" with %s selected', (_, ids, isTicked, afterwards) => {
  expect([isAllSelected(ids, ['a', 'b']), withAllSelected(ids, ['a', 'b'])]).toEqual([isTicked, afterwards]);
});

test('"Select All" isn\'t ticked where there is nothing to select', () => {
  expect(isAllSelected([], [])).toBe(false);
});
