import type { DrawerHeaderProps } from '@react-navigation/drawer';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { resetTo } from '@/core/navigation/navigation';
import type { RowIn } from '@/core/navigation/routeRows';
import { FreshChatButton } from '@/features/shared/support/components/FreshChatButton';
import { UserInitialCircle } from '@/features/user/profile/components/UserInitialCircle';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { getRouteTitle } from './getRouteTitle';

type Navigation = Pick<DrawerHeaderProps, 'navigation'>;

/** The app bar above the drawer's screens. */
export function MainDrawerHeader({ route, navigation }: Navigation & { route: RowIn<'drawer'> }) {
  const { t } = useTranslation();
  const { Heading, hasBackArrow, Actions } = route.header ?? {};
  return (
    <AppBar
      title={Heading ? <Heading /> : getRouteTitle(t, route.label)}
      start={hasBackArrow ? <BackButton navigation={navigation} /> : <MenuButton navigation={navigation} />}
      end={
        <>
          <FreshChatButton />
          {Actions && <Actions />}
        </>
      }
    />
  );
}

function BackButton({ navigation }: Navigation) {
  const { t } = useTranslation();
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : resetTo('SplashScreen'));
  return <BarButton icon="arrow-left" label={t('back')} onPress={leave} />;
}

function MenuButton({ navigation }: Navigation) {
  const openDrawer = () => {
    Keyboard.dismiss();
    navigation.openDrawer();
  };
  if (!isOrtexBuild) return <BarButton icon="menu" label="Menu" onPress={openDrawer} />;
  return (
    <View style={styles.initial}>
      <UserInitialCircle onPress={openDrawer} />
    </View>
  );
}

const styles = StyleSheet.create({ initial: { width: 48, alignItems: 'center' } });
