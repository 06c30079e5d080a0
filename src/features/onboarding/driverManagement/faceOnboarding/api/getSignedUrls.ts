import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';

/** The addresses to put the pictures and the video at, by object name. */
export type SignedUrls = Partial<Record<'img' | 'vid', Record<string, string> | null>>;

export const getSignedUrls = (driverId: string, accountId: string) =>
  getOwn<ResponseEnvelope<SignedUrls | null>>(
    pathOf`driver/${driverId}/onboarding/urls`,
    {},
    { as: { accountId }, retryCount: 5, takesRefusal: true },
  );
