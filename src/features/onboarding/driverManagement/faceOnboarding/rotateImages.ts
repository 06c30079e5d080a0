import { sendRequest } from '@/core/http/client';
import { withinLimit } from '@/core/http/withinLimit';
import { rotateClockwise } from '@/platform/images';
import { imageKey } from './objectKeys';
import { uploadManager } from './uploadManager';

const DOWNLOAD_TIMEOUT = 30_000;

async function download(url: string): Promise<Uint8Array> {
  const { data } = await sendRequest<ArrayBuffer>({
    url,
    responseType: 'arraybuffer',
    timeout: DOWNLOAD_TIMEOUT,
  });
  return new Uint8Array(data);
}

/** Turns the stored pictures by a quarter. The addresses come in the order of the pictures' numbers. */
export async function rotateImagesInS3(
  imageUrls: readonly string[],
  accountId: string | null | undefined,
  driverId: string | null | undefined,
): Promise<{ success: boolean }> {
  try {
    if (imageUrls.length === 0 || !accountId || !driverId) throw new Error('Invalid input');
    const rotated = await Promise.all(imageUrls.map((url) => download(url).then(rotateClockwise)));
    await withinLimit(uploadManager.initialize(driverId, accountId));
    // All must have ended before a failure is told: the caller then shows what is stored.
    const uploads = await Promise.allSettled(
      rotated.map((base64, index) =>
        uploadManager.uploadFrame(base64, { name: imageKey(accountId, driverId, index + 1) }),
      ),
    );
    return { success: uploads.every(({ status }) => status === 'fulfilled') };
  } catch {
    return { success: false };
  }
}
