import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny } from '@/core/http/query';
import type { CustomerQuery, ZohoCustomer } from '../types';

interface CustomerAnswer extends Omit<ZohoCustomer, 'mobile'> {
  mobile?: string | number | null;
}

export async function getZohoCustomersByIdsAPI(
  query: CustomerQuery,
  signal?: AbortSignal,
): Promise<ZohoCustomer[]> {
  const { result } = await getOwn<ResponseEnvelope<CustomerAnswer[] | null>>(
    'account/zoho/customers/getbyids?',
    {
      ids: ifAny(query.customerIds),
      internal: flag(query.internal),
      contact_persons: flag(query.contact_persons),
    },
    { without: 'account', signal },
  );
  return (dropNulls(result) ?? []).map(({ mobile, ...customer }) => ({
    ...customer,
    mobile: String(mobile ?? ''),
  }));
}
