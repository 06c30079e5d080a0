import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { AccountConfig } from '@/core/records/account';

/** Of the account that the user works in. */
export async function getAccountConfigAPI(signal?: AbortSignal) {
  const { baseUrl, token, accountId } = getConfig();
  const url = baseUrl + pathOf`alertconfigV2/account/${String(accountId)}/all?data_export_config=true`;
  return requireSuccess(await httpGet<ResponseEnvelope<AccountConfig>>(url, { token, accountId, signal }));
}
