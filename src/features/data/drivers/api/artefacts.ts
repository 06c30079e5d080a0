import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';

interface Artefact {
  /** Any id serves, also "any". */
  driverId: string;
  bucketName: string;
  key: string;
  signal?: AbortSignal;
}

/** The address of a camera's picture or video. It leads to the object storage, which must not get the session token. */
export async function getDriverArtifacts({ driverId, bucketName, key, signal }: Artefact) {
  const { baseUrl, token } = getConfig();
  const url = withQuery(`${baseUrl}unverified_driver/${encodeURIComponent(driverId)}/artifact`, {
    bucket: bucketName,
    artefact_key: key,
  });
  return requireSuccess(await httpGet<ResponseEnvelope<string>>(url, { token, signal }));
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
  const url = withQuery(`${baseUrl}driver/${encodeURIComponent(options.driverId)}/onboarding/artefacts`, {
    acc_id: accountId,
    token,
  });
  return requireSuccess(
    await httpGet<ResponseEnvelope<{ img?: Record<string, string> }>>(url, { signal: options.signal }),
  );
}
