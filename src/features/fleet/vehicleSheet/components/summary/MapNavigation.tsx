/*
 * Draws a directions button whose press opens the phone's maps at the vehicle's last stored
 * position.
 */
import { openLocationInMaps } from '@/core/geo/openLocationInMaps';
import { toCoordinateOfFix } from '@/core/geo/toCoordinate';
import { getCurrentVehicle } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { MapAction } from '@/ui/map/MapAction';
import { useAppTheme } from '@/ui/theme/useAppTheme';

function openMapNavigation(): void {
  // Read at the press, not at render, so the button needs no subscription to the vehicle and still
  // uses its newest fix. With no vehicle in focus these fields are undefined.
  const { last_state, tagged, tag, plate } = getCurrentVehicle() ?? {};
  openLocationInMaps(toCoordinateOfFix(last_state?.loc), tagged || tag || plate);
}

/** Has the phone's maps lead to the vehicle in focus. */
export function MapNavigation() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <MapAction
      icon="directions"
      size={30}
      color={colors.primary}
      accessibilityLabel={t('Directions')}
      onPress={openMapNavigation}
    />
  );
}
