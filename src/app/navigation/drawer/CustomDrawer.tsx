import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
  DrawerItem,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { Image } from 'expo-image';
import { useDeferredValue } from 'react';
import { Pressable, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { navigate } from '@/core/navigation/navigation';
import type { RowIn } from '@/core/navigation/routeRows';
import type { UserRecord } from '@/core/records/user';
import { UserInitialCircle } from '@/features/user/profile/components/UserInitialCircle';
import { useTranslation } from '@/i18n';
import { Inert } from '@/platform/desktop';
import { getLogos, getSize } from '@/ui/media/logos';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { DrawerFooter } from './DrawerFooter';
import { getPanelItems } from './getPanelItems';
import { getRouteTitle } from './getRouteTitle';

const ICON_SIZE = 25;

interface Props extends DrawerContentComponentProps {
  /** Those that this person has. */
  routes: RowIn<'drawer'>[];
}

/** The panel that slides in over the screen. */
export function CustomDrawer(props: Props) {
  const user = useUserInConfig();
  // It starts out of sight, so it is drawn after the first screen has sent its requests.
  const isDue = useDeferredValue(true, false);
  const isClosed = useDrawerStatus() === 'closed';
  if (!user || !isDue) return <View />;
  return (
    <Inert when={isClosed}>
      <Panel {...props} user={user} />
    </Inert>
  );
}

function Panel({ user, state, navigation, routes }: Props & { user: UserRecord }) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const { t } = useTranslation();
  const { hex, small } = getLogos();
  const account = useAccountInConfig();
  const focusedRoute = state.routes[state.index]?.name ?? '';
  const items = getPanelItems(routes, {
    focusedRoute,
    user,
    hasAccount: Boolean(account && Object.keys(account).length > 0),
    hasBottomTabs: isOrtexBuild,
  });
  const fullName = `${user.firstName ?? ''} ${user.lastName ?? ''}`.trim();

  return (
    <View style={styles.panel}>
      <Image source={isZeltBuild ? small : hex} contentFit="contain" style={[styles.logo, getSize()]} />
      <View style={styles.user}>
        <UserInitialCircle />
        <Pressable
          accessibilityRole="button"
          style={styles.profile}
          onPress={() => navigation.navigate('ProfileSettingsStack', { screen: 'ProfileSettingsScreen' })}
        >
          <View style={styles.names}>
            <Typography semiBold size={18} color="primary" numberOfLines={1}>
              {fullName}
            </Typography>
            <Typography numberOfLines={1}>{user.username}</Typography>
            <Typography translate color="primary">
              view_profile
            </Typography>
          </View>
          <MaterialCommunityIcons name="chevron-right" size={25} color={colors.text} />
        </Pressable>
      </View>
      <Divider style={styles.divider} />
      <DrawerContentScrollView contentContainerStyle={styles.items}>
        {items.map(({ name, label, Icon }) => (
          <DrawerItem
            key={name}
            label={({ color }) => <Typography style={{ color }}>{getRouteTitle(t, label)}</Typography>}
            icon={({ color }) => <Icon color={String(color)} size={ICON_SIZE} />}
            focused={name === focusedRoute}
            activeTintColor={colors.primary}
            onPress={() => (name === focusedRoute ? navigation.closeDrawer() : navigate(name))}
          />
        ))}
      </DrawerContentScrollView>
      <Divider style={styles.divider} />
      <DrawerFooter />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  panel: { flex: 1, paddingVertical: 16 },
  logo: { alignSelf: 'center', marginBottom: 16 },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, gap: 2 },
  items: { paddingTop: 8 },
  divider: { backgroundColor: colors.border_color },
}));
