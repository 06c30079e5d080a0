import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import { putFile } from '@/core/http/putFile';
import { PATIENCE } from './patience';

/** An upload address for each object path. */
type PresignedUrlMap = Record<string, string | undefined>;

interface UrlRequest {
  artifacts?: readonly string[];
  deviceType?: string;
  artifactType?: string;
}

/** The back end wants the slashes of a path as they are. */
const encodePath = (path: string) => path.split('/').map(encodeURIComponent).join('/');

export async function getS3PresignedUrls({ artifacts, deviceType, artifactType }: UrlRequest) {
  if (!artifacts || !deviceType || !artifactType) throw new Error('Invalid parameters');
  const query = [
    `device_type=${encodeURIComponent(deviceType)}`,
    `artifacts=${artifacts.map(encodePath).join(',')}`,
    `artifact_type=${encodeURIComponent(artifactType)}`,
  ].join('&');
  const answer = await postOwn<ResponseEnvelope<PresignedUrlMap | null>>(
    `file/upload?${query}`,
    {},
    { without: 'account', timeout: PATIENCE },
  );
  return answer.result ?? {};
}

export async function uploadImageTourl(url: string | undefined, fileUri: string | undefined): Promise<void> {
  if (!url || !fileUri) throw new Error('Invalid url or fileUri');
  await putFile(url, { uri: fileUri }, { contentType: 'application/octet-stream' });
}

/** Stores each file under its place in the list, one after another. False when the back end named no address at all. */
export async function uploadPhotos(
  uris: readonly (string | undefined)[],
  folder: string,
  deviceType: string,
): Promise<boolean> {
  const files = uris.flatMap((uri, place) => (uri ? { uri, path: `${folder}/${place}.jpg` } : []));
  const artifacts = files.map(({ path }) => path);
  const urls = await getS3PresignedUrls({ artifacts, deviceType, artifactType: 'jpg' });
  if (Object.keys(urls).length === 0) return false;
  for (const { uri, path } of files) await uploadImageTourl(urls[path], uri);
  return true;
}
