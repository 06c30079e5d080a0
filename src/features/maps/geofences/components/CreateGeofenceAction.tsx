import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { regionAround } from '@/core/geo/regions';
import { navigate } from '@/core/navigation/navigation';
import { getCurrentPosition } from '@/features/maps/baseMap/getCurrentPosition';
import { useTranslation } from '@/i18n';
import { MapAction } from '@/ui/map/MapAction';
import { withOneCapital } from '@/ui/text/textCase';

/** The button of a vehicle's map that begins a geofence where the vehicle is. */
export function CreateGeofenceAction() {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  const create = () => {
    analytics?.track('AppV2: Create Geofence Clicked - MapView');
    const position = getCurrentPosition();
    const location = position && regionAround(position);
    navigate('CreateGeofenceScreen', { initialLocation: location, vehicleLocation: location });
  };
  return (
    <MapAction
      marsolvIcon="geofence-plus"
      accessibilityLabel={withOneCapital(t('add geofence'))}
      position={{ top: 110, right: 7 }}
      onPress={create}
    />
  );
}
