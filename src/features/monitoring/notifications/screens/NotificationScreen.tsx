/*
 * Shows the signed-in user's notifications with their filters, a date range picker and a way to
 * the settings. The outer component loads the store modules, and the content is a separate
 * component so that its hooks run beneath the loader. The filter bars and the list aren't wired to
 * each other here: the chosen period goes into the store, and no props pass between them.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createAccountModule } from '@/features/customers/accounts/module';
import { createUserModule } from '@/features/data/users/module';
import { createAlertModule } from '@/features/monitoring/alerts/module';
import { setNotificationFilterValue } from '@/features/monitoring/alerts/state/notifications';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import { createFilterModule } from '@/features/shared/filters/module';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BackBar } from '../components/BackBar';
import { BottomBar } from '../components/list/BottomBar';
import { FiltersBar } from '../components/list/FiltersBar';
import { NotificationsList } from '../components/list/NotificationsList';
import { useOpenNotificationSettings } from '../hooks/useOpenNotificationSettings';
import { useOwnAlertUser } from '../hooks/useOwnAlertUser';

/** The settings screens above the list rely on these too. */
const createModules = () => [
  createAlertModule(),
  createFilterModule(),
  createUserModule(),
  createAccountModule(),
];

/** The pushes that the signed-in user was sent. */
export function NotificationScreen() {
  // The factory is passed uncalled, which leaves it to ModuleLoader when to build the modules.
  return (
    <ModuleLoader modules={createModules}>
      <Notifications />
    </ModuleLoader>
  );
}

function Notifications() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const styles = useStyles();
  // Called for its effect; nothing here uses a result.
  useOwnAlertUser();

  // Writes the period under 'timeRange', the same filter key that the bar's valueKey path ends in.
  // If one is renamed, the other has to follow, or the bar would no longer show what was picked.
  const setPeriod = (value: DateRangeValue) => {
    // Analytics may be absent; the filter is set either way.
    analytics?.track('AppV2: Notification Screen - Submit button is selected in date picker');
    dispatch(setNotificationFilterValue({ key: 'timeRange', value }));
  };

  return (
    <View style={styles.screen}>
      <Header />
      <FiltersBar />
      <BottomBar valueKey="pushNotifications.filters.timeRange" onValueChange={setPeriod} />
      <NotificationsList />
      <AppliedFiltersBar />
    </View>
  );
}

/**
 * Kept apart from Notifications, so the hook behind the settings button is used only by the bar
 * that needs it.
 */
function Header() {
  const { t } = useTranslation();
  const { openNotificationSettings } = useOpenNotificationSettings();
  return (
    <BackBar
      title={t('Notifications')}
      end={
        <BarButton
          icon="cog-outline"
          label={startCase(t('notification settings'))}
          onPress={openNotificationSettings}
        />
      }
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
}));
