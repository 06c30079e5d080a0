import type { ConfigOverrides } from '@/core/config/configStore';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { JobAnswer } from '../types';

export async function getJobResultAPI(jobId: string, overrides?: ConfigOverrides) {
  return getOwn<JobAnswer>(pathOf`job/${jobId}/result?`, {}, { as: overrides });
}
