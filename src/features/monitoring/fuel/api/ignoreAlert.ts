/*
 * Posts whether an alert or a probable variation is to be ignored, and why; both calls share one
 * sender and differ only in the path before the id.
 */
import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';

interface Judgement {
  alertId: string;
  body: { is_ignored: boolean; reason: string };
}

async function send(path: string, { alertId, body }: Judgement) {
  // Without an id the path would name no alert, so this rejects before any request, with a plain
  // string and not an Error.
  if (!alertId) throw 'No alertId Found!';
  const { baseUrl, token, accountId } = getConfig();
  const url = baseUrl + path + pathOf`${alertId}/ignore?`;
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { token, accountId, body }));
}

export const ignoreAlertAPI = (judgement: Judgement) => send('v2/alertlog/', judgement);

export const ignoreProbableVariationAPI = (judgement: Judgement) =>
  send('v2/alertlog/probablevariation/', judgement);
