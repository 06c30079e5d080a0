import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';

interface Answer extends ResponseEnvelope {
  data?: { signin_url?: string } | null;
  message?: string | null;
}

/** The answer comes back whatever its code. */
export async function getEldSigninUrlAPI() {
  const { account, accountId } = getConfig();
  // Whoever has only their own account never chooses one: they have nothing but its id.
  const id = account?.id || account?.accountId || accountId;
  if (!id) throw new Error('No account is selected');
  return getOwn<Answer>(pathOf`eld/account/${id}/user/sso`, {}, { without: 'account', takesRefusal: true });
}
