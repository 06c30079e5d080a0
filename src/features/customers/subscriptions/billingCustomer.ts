import type { AccountRecord } from '@/core/records/account';

/** The id of an account's billing customer, from its `zoho_customers`: a list of ids or a single one. */
export function getBillingCustomerId(customers: AccountRecord['zoho_customers']): string | undefined {
  const id = Array.isArray(customers) ? customers[0] : customers;
  return typeof id === 'string' && id ? id : undefined;
}
