import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { type GetOptions, httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';
import type { ArtefactAddress } from '../types';

type Artefact = ArtefactAddress & Pick<GetOptions, 'signal' | 'timeout' | 'accountId'>;

/** The address of a camera's picture or video. It leads to the object storage, which must not get the session token. */
export async function getDriverArtifacts({ driverId, bucketName, key, ...options }: Artefact) {
  const { baseUrl, token } = getConfig();
  const url = withQuery(baseUrl + pathOf`unverified_driver/${driverId}/artifact`, {
    bucket: bucketName,
    artefact_key: key,
  });
  return requireSuccess(await httpGet<ResponseEnvelope<string>>(url, { ...options, token }));
}

/** The same for a sighting's picture, which a list waits for: the request gives up after half a minute. */
export async function getUnverifiedDriverArtifactUrl({
  artefactKey,
  ...artefact
}: Omit<Artefact, 'key'> & { artefactKey: string }) {
  const { accountId } = getConfig();
  return (await getDriverArtifacts({ ...artefact, key: artefactKey, accountId, timeout: 30_000 })).result;
}

/** The address of the picture that a reference names: a bucket, "|" and a key. */
export async function getImageUrl(reference: string, driverId: string, signal?: AbortSignal) {
  const [bucketName = '', key = ''] = reference.split('|');
  return (await getDriverArtifacts({ driverId, bucketName, key, signal })).result;
}

/** The addresses of the photos that a driver's face onboarding took, by name. */
export async function getOnBoardingDriverImages(
  options: { driverId: string; signal?: AbortSignal } & Omit<ConfigOverrides, 'storage'>,
) {
  const { baseUrl, token, accountId } = getConfig(options);
  const url = withQuery(baseUrl + pathOf`driver/${options.driverId}/onboarding/artefacts`, {
    acc_id: accountId,
    token,
  });
  return requireSuccess(
    await httpGet<ResponseEnvelope<{ img?: Record<string, string> }>>(url, { signal: options.signal }),
  );
}
