import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { resetTo } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

interface Props {
  title: string;
  /** How the bar's bottom edge looks. */
  style: StyleProp<ViewStyle>;
}

/** Title and one action: close, or home where a link or notification opened the screen and nothing lies below. */
export function MainModalHeader({ title, style }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const action = navigation.canGoBack() ? (
    <BarButton icon="close" label={t('close')} onPress={navigation.goBack} />
  ) : (
    <BarButton icon="home-outline" label="Home" onPress={() => resetTo('SplashScreen')} />
  );
  return <AppBar title={title} end={action} style={style} />;
}
