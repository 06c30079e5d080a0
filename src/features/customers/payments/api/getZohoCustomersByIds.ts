import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, ifAny, withQuery } from '@/core/http/query';
import type { CustomerQuery, ZohoCustomer } from '../types';

export async function getZohoCustomersByIdsAPI(
  query: CustomerQuery,
  signal?: AbortSignal,
): Promise<ZohoCustomer[]> {
  const { baseUrl, token } = getConfig();
  const url = withQuery(`${baseUrl}account/zoho/customers/getbyids?`, {
    ids: ifAny(query.customerIds),
    internal: flag(query.internal),
    contact_persons: flag(query.contact_persons),
  });
  return (
    requireSuccess(await httpGet<ResponseEnvelope<ZohoCustomer[] | null>>(url, { token, signal })).result ??
    []
  );
}
