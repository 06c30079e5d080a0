import { WAIT_LIMIT } from '@/core/http/limits';
import { pathOf } from '@/core/http/pathOf';
import type { JobPayload, JobResult } from '../types';
import { sendBillingRequest } from './sendBillingRequest';

export async function getPaymentJobResultAPI(payload: JobPayload) {
  const path = pathOf`job/${payload.jobId}/result`;
  const result = await sendBillingRequest<JobResult>(path, { timeout: WAIT_LIMIT }, payload);
  if (!result) throw new Error('The job has no result');
  return { result: Array.isArray(result) ? result : [] };
}
