/*
 * Posts a judgement on an event or on its probable variation; the two calls differ only in the
 * path before the id.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';

interface Judgement {
  alertId: string;
  body: { is_ignored: boolean; reason: string };
}

async function send(path: string, { alertId, body }: Judgement) {
  // Without an id the path would name no event. As `send` is async, this reaches the caller as a
  // rejection.
  if (!alertId) throw 'No alertId Found!';
  return postOwn<ResponseEnvelope>(path + pathOf`${alertId}/ignore`, body);
}

export const ignoreAlertAPI = (judgement: Judgement) => send('v2/alertlog/', judgement);

export const ignoreProbableVariationAPI = (judgement: Judgement) =>
  send('v2/alertlog/probablevariation/', judgement);
