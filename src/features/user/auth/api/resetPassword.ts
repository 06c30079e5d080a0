import { buildConfig } from '@/core/env/buildConfig';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { ResetPasswordRequest } from '../types';
import { getPartnerQuery } from './partnerQuery';

/** Passwords are reset by the build's own back end, whatever region is chosen. */
export async function resetPassword({ username, ...flags }: ResetPasswordRequest): Promise<void> {
  const host = buildConfig.BASE_URL.replace(/\/$/, '');
  const query = `username=${encodeURIComponent(username)}${getPartnerQuery(flags)}`;
  requireSuccess(
    await httpPost<ResponseEnvelope>(`${host}/v2/user/forgotpassword?${query}`, { timeout: WAIT_LIMIT }),
  );
}
