import { useNavigation } from '@react-navigation/native';
import { resetTo } from '@/core/navigation/navigation';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { Spec } from '@/features/data/vehicle/components/Spec';
import { useTranslation } from '@/i18n';
import { AppBar as Bar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

/** The vehicle in focus and the way out, for a replay that has no header. */
export function AppBar() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const vehicleId = useCurrentVehicleId();
  const icon = navigation.canGoBack() ? 'close' : 'home';
  const leave = () => (icon === 'close' ? navigation.goBack() : resetTo('SplashScreen'));
  return (
    <Bar
      title={
        <>
          <ConnectedPlate vehicleId={vehicleId} />
          <Spec vehicleId={vehicleId} size={13} />
        </>
      }
      end={<BarButton icon={icon} label={t(icon)} onPress={leave} />}
    />
  );
}
