import { getBadgeInfoAPI } from '@/features/customers/subscriptions/api/getBadgeInfo';
import { getBillingRows, getSubscriptionRows } from './detailRows';
import { getCheckoutOptions, isPayableOnline, isRazorpayResponseSuccessful } from './gateway';
import { isPaymentOngoing } from './isPaymentOngoing';
import { getPaymentPage } from './paymentPage';

jest.mock('@/features/customers/subscriptions/api/getBadgeInfo', () => ({ getBadgeInfoAPI: jest.fn() }));

test('the online limit', () => {
  expect([0, 500_000, 500_000.01].map(isPayableOnline)).toEqual([false, true, false]);
});

test('an answer without a signature is no payment', () => {
  expect(isRazorpayResponseSuccessful({ razorpay_order_id: 'o', razorpay_payment_id: 'p' })).toBe(false);
});

test('a look-up that was cut while the phone slept is followed by another', async () => {
  jest.useFakeTimers();
  jest
    .mocked(getBadgeInfoAPI)
    .mockImplementationOnce(async () => {
      jest.setSystemTime(Date.now() + 60_000);
      throw new Error('cut');
    })
    .mockResolvedValue({ status: { code: 200 }, result: [{ ongoing_payment: false }] });
  const answer = isPaymentOngoing('a');
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(await answer).toBe(false);
});

test('the checkout is prefilled wholly or not at all', () => {
  const prefillOf = (mobile: string) =>
    getCheckoutOptions(5, { orderId: 'o', keyId: 'k' }, { email: 'e', contact_name: 'n', mobile }).prefill;
  expect([prefillOf('9'), prefillOf('')]).toEqual([{ email: 'e', contact: '9', name: 'n' }, undefined]);
});

test('only a complete address has a row', () => {
  const address = { address: 'MG Road', city: 'NAVI MUMBAI', state: 'goa', zip: '400001' };
  const rows = getBillingRows({ billing_address: { ...address, zip: '' }, shipping_address: address });
  expect(rows.filter(({ key }) => key.endsWith('address'))).toEqual([
    { key: 'shipping_address', value: 'MG Road, Navi mumbai, Goa, 400001' },
  ]);
});

test.each([
  [[300, 300], '(₹ 300 * 2)'],
  [[300, 150], undefined],
])('the subtotal of %j is explained only by a common rate', (rates, note) => {
  const rows = getSubscriptionRows(
    { currency_symbol: '₹', line_items: rates.map((rate) => ({ rate })) },
    false,
  );
  expect(rows.find(({ key }) => key === 'subtotal')?.note).toBe(note);
});

test.each([
  [['Yearly', 'Yearly'], 'Subscription Plan (Yearly)'],
  [['Yearly', 'Monthly'], 'Subscription Plan'],
])('the plans %j are named in one row', (plans, key) => {
  const line_items = plans.map((value) => ({
    item_custom_fields: [{ api_name: 'cf_subscription_plan', value }],
  }));
  expect(getSubscriptionRows({ line_items }, false)[1]?.key).toBe(key);
});

test("the payment button's page takes neither markup nor an insecure script from its settings", () => {
  expect(getPaymentPage('https://gateway/a.js', '"><b>')).toContain(
    'data-payment_button_id="&quot;&gt;&lt;b&gt;"',
  );
  expect(getPaymentPage('http://gateway/a.js', 'id')).not.toContain('a.js');
});
