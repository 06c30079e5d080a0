/*
 * Moves the map so that the phone and the current vehicle are both in view. A press collects the
 * two positions, turns them into one region and animates the shared map to it. It also sets the
 * changed-region flag that FollowVehicle reads, so the next live position doesn't undo the fit.
 */
import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { widenRegion } from '@/core/geo/regions';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { getCurrentPosition } from '@/features/maps/baseMap/getCurrentPosition';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { getUserCurrentLocation } from '@/features/shared/location/position';
import { useTranslation } from '@/i18n';
import { MapAction } from '@/ui/map/MapAction';

/** Shows the phone and the vehicle together. */
export function FitUserLocationButton() {
  const { t } = useTranslation();
  const { mapRef } = useMapLayout();
  const { setRegionChanged } = useChangeRegion();
  const { isHistory, isNearbyVehicles } = useMapOverlays();
  if (isHistory || isNearbyVehicles) return null;

  const fitBoth = async () => {
    // A failed lookup becomes undefined, so the press ends at the check below with map and flag
    // untouched.
    const phone = await getUserCurrentLocation().catch(() => undefined);
    const vehicle = getCurrentPosition();
    const region = phone && vehicle && getRegionForCoordinates([phone, vehicle]);
    if (!region) return;
    // Set once a region is certain; set earlier, a press without a result would stop the
    // following.
    setRegionChanged(true);
    mapRef.current?.animateToRegion(widenRegion(region, 1.5));
  };
  return (
    <MapAction
      icon="fit-to-page-outline"
      accessibilityLabel={t('Show me and the vehicle')}
      position={{ top: 60, right: 7 }}
      onPress={fitBoth}
    />
  );
}
