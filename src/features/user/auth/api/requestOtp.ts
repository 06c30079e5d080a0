import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { OtpRequest } from '../types';
import { getPartnerQuery } from './partnerQuery';

/** Has a one-time code sent to a phone. */
export async function requestOtp({ phone_number, phone, country_code, appName, ...flags }: OtpRequest) {
  const url = `${getConfig().baseUrl}v2/user/verification/requestOtp?${getPartnerQuery(flags)}`;
  const answer = await httpPost<ResponseEnvelope>(url, {
    body: {
      phone_number,
      app_name: appName,
      ...(phone ? { phone } : {}),
      ...(country_code ? { country_code: country_code.replace('+', '') } : {}),
    },
    timeout: WAIT_LIMIT,
  });
  // Unlike the logins, this endpoint says yes with a number only.
  if (answer.status?.code !== 200) throw answer;
  return answer;
}
