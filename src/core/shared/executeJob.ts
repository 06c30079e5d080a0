import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { Headers } from '@/core/http/headers';
import { httpPost } from '@/core/http/httpPost';

export interface JobDefinition {
  account_id?: string;
  queueName?: string;
  [field: string]: unknown;
}

export interface ExecuteJobOptions extends ConfigOverrides {
  body: JobDefinition;
  fileType?: string;
  /** The job belongs to no account. */
  noAccount?: boolean;
  headers?: Headers;
}

/** Starts a job of the back end. The account goes out twice, as the back end expects. */
export async function executeJobAPI({
  body,
  fileType,
  noAccount = false,
  headers,
  ...overrides
}: ExecuteJobOptions) {
  const { baseUrl, token, accountId } = getConfig(overrides);
  const query = [
    !noAccount && body.account_id && `&acc_id=${encodeURIComponent(body.account_id)}&`,
    fileType && `&file_type=${encodeURIComponent(fileType)}`,
    body.queueName && `&queue_name=${encodeURIComponent(body.queueName)}`,
  ];
  const url = `${baseUrl}job/execute?${query.filter(Boolean).join('')}`;
  const answer = await httpPost<ResponseEnvelope>(url, {
    token,
    accountId: noAccount ? undefined : accountId,
    body,
    headers,
  });
  return requireSuccess(answer);
}
