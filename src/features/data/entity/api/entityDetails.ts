import { getConfig, setConfig } from '@/core/config/configStore';
import { isSessionExpired, type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { httpGet } from '@/core/http/httpGet';
import { WAIT_LIMIT } from '@/core/http/limits';
import { pathOf } from '@/core/http/pathOf';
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
  const request = { accountId, signal, timeout: WAIT_LIMIT };
  // A link needs no session.
  const answer = await httpGet<EntityAnswer>(url, { ...request, token: token || undefined });
  if (!isSessionExpired(answer)) return requireSuccess(answer);

  // The link's own token still stands when the user's session doesn't.
  setConfig({ token: null });
  return requireSuccess(await httpGet<EntityAnswer>(url, request));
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
  const path = pathOf`entity/details/${entityType}/${entityId}?`;
  return getOwn<EntityAnswer>(showDriverName ? `${path}show_driver_name=true` : path, {}, { signal });
}
