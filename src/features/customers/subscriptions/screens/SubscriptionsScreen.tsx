/*
 * Shows the first reminder from the route's parameters in the middle of a full page, with a back
 * button above it for some users. The reminder comes from the route alone, not from the store.
 * `hideModal` does nothing here, because the card stands on a page and not in a modal.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useIsMarsolvUser } from '@/core/access/users';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { SubscriptionData } from '../components/reminder/SubscriptionData';

/** A reminder as a page of its own, from which only the operator's staff have a way back. */
export function SubscriptionsScreen() {
  const styles = useStyles();
  // Missing parameters and an empty list both give `undefined`, and the page then stays blank.
  const reminder = useRoute<RouteProp<RouteParamList, 'SubscriptionsScreen'>>().params?.[0];
  if (!reminder) return null;
  return (
    <SafeAreaView style={styles.screen}>
      <CloseButton />
      <View style={styles.middle}>
        <SubscriptionData data={reminder} hideModal={() => {}} disableHideActions />
      </View>
    </SafeAreaView>
  );
}

/**
 * The user check is itself a hook and comes last, so the same hooks run on each render whether or
 * not the button shows.
 */
function CloseButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  if (!useIsMarsolvUser()) return null;
  return (
    <BarButton
      icon="arrow-left"
      label={t('back')}
      onPress={() => navigation.canGoBack() && navigation.goBack()}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  middle: { flex: 1, justifyContent: 'center' },
}));
