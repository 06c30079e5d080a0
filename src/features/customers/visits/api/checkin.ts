import { NoAnswerError, type ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import type { CheckinRequest, CheckinResult } from '../types';

/** Begins or ends a visit. Any code from 200 to 299 is a success. */
export async function checkinApi({
  type = 'checkin',
  accountId,
  userId,
  body,
  ...overrides
}: CheckinRequest) {
  const answer = await postOwn<ResponseEnvelope<CheckinResult | null> | undefined>(
    pathOf`account/${accountId}/user/${userId}/${type}`,
    body,
    { as: { baseUrl: overrides.baseUrl, token: overrides.token }, without: 'account', takesRefusal: true },
  );
  if (!answer) throw new NoAnswerError();
  const code = Number(answer.status?.code);
  if (code >= 200 && code < 300) return answer.result ?? null;
  throw answer;
}
