import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';

interface Answer extends ResponseEnvelope {
  data?: { signin_url?: string } | null;
  message?: string | null;
}

/** The answer comes back whatever its code. */
export async function getEldSigninUrlAPI() {
  const { baseUrl, token, account, accountId } = getConfig();
  // Whoever has only their own account never chooses one: they have nothing but its id.
  const id = account?.id || account?.accountId || accountId;
  if (!id) throw new Error('No account is selected');
  return httpGet<Answer>(baseUrl + pathOf`eld/account/${id}/user/sso`, { token });
}
