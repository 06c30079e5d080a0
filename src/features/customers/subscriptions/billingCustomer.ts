import type { AccountRecord } from '@/core/records/account';
import type { SubscriptionItem } from './types';

/** The id of an account's billing customer, from its `zoho_customers`: a list of ids or a single one. */
export function getBillingCustomerId(customers: AccountRecord['zoho_customers']): string | undefined {
  const id = Array.isArray(customers) ? customers[0] : customers;
  return typeof id === 'string' && id ? id : undefined;
}

/** How a request for an estimate names the billing customer of a subscription's account. */
export function getBillingFields(account: SubscriptionItem['account']) {
  const customer = account?.zoho_customers_info?.[0];
  return {
    payment_terms: customer?.payment_terms ?? 0,
    ids: {
      customer_id: getBillingCustomerId(account?.zoho_customers) ?? '',
      contact_person_id: customer?.contact_persons?.[0]?.contact_person_id ?? '',
    },
  };
}
