import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { widenRegion } from '@/core/geo/regions';
import { getStoreValue } from '@/core/store/accessors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useTranslation } from '@/i18n';
import type { MapRef } from '@/platform/map/types';
import { MapAction } from '@/ui/map/MapAction';

/** Shows all of the track; the map then no longer follows the marker. */
export function FitToScreenButton({ mapRef }: { mapRef: MapRef }) {
  const { t } = useTranslation();
  const { mapHistoryVisible } = useMapHistoryState();
  const { setRegionChanged } = useChangeRegion();
  if (!mapHistoryVisible) return null;

  const fitTrack = () => {
    setRegionChanged(true);
    const region = getRegionForCoordinates(getStoreValue(null, 'locationHistory.path'));
    if (region) mapRef.current?.animateToRegion(widenRegion(region, 1.2));
  };
  return (
    <MapAction
      icon="fit-to-page-outline"
      accessibilityLabel={t('Show the whole track')}
      position={{ top: 105, right: 7 }}
      onPress={fitTrack}
    />
  );
}
