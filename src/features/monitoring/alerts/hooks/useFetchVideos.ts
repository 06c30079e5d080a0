import { useState } from 'react';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { useLookUp } from '@/core/shared/useLookUp';
import { useIsAmericanApi } from '@/core/store/selectors';
import { getDriverArtifacts } from '@/features/data/drivers/api/artefacts';
import type { Camera } from '../media/playback';
import { getArtefactKeys, type VideoAlert, type VideoPair, VOD_BUCKETS } from '../media/videoAlert';

const useVideoTelematicBucket = () => (useIsAmericanApi() ? VOD_BUCKETS.us : VOD_BUCKETS.india);

/** The addresses of an alert's two videos, or of neither. An equal alert fetches nothing: new ones would restart both. */
export function useFetchVideos(alert: VideoAlert, refresh = false, skip = false) {
  const bucketName = useVideoTelematicBucket();
  const isSignedIn = Boolean(useTokenInConfig());
  const keys = getArtefactKeys(alert);
  const driverId = alert.id || 'any';
  const isWanted = !skip && isSignedIn && keys.length > 0;

  const [attempt, setAttempt] = useState(0);

  const { value, isLoading } = useLookUp<VideoPair | 'failed'>(
    isWanted ? JSON.stringify([driverId, bucketName, keys, refresh, attempt]) : undefined,
    async (show, signal) => {
      async function findUrl(camera: Camera) {
        const key = keys.find((candidate) => candidate.includes(camera));
        return key && (await getDriverArtifacts({ driverId, bucketName, key, signal })).result;
      }
      async function findBoth() {
        const driver = await findUrl('driver');
        const road = await findUrl('road');
        if (driver && road) show({ driver, road });
      }
      await findBoth().catch(() => show('failed'));
    },
  );
  const hasFailed = value === 'failed';
  return {
    videos: hasFailed ? undefined : value,
    hasFailed,
    isLoading,
    fetchAgain: () => setAttempt(attempt + 1),
  };
}
