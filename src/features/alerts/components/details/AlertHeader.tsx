import { useNavigation } from '@react-navigation/native';
import { resetTo } from '@/core/navigation/navigation';
import { getHeaderTitleKey } from '@/features/alerts/details/getHeaderTitleKey';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { startCase } from '@/ui/text/textCase';

interface AlertHeaderProps {
  alertType: string;
  geofenceMotion?: string | null;
}

/** Behind an alert that a link started the app with there is no screen to go back to. */
export function AlertHeader({ alertType, geofenceMotion }: AlertHeaderProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <AppBar
      title={startCase(t(getHeaderTitleKey(alertType, geofenceMotion)).toLowerCase())}
      end={
        navigation.canGoBack() ? (
          <BarButton icon="close" label={t('close')} onPress={() => navigation.goBack()} />
        ) : (
          <BarButton icon="home-outline" label={t('home')} onPress={() => resetTo('SplashScreen')} />
        )
      }
    />
  );
}
