import { useStateAtPath } from '@/core/store/useStateAtPath';
import { Polyline } from '@/platform/map';

const WIDTH = 4;

/** All of the track. It doesn't read the replay's position, so playback never redraws it. */
export function TrackPolyline() {
  const path = useStateAtPath('locationHistory.path');
  return path?.length ? <Polyline coordinates={path} strokeColor="#777" strokeWidth={WIDTH} /> : null;
}

/** The part of the track that lies behind the marker. */
export function ActivePolyline({ isSatellite }: { isSatellite?: boolean }) {
  const path = useStateAtPath('locationHistory.path');
  const currentIndex = useStateAtPath('locationHistory.currentIndex');
  const travelled = path?.slice(0, Math.max(0, currentIndex ?? path.length));
  if (!travelled?.length) return null;
  return (
    <Polyline
      coordinates={travelled}
      strokeColor={isSatellite ? '#FFFFFF' : '#55a75b'}
      strokeWidth={WIDTH}
      zIndex={10}
    />
  );
}
