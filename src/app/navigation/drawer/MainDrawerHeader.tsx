import type { DrawerHeaderProps } from '@react-navigation/drawer';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { UserInitialCircle } from '@/features/profile/components/UserInitialCircle';
import { FreshChatButton } from '@/features/supportChat/components/FreshChatButton';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

/** The app bar above the drawer's screens. */
export function MainDrawerHeader({ navigation, options }: DrawerHeaderProps) {
  const { t } = useTranslation();
  const title = typeof options.headerTitle === 'string' ? options.headerTitle : (options.title ?? '');

  const openDrawer = () => {
    Keyboard.dismiss();
    navigation.openDrawer();
  };
  const menu = isOrtexBuild ? (
    <View style={styles.initial}>
      <UserInitialCircle onPress={openDrawer} />
    </View>
  ) : (
    <BarButton icon="menu" label="Menu" onPress={openDrawer} />
  );
  return <AppBar title={t(title)} start={menu} end={<FreshChatButton />} />;
}

const styles = StyleSheet.create({ initial: { width: 48, alignItems: 'center' } });
