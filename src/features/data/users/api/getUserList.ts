import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, withQuery } from '@/core/http/query';
import type { UserRecord } from '@/core/records/user';

interface UserListOptions {
  pnum?: number;
  psize?: number;
  /** "*" asks for everybody. */
  query?: string;
  /** The operator's staff beside the account's own people. */
  marsolvUsers?: boolean;
  /** The operator's staff alone. */
  isMarsolvUser?: boolean;
  isEnabled?: boolean;
  /** The current one unless given. */
  accountId?: string | null;
  dontSendAccountId?: boolean;
  signal?: AbortSignal;
}

interface UserListAnswer extends ResponseEnvelope {
  users?: UserRecord[];
}

export async function getUserListAPI(options: UserListOptions = {}): Promise<UserListAnswer> {
  const { pnum = 1, psize = 50, query, dontSendAccountId, signal } = options;
  const { baseUrl, token, accountId: currentAccountId } = getConfig();
  const url = withQuery(`${baseUrl}v2/user/list`, {
    pnum,
    psize,
    query,
    marsolv_users: flag(options.marsolvUsers),
    is_marsolv_user: flag(options.isMarsolvUser),
    is_enabled: flag(options.isEnabled),
  });
  const accountId = dontSendAccountId ? undefined : options.accountId || currentAccountId;
  return requireSuccess(await httpGet<UserListAnswer>(url, { token, accountId, signal }));
}
