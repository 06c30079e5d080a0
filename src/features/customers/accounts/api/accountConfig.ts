import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { AccountConfig } from '@/core/records/account';

/** Of the account that the user works in, unless another is named. */
export async function getAccountConfigAPI(named: { accountId?: string; signal?: AbortSignal } = {}) {
  const { accountId } = getConfig(named);
  return getOwn<ResponseEnvelope<AccountConfig>>(
    pathOf`alertconfigV2/account/${String(accountId)}/all?data_export_config=true`,
    {},
    { as: { accountId }, signal: named.signal },
  );
}
