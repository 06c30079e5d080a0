import { putFile } from '@/core/http/putFile';
import { onSessionEnd } from '@/core/http/sessionEra';
import { fromBase64 } from '@/platform/camera/base64';
import type { UploadOptions } from '@/platform/uploads/types';
import { getSignedUrls, type SignedUrls } from './api/getSignedUrls';
import type { OnboardingObjectKey } from './objectKeys';

interface Target {
  name: OnboardingObjectKey;
}

let signedUrls: SignedUrls | undefined;
let latestRequest: unknown;

onSessionEnd(() => {
  signedUrls = undefined;
});

function findUrl(kind: keyof SignedUrls, name: OnboardingObjectKey): string {
  if (!signedUrls) throw new Error('Signed URLs not initialized');
  const url = signedUrls[kind]?.[name];
  if (!url) throw new Error('URL not found');
  return url;
}

const uploadFrameToS3 = (url: string, base64: string) => putFile(url, fromBase64(base64));

/** Holds the signed addresses of one driver's onboarding, and uploads to them. */
export const uploadManager = {
  /** Never rejects: without addresses, the uploads do. */
  async initialize(driverId: string, accountId: string): Promise<void> {
    const request = getSignedUrls(driverId, accountId);
    latestRequest = request;
    try {
      const answer = await request;
      // With its retries a request can outlast its screen, and must not take the next driver's addresses away.
      if (request === latestRequest) signedUrls = answer?.result ?? undefined;
    } catch {
      // Only a cancellation rejects, and that changes nothing.
    }
  },

  async uploadFrame(base64: string, { name }: Target): Promise<void> {
    await uploadFrameToS3(findUrl('img', name), base64);
  },

  async uploadVideo(uri: string, { name }: Target, onProgress?: UploadOptions['onProgress']): Promise<void> {
    await putFile(findUrl('vid', name), { uri }, { onProgress });
  },
};
