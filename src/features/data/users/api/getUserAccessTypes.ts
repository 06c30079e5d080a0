import { getOTV } from '@/core/access/territory';
import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';
import type { AccessTypes } from '../state/user';

interface AccessTypesAnswer extends ResponseEnvelope {
  types?: AccessTypes;
}

export async function getUserAccessTypesAPI(session: {
  token: string | null;
  baseUrl?: string;
}): Promise<AccessTypesAnswer> {
  const { token } = session;
  if (!token) throw new Error('Please provide correct token');
  const { baseUrl } = getConfig({ baseUrl: session.baseUrl });
  // Only accounts that have other-territory vehicles say that they don't mean those.
  const url = withQuery(`${baseUrl}v2/user/typesAndRoles?`, {
    otv_tab: getOTV().isOTVAvailable ? false : undefined,
  });
  return requireSuccess(await httpGet<AccessTypesAnswer>(url, { token }));
}
