import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { AccountConfig } from '@/core/records/account';

/** Of the account that the user works in. */
export async function getAccountConfigAPI(signal?: AbortSignal) {
  const { accountId } = getConfig();
  return getOwn<ResponseEnvelope<AccountConfig>>(
    pathOf`alertconfigV2/account/${String(accountId)}/all?data_export_config=true`,
    {},
    { signal },
  );
}
