import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import type { AccountConfig, NightDrivingConfig } from '@/core/records/account';

interface Submission {
  configs: readonly NightDrivingConfig[];
  account_id: string;
}

/** Answers with all rules of the account. */
export async function addAccountAlertConfigAPI({ body }: { body: Submission }) {
  const { baseUrl, token, accountId } = getConfig();
  const url = `${baseUrl}alertconfig/account/addV2?`;
  return requireSuccess(await httpPost<ResponseEnvelope<AccountConfig>>(url, { token, accountId, body }));
}
