/*
 * Asks the backend for the uptime filters, sending the account's manufacturer and `isCE` flag as
 * the configuration holds them at the time of the call.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { ifAny } from '@/core/http/query';

type UptimeFiltersAnswer = ResponseEnvelope<{ filters?: Record<string, unknown> }>;

export async function getUptimeFiltersAPI(signal?: AbortSignal) {
  const { account, accountConfig } = getConfig();
  const manufacturer = account?.manufacturer;
  // A manufacturer that is neither a text nor a list goes out as null, and an answer without a
  // result gives undefined.
  return (
    await getOwn<UptimeFiltersAnswer>(
      'uptime/get_filters',
      {
        isCE: Boolean(accountConfig?.isCE),
        manufacturer:
          typeof manufacturer === 'string' || Array.isArray(manufacturer) ? ifAny(manufacturer) : null,
      },
      { without: 'account', signal },
    )
  ).result?.filters;
}
