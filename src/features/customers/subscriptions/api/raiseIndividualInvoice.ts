import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { withQuery } from '@/core/http/query';
import type { RaiseInvoicePayload, RenewalEstimate } from '../types';

/** A refusal is thrown as `{ response, request }`: the answer, and the body that it refused. */
export async function raiseIndividualInvoice({ accountId, body, queryParams }: RaiseInvoicePayload) {
  const answer = await postOwn<ResponseEnvelope<RenewalEstimate | null>>(
    withQuery(pathOf`account/${accountId}/invoice/raise?`, queryParams),
    body,
    { as: { accountId }, headers: { renewal: 'true' }, takesRefusal: true },
  );
  if (!isSuccess(answer)) throw { response: answer, request: body };
  return answer;
}
