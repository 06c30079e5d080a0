/*
 * Lists the users who have geofence alert settings, with the geofences of each, and offers a
 * button to the form that adds more. The outer component loads the store module and provides the
 * scroll state for the floating button; Subscribers has to be rendered inside both, since its
 * hooks rely on them. Data comes from the store through useGeoConfigHook, and a reload dispatches
 * getData again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import { navigate } from '@/core/navigation/navigation';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useTranslation } from '@/i18n';
import { AnimatedFAB } from '@/ui/controls/AnimatedFAB';
import { AnimatedFABProvider, useAnimatedFABScroll } from '@/ui/controls/AnimatedFABProvider';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { SubscriberCard } from '../components/geofences/SubscriberCard';
import { useCurrentNotificationsAccount } from '../hooks/useCurrentNotificationsAccount';
import { useGeoConfigHook } from '../hooks/useGeoConfigHook';
import { useOnFocus } from '../hooks/useOnFocus';
import { createAlertGeofenceModule } from '../module';
import { getData } from '../state/geofenceCofig';

/** Who gets the account's geofence alerts. */
export const GeofenceSettingView = () => (
  <ModuleLoader modules={[createAlertGeofenceModule()]}>
    <AnimatedFABProvider>
      <Subscribers />
    </AnimatedFABProvider>
  </ModuleLoader>
);

function Subscribers() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const dispatch = useDispatch();
  const onScroll = useAnimatedFABScroll();
  const isMarsolvUser = useIsMarsolvUser();
  const { USERS, USERSWITHCONGIF, GEOFENCESLIST, userIds, LOADING, hasFailed } = useGeoConfigHook();
  const { reloadCurrentAccount } = useCurrentNotificationsAccount();
  // Coming back from the form counts as focus too, so the account is read again then.
  useOnFocus(() => void reloadCurrentAccount());
  // Serves both the pull to refresh and the retry after a failure.
  const reload = () => void dispatch(getData());

  // Replaces the whole screen, the button included. It has to stay below the hooks, because React
  // needs them to run in the same order on each render.
  if (LOADING) return <ActivityIndicator size="large" color={colors.primary} style={styles.screen} />;

  // Built from userIds, not from USERS, so an id without a matching user still gets a row that
  // holds just the id. The id is written last so that it wins over the user's own: a user with _id
  // '7' and id 'x' is matched by '7' and ends up with id '7', the key that the USERSWITHCONGIF
  // lookup needs. Marsolv users are left out unless the viewer is one.
  const users = userIds
    .map((id) => ({ ...USERS.find((user) => (user._id ?? user.id) === id), id }))
    .filter((user) => isMarsolvUser || !user.is_marsolv_user);

  // The retry is handed over only after a failure. An account that simply has no subscribers shows
  // the same empty state without it.
  return (
    <View style={styles.screen}>
      <View style={styles.banner}>
        <Ionicons name="information-circle" size={22} color={colors.primary} />
        <Typography translatable capitalize style={styles.bannerText}>
          geofence_customize_notification
        </Typography>
      </View>
      {userIds.length === 0 ? (
        <EmptyStateInfographic
          hasFailed={hasFailed}
          title="no notification preferences found"
          subtitle=" "
          onTryAgain={hasFailed ? reload : undefined}
        />
      ) : (
        <ListWithPlaceholder
          data={users}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <SubscriberCard user={item} fences={USERSWITHCONGIF[item.id] ?? []} geofences={GEOFENCESLIST} />
          )}
          onScroll={onScroll}
          onRefresh={reload}
          ListFooterComponent={<View style={styles.footer} />}
        />
      )}
      <AnimatedFAB
        icon="cog-outline"
        label={startCase(t('set notifications'))}
        uppercase={false}
        onPress={() => navigate('GeofenceNotificationSetting')}
      />
    </View>
  );
}

/**
 * The footer's height adds empty space after the last card, so that card can be scrolled further
 * up, away from the floating button.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: colors.primaryShade,
  },
  bannerText: { flex: 1 },
  footer: { height: 100 },
}));
