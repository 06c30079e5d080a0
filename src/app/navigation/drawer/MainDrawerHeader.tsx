import type { DrawerHeaderProps } from '@react-navigation/drawer';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isOrtexBuild } from '@/core/env/variants';
import { resetTo } from '@/core/navigation/navigation';
import type { DrawerFrame } from '@/core/navigation/routeRows';
import { NotificationBell } from '@/features/monitoring/notifications/components/NotificationBell';
import { FreshChatButton } from '@/features/shared/support/components/FreshChatButton';
import { UserInitialCircle } from '@/features/user/profile/components/UserInitialCircle';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { Later } from '@/ui/controls/Later';
import { getRouteTitle } from './getRouteTitle';

type Navigation = Pick<DrawerHeaderProps, 'navigation'>;
type Props = Navigation & NonNullable<DrawerFrame['header']> & { label?: string };

/** The app bar above the drawer's screens. */
export function MainDrawerHeader({
  navigation,
  label,
  Heading,
  hasBackArrow,
  onBack,
  hidesChatAndBell,
  Actions,
}: Props) {
  const { t } = useTranslation();
  return (
    <AppBar
      title={Heading ? <Heading /> : getRouteTitle(t, label)}
      start={
        hasBackArrow ? (
          <BackButton navigation={navigation} onBack={onBack} />
        ) : (
          <MenuButton navigation={navigation} />
        )
      }
      end={
        <Later>
          {() => (
            <>
              {!hidesChatAndBell && <FreshChatButton />}
              {!hidesChatAndBell && <NotificationBell />}
              {Actions && <Actions />}
            </>
          )}
        </Later>
      }
    />
  );
}

function BackButton({ navigation, onBack }: Pick<Props, 'navigation' | 'onBack'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : resetTo('SplashScreen'));
  return <BarButton icon="arrow-left" label={t('back')} onPress={onBack ? () => onBack(dispatch) : leave} />;
}

function MenuButton({ navigation }: Navigation) {
  const { t } = useTranslation();
  const openDrawer = () => {
    Keyboard.dismiss();
    navigation.openDrawer();
  };
  if (!isOrtexBuild) return <BarButton icon="menu" label={t('Menu')} onPress={openDrawer} />;
  return (
    <View style={styles.initial}>
      <UserInitialCircle onPress={openDrawer} />
    </View>
  );
}

const styles = StyleSheet.create({ initial: { width: 48, alignItems: 'center' } });
