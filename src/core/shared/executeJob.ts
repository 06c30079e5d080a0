import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { Headers } from '@/core/http/headers';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';

export interface JobDefinition {
  account_id?: string;
  queueName?: string;
  [field: string]: unknown;
}

interface ExecuteJobOptions extends ConfigOverrides {
  body: JobDefinition;
  fileType?: string;
  /** The job belongs to no account. */
  noAccount?: boolean;
  headers?: Headers;
  debug?: boolean;
  /** In place of the base URL, below which it must lie: the request carries the token. */
  defUrl?: string;
}

/** Starts a job of the back end. The account goes out twice, as the back end expects. */
export async function executeJobAPI({
  body,
  fileType,
  noAccount = false,
  headers,
  debug,
  defUrl,
  ...overrides
}: ExecuteJobOptions) {
  const { baseUrl, token, accountId } = getConfig(overrides);
  if (defUrl && !defUrl.startsWith(getConfig().baseUrl))
    throw new Error('A job can be sent only to our own back end.');
  const query = [
    !noAccount && body.account_id && `&acc_id=${encodeURIComponent(body.account_id)}&`,
    debug === true && '&debug=true',
    fileType && `&file_type=${encodeURIComponent(fileType)}`,
    body.queueName && `&queue_name=${encodeURIComponent(body.queueName)}`,
  ];
  const url = `${defUrl || baseUrl}job/execute?${query.filter(Boolean).join('')}`;
  const answer = await httpPost<ResponseEnvelope>(url, {
    token,
    accountId: noAccount ? undefined : accountId,
    body,
    headers,
    timeout: WAIT_LIMIT,
  });
  return requireSuccess(answer);
}
