import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { AccountConfig, NightDrivingConfig } from '@/core/records/account';

interface Submission {
  configs: readonly NightDrivingConfig[];
  account_id: string;
}

/** Answers with all rules of the account. */
export async function addAccountAlertConfigAPI({ body }: { body: Submission }) {
  return postOwn<ResponseEnvelope<AccountConfig>>('alertconfig/account/addV2', body);
}
