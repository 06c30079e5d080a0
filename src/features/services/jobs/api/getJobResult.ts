import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { JobAnswer } from '../types';

export async function getJobResultAPI(jobId: string, overrides?: ConfigOverrides) {
  const { baseUrl, token, accountId } = getConfig(overrides);
  return requireSuccess(
    await httpGet<JobAnswer>(baseUrl + pathOf`job/${jobId}/result?`, { token, accountId }),
  );
}
