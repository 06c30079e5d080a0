import { getOTV } from '@/core/access/territory';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import type { AccessTypes } from '../state/user';

interface AccessTypesAnswer extends ResponseEnvelope {
  types?: AccessTypes;
}

export async function getUserAccessTypesAPI(session: {
  token: string | null;
  baseUrl?: string;
}): Promise<AccessTypesAnswer> {
  if (!session.token) throw new Error('Please provide correct token');
  // Only accounts that have other-territory vehicles say that they don't mean those.
  return getOwn<AccessTypesAnswer>(
    'v2/user/typesAndRoles?',
    {
      otv_tab: getOTV().isOTVAvailable ? false : undefined,
    },
    { as: session, without: 'account' },
  );
}
