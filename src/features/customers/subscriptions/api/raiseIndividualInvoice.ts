import { getConfig } from '@/core/config/configStore';
import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';
import type { RaiseInvoicePayload, RenewalEstimate } from '../types';

/** A refusal is thrown as `{ response, request }`: the answer, and the body that it refused. */
export async function raiseIndividualInvoice({ accountId, body, queryParams }: RaiseInvoicePayload) {
  const { baseUrl, token } = getConfig();
  const url = withQuery(baseUrl + pathOf`account/${accountId}/invoice/raise?`, queryParams);
  const answer = await httpPost<ResponseEnvelope<RenewalEstimate | null>>(url, {
    token,
    accountId,
    body,
    headers: { renewal: 'true' },
  });
  if (!isSuccess(answer)) throw { response: answer, request: body };
  return answer;
}
