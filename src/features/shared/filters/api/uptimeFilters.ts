import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { ifAny, withQuery } from '@/core/http/query';

type UptimeFiltersAnswer = ResponseEnvelope<{ filters?: Record<string, unknown> }>;

export async function getUptimeFiltersAPI(signal?: AbortSignal) {
  const { baseUrl, token, account, accountConfig } = getConfig();
  const manufacturer = account?.manufacturer;
  const url = withQuery(`${baseUrl}uptime/get_filters`, {
    isCE: Boolean(accountConfig?.isCE),
    manufacturer:
      typeof manufacturer === 'string' || Array.isArray(manufacturer) ? ifAny(manufacturer) : null,
  });
  return requireSuccess(await httpGet<UptimeFiltersAnswer>(url, { token, signal })).result?.filters;
}
