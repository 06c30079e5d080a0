import type { ResponseEnvelope } from '@/core/http/envelope';
import { WAIT_LIMIT } from '@/core/http/limits';
import { postOwn } from '@/core/http/postOwn';
import type { OtpRequest } from '../types';
import { getPartnerQuery } from './partnerQuery';

/** Has a one-time code sent to a phone. */
export async function requestOtp({ phone_number, phone, country_code, appName, ...flags }: OtpRequest) {
  const answer = await postOwn<ResponseEnvelope>(
    `v2/user/verification/requestOtp?${getPartnerQuery(flags)}`,
    {
      phone_number,
      app_name: appName,
      ...(phone ? { phone } : {}),
      ...(country_code ? { country_code: country_code.replace('+', '') } : {}),
    },
    { without: 'session', timeout: WAIT_LIMIT, takesRefusal: true },
  );
  // Unlike the logins, this endpoint says yes with a number only.
  if (answer.status?.code !== 200) throw answer;
  return answer;
}
