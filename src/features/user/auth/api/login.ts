import { getConfig } from '@/core/config/configStore';
import { WAIT_LIMIT } from '@/core/http/limits';
import { postOwn } from '@/core/http/postOwn';
import type { LoginAnswer, LoginRequest, OtpLoginRequest } from '../types';
import { getPartnerQuery } from './partnerQuery';
import { storeSession } from './storeSession';

export async function loginAPI({ username, pwd, ...flags }: LoginRequest): Promise<LoginAnswer> {
  const { baseUrl } = getConfig();
  const answer = await postOwn<LoginAnswer>(
    `v2/user/login?${getPartnerQuery(flags)}`,
    { username, pwd },
    { without: 'session', timeout: WAIT_LIMIT },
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
  const body = { phone, country_code: countryCode.replace('+', ''), otp };
  const answer = await postOwn<LoginAnswer>(`v2/user/loginwithotp?${getPartnerQuery(flags)}`, body, {
    without: 'session',
    timeout: WAIT_LIMIT,
  });
  await storeSession({ ...answer, baseUrl });
  return answer;
}
