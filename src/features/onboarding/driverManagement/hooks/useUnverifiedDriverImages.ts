import { useState } from 'react';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import { useLookUp } from '@/core/shared/useLookUp';
import { getUnverifiedDriverArtifactUrl } from '@/features/data/drivers/api/artefacts';

/** The address of a sighting's first picture; the others aren't asked for. */
export function useUnverifiedDriverImages(unverifiedDriver: UnverifiedDriverRecord | null | undefined) {
  const driverId = unverifiedDriver?.id ?? '';
  const reference = unverifiedDriver?.images?.[0] ?? '';
  const [attempt, setAttempt] = useState(0);
  const { value: url, isLoading } = useLookUp<string | undefined>(
    reference ? `${driverId} ${reference} ${attempt}` : undefined,
    async (show, signal) => {
      const [, bucketName = 'quelmar', artefactKey = ''] = /^(?:([^|]+)\|)?(.*)$/.exec(reference) ?? [];
      show(await getUnverifiedDriverArtifactUrl({ driverId, bucketName, artefactKey, signal }));
    },
  );
  return {
    loading: isLoading,
    outputUrls: url ? [url] : [],
    /** Given after a failed request only. */
    onTryAgain: reference && !url && !isLoading ? () => setAttempt(attempt + 1) : undefined,
  };
}
