import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';

const TIMEOUT = 30_000;

/** Has the back end learn the face from what was uploaded. Rejects unless it has begun to. */
export async function startDriverFrOnboarding({
  driverId,
  accountId,
}: {
  driverId: string;
  accountId: string | null | undefined;
}): Promise<void> {
  await postOwn<ResponseEnvelope>(
    pathOf`driver/${driverId}/onboarding/start`,
    { acc_id: accountId },
    { as: { accountId }, timeout: TIMEOUT },
  );
}
