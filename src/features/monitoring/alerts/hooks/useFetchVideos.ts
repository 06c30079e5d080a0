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

  const { value: videos, isLoading } = useLookUp<VideoPair>(
    isWanted ? JSON.stringify([driverId, bucketName, keys, refresh]) : undefined,
    async (show, signal) => {
      async function findUrl(camera: Camera) {
        const key = keys.find((candidate) => candidate.includes(camera));
        return key && (await getDriverArtifacts({ driverId, bucketName, key, signal })).result;
      }
      const driver = await findUrl('driver');
      const road = await findUrl('road');
      if (driver && road) show({ driver, road });
    },
  );
  return { videos, isLoading };
}
