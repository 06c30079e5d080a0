import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';

/** The addresses to put the pictures and the video at, by object name. */
export type SignedUrls = Partial<Record<'img' | 'vid', Record<string, string> | null>>;

export function getSignedUrls(driverId: string, accountId: string) {
  const { baseUrl, token } = getConfig();
  return httpGet<ResponseEnvelope<SignedUrls | null>>(baseUrl + pathOf`driver/${driverId}/onboarding/urls`, {
    token,
    accountId,
    retryCount: 5,
  });
}
