import { useState } from 'react';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import { useLookUp } from '@/core/shared/useLookUp';
import { getUnverifiedDriverArtifactUrl } from '@/features/data/drivers/api/artefacts';

/** The address of a sighting's first picture; the others aren't asked for. */
export function useUnverifiedDriverImages(unverifiedDriver: UnverifiedDriverRecord | null | undefined) {
  const driverId = unverifiedDriver?.id ?? '';
  const reference = unverifiedDriver?.images?.[0] ?? '';
  const [attempt, setAttempt] = useState(0);
  const key = reference ? `${driverId} ${reference} ${attempt}` : undefined;
  const { value, isLoading } = useLookUp<string | undefined>(key, async (show, signal) => {
    const [, bucketName = 'quelmar', artefactKey = ''] = /^(?:([^|]+)\|)?(.*)$/.exec(reference) ?? [];
    show(await getUnverifiedDriverArtifactUrl({ driverId, bucketName, artefactKey, signal }));
  });
  const [brokenKey, setBrokenKey] = useState<string>();
  const url = key === brokenKey ? undefined : value;
  return {
    loading: isLoading,
    outputUrls: url ? [url] : [],
    /** For a picture that can't be loaded from its address. */
    onError: () => setBrokenKey(key),
    /** Given after a failure only. */
    onTryAgain: reference && !url && !isLoading ? () => setAttempt(attempt + 1) : undefined,
  };
}
