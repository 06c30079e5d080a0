import { getConfig } from '@/core/config/configStore';
import { NoAnswerError, type ResponseEnvelope } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import type { CheckinRequest, CheckinResult } from '../types';

/** Begins or ends a visit. Any code from 200 to 299 is a success. */
export async function checkinApi({
  type = 'checkin',
  accountId,
  userId,
  body,
  ...overrides
}: CheckinRequest) {
  const { baseUrl, token } = getConfig({ baseUrl: overrides.baseUrl, token: overrides.token });
  const url = baseUrl + pathOf`account/${accountId}/user/${userId}/${type}?`;
  const answer = await httpPost<ResponseEnvelope<CheckinResult | null> | undefined>(url, { token, body });
  if (!answer) throw new NoAnswerError();
  const code = Number(answer.status?.code);
  if (code >= 200 && code < 300) return answer.result ?? null;
  throw answer;
}
