import { getAmountWithCurrency } from '@/core/format/money';
import { replaceUnderScore } from '@/core/format/text';
import { dropNulls } from '@/core/http/dropNulls';
import type { EstimateLine, RenewalEstimate } from '@/features/customers/subscriptions/types';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { getContactName } from '../kyc/customer';
import type { CustomerAddress, ZohoCustomer } from '../types';

export interface DetailRow {
  key: string;
  value?: string | null;
  /** How the value comes about. */
  note?: string;
}

const TITLES = new Map([
  ['gst_no', 'GST No.'],
  ['pan_no', 'PAN No.'],
  ['gst', 'GST'],
]);

export const getShowableTitle = (key: string) =>
  /GST|Subscription Plan/.test(key) ? key : (TITLES.get(key) ?? startCase(replaceUnderScore(key)));

function addressRows(key: string, place?: CustomerAddress | null): DetailRow[] {
  const parts = [
    place?.address,
    withOneCapital(place?.city ?? ''),
    withOneCapital(place?.state ?? ''),
    place?.zip,
  ];
  return parts.every(Boolean) ? [{ key, value: parts.join(', ') }] : [];
}

export function getBillingRows(customer: ZohoCustomer): DetailRow[] {
  const taxKey = customer.customer_sub_type === 'business' ? 'gst_no' : 'pan_no';
  return [
    { key: 'account_type', value: withOneCapital(customer.customer_sub_type ?? '') },
    { key: taxKey, value: customer[taxKey] },
    { key: 'contact_name', value: getContactName(customer) },
    { key: 'contact_email', value: customer.email },
    { key: 'contact_number', value: customer.mobile },
    { key: 'bill_to', value: customer.company_name },
    ...addressRows('billing_address', customer.billing_address),
    ...addressRows('shipping_address', customer.shipping_address),
  ];
}

function getPlan({ item_custom_fields: fields }: EstimateLine) {
  const plan = fields?.find(({ api_name }) => api_name === 'cf_subscription_plan');
  return plan?.value_formatted || plan?.value;
}

export function getSubscriptionRows(estimate: RenewalEstimate, isGenset: boolean): DetailRow[] {
  const items = dropNulls(estimate.line_items) ?? [];
  const [first] = items;
  const symbol = estimate.currency_symbol ?? '';
  const rate = `${symbol} ${first?.rate ?? ''}`;
  const hasOneRate = items.every((item) => item.rate === first?.rate);
  const plans = new Set(items.map(getPlan));
  const [plan] = plans.size === 1 ? plans : [];
  return [
    { key: isGenset ? 'selected_gensets' : 'selected_vehicles', value: String(items.length) },
    {
      key: plan ? `Subscription Plan (${plan})` : 'Subscription Plan',
      value: hasOneRate ? `${rate} / ${isGenset ? 'genset' : 'vehicle'}` : '--',
    },
    {
      key: 'subtotal',
      value: `${symbol} ${estimate.sub_total ?? ''}`,
      note: hasOneRate ? `(${rate} * ${items.length})` : undefined,
    },
    {
      key: 'GST Amount',
      value: getAmountWithCurrency(Number(estimate.tax_total ?? estimate.bcy_tax_total ?? 0), symbol),
      note: `(${first?.tax_percentage ?? ''}% GST)`,
    },
  ];
}
