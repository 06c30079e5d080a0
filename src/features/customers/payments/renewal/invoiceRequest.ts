import { buildConfig } from '@/core/env/buildConfig';
import { getBillingFields } from '@/features/customers/subscriptions/billingCustomer';
import { getItemId } from '@/features/customers/subscriptions/subscriptionItem';
import type { RaiseInvoicePayload, SubscriptionItem } from '@/features/customers/subscriptions/types';
import { withOneCapital } from '@/ui/text/textCase';
import { type Cycle, getNextCycle } from './getNextCycle';

/** There the app numbers estimates itself, and leaves the billing system's own numbers alone. */
const isTestDeployment = buildConfig.BASE_URL === buildConfig.TEST_DEPLOYMENT_URL;

export interface RaiseInvoiceRequest {
  items: ({ id: string; deviceImeiOnlyForError: string } & Cycle)[];
  subscription_type: string;
  salesperson_name: string;
  salesperson_id: string;
  proforma: 'true';
  payment_terms: number;
  region: string;
  sales_channel: string;
  target_type: string;
  accountDisplayName?: string;
  accountId: string;
  invoice_number?: string;
}

export function getTargetType(item: SubscriptionItem | undefined, isGenset = false) {
  if (isGenset) return 'Gensets';
  const operation = item?.account?.operations_types?.[0]?.toLowerCase() ?? '';
  if (/construction|other/.test(operation)) return 'Off-Highway';
  return operation.includes('bus') ? 'Bus' : 'Truck';
}

/** Such as "K3F/9QA/417". */
export function getRandomInvoiceString(): string {
  const below = (limit: number) => Math.floor(Math.random() * limit);
  const group = () =>
    below(36 ** 3)
      .toString(36)
      .padStart(3, '0')
      .toUpperCase();
  return `${group()}/${group()}/${below(10_000)}`;
}

interface Renewal {
  list: readonly SubscriptionItem[];
  selectedIds: readonly string[];
  accountId: string;
  isGenset: boolean;
}

/** The first selected subscription speaks for the customer. One without a plan is left out. */
export function getInvoiceRequest({ list, selectedIds, accountId, isGenset }: Renewal): RaiseInvoicePayload {
  const rows = new Map(list.map((item) => [getItemId(item), item]));
  const first = rows.get(selectedIds[0]);
  const account = first?.account;
  const { payment_terms, ids } = getBillingFields(account);
  const salesUserId = account?.sales_users?.[0] || buildConfig.DEFAULT_SALESPERSON_ID;

  const body: RaiseInvoiceRequest = {
    items: selectedIds.flatMap((id) => {
      const row = rows.get(id);
      if (!row?.plan_infos?.length) return [];
      return { id, deviceImeiOnlyForError: row.device_imei ?? '', ...getNextCycle(row, true, true) };
    }),
    subscription_type: 'Subscription - Renew',
    salesperson_name: '',
    salesperson_id: salesUserId,
    proforma: 'true',
    payment_terms,
    region: 'India',
    sales_channel: first?.zoho_sales_channel || withOneCapital(account?.type || 'direct'),
    target_type: first?.zoho_target_type || getTargetType(first, isGenset),
    accountDisplayName: account?.display_name ?? undefined,
    accountId,
    ...(isTestDeployment && { invoice_number: getRandomInvoiceString() }),
  };
  return {
    body,
    accountId: first?.account_id || accountId,
    salesUserId,
    queryParams: {
      ...ids,
      proforma: true,
      send: true,
      ignore_auto_number_generation: isTestDeployment,
    },
  };
}
