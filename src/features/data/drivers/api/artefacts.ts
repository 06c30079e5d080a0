import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import type { GetOptions } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { ArtefactAddress } from '../types';

type Artefact = ArtefactAddress & Pick<GetOptions, 'signal' | 'timeout' | 'accountId'>;

/** The address of a camera's picture or video. It leads to the object storage, which must not get the session token. */
export async function getDriverArtifacts({ driverId, bucketName, key, accountId, ...options }: Artefact) {
  return getOwn<ResponseEnvelope<string>>(
    pathOf`unverified_driver/${driverId}/artifact`,
    {
      bucket: bucketName,
      artefact_key: key,
    },
    { as: { accountId }, without: accountId ? undefined : 'account', ...options },
  );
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
  const { token, accountId } = getConfig(options);
  return getOwn<ResponseEnvelope<{ img?: Record<string, string> }>>(
    pathOf`driver/${options.driverId}/onboarding/artefacts`,
    {
      acc_id: accountId,
      token,
    },
    { as: options, without: 'session', signal: options.signal },
  );
}
