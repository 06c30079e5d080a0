import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';

const TIMEOUT = 30_000;

/** Has the back end learn the face from what was uploaded. Rejects unless it has begun to. */
export async function startDriverFrOnboarding({
  driverId,
  accountId,
}: {
  driverId: string;
  accountId: string | null | undefined;
}): Promise<void> {
  const { baseUrl, token } = getConfig();
  const url = baseUrl + pathOf`driver/${driverId}/onboarding/start?`;
  requireSuccess(
    await httpPost<ResponseEnvelope>(url, {
      token,
      accountId,
      body: { acc_id: accountId },
      timeout: TIMEOUT,
    }),
  );
}
