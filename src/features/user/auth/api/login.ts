import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { LoginAnswer, LoginRequest, OtpLoginRequest } from '../types';
import { getPartnerQuery } from './partnerQuery';
import { storeSession } from './storeSession';

export async function loginAPI({ username, pwd, ...flags }: LoginRequest): Promise<LoginAnswer> {
  const { baseUrl } = getConfig();
  const url = `${baseUrl}v2/user/login?${getPartnerQuery(flags)}`;
  const answer = requireSuccess(
    await httpPost<LoginAnswer>(url, { body: { username, pwd }, timeout: WAIT_LIMIT }),
  );
  await storeSession({ ...answer, accountId: answer.user?.accountId, baseUrl });
  return answer;
}

export async function loginUsingOtp({
  phone,
  countryCode,
  otp,
  ...flags
}: OtpLoginRequest): Promise<LoginAnswer> {
  if (!phone || !countryCode) throw new Error('Incorrect body parameter');
  const { baseUrl } = getConfig();
  const url = `${baseUrl}v2/user/loginwithotp?${getPartnerQuery(flags)}`;
  const body = { phone, country_code: countryCode.replace('+', ''), otp };
  const answer = requireSuccess(await httpPost<LoginAnswer>(url, { body, timeout: WAIT_LIMIT }));
  await storeSession({ ...answer, baseUrl });
  return answer;
}
