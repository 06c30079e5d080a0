import { useNavigation } from '@react-navigation/native';
import { resetTo } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { BarButton } from './BarButton';

/** Closes a modal screen, or leads home where a link or notification opened it and nothing lies below. */
export function CloseButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return navigation.canGoBack() ? (
    <BarButton icon="close" label={t('close')} onPress={() => navigation.goBack()} />
  ) : (
    <BarButton icon="home-outline" label={t('Home')} onPress={() => resetTo('SplashScreen')} />
  );
}
