import { getConfig, setConfig } from '@/core/config/configStore';
import { isSessionExpired, type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { EntityRecord } from '../types';

type EntityAnswer = ResponseEnvelope<EntityRecord>;

const ILLEGAL_IN_QUERY = /[^\w\-.~!$&'()*+,;=:@/?%]/gu;

/** The token of a link is encoded already; only what could not stand in an address is escaped. */
const escapeTempToken = (token: string) => token.replace(ILLEGAL_IN_QUERY, encodeURIComponent);

export async function getEntityDetailsByTokenAPI({
  tempToken,
  isOrtex,
  signal,
}: {
  tempToken: string;
  isOrtex?: boolean;
  signal?: AbortSignal;
}): Promise<EntityAnswer> {
  const { baseUrl, token, accountId } = getConfig();
  const url = `${baseUrl}entity/details?temp_token=${escapeTempToken(tempToken)}${isOrtex ? '&is_ortex=true' : ''}`;
  // A link needs no session.
  const answer = await httpGet<EntityAnswer>(url, {
    token: token || undefined,
    accountId,
    signal,
    timeout: WAIT_LIMIT,
  });
  if (!isSessionExpired(answer)) return requireSuccess(answer);

  // The link's own token still stands when the user's session doesn't.
  setConfig({ token: null });
  return requireSuccess(await httpGet<EntityAnswer>(url, { accountId, signal, timeout: WAIT_LIMIT }));
}

export async function getEntityDetailsAPI({
  entityType,
  entityId,
  showDriverName,
  signal,
}: {
  entityType: string;
  entityId: string;
  showDriverName?: boolean;
  signal?: AbortSignal;
}): Promise<EntityAnswer> {
  const { baseUrl, token, accountId } = getConfig();
  const path = `entity/details/${encodeURIComponent(entityType)}/${encodeURIComponent(entityId)}?`;
  const url = showDriverName ? `${baseUrl}${path}show_driver_name=true` : `${baseUrl}${path}`;
  return requireSuccess(await httpGet<EntityAnswer>(url, { token, accountId, signal }));
}
