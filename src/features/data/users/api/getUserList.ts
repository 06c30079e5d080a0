import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag } from '@/core/http/query';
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
  const parameters = {
    pnum,
    psize,
    query,
    marsolv_users: flag(options.marsolvUsers),
    is_marsolv_user: flag(options.isMarsolvUser),
    is_enabled: flag(options.isEnabled),
  };
  return getOwn<UserListAnswer>('v2/user/list', parameters, {
    as: { accountId: options.accountId || undefined },
    without: dontSendAccountId ? 'account' : undefined,
    signal,
  });
}
