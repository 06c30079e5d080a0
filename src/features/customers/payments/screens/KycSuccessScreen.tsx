/*
 * Holds the user between saving the billing details and the next step, in one of two ways picked
 * by the route's isZohoUpdate. For a new customer it waits until the store's flag or the account's
 * record shows the customer, then replaces itself with the selection. For an edit it mounts the
 * raise button with autoRaiseInvoice set and does not move on by itself. In both cases isStuck,
 * set by a timer or by a raise that failed, swaps the spinner for a message with a button to leave
 * by.
 */
import type { RouteProp } from '@react-navigation/native';
import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { WAIT_LIMIT } from '@/core/http/limits';
import { popTo } from '@/core/navigation/navigation';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { resetRaiseInvoice } from '@/features/customers/subscriptions/state/raiseInvoice';
import { setSubscriptionStripVisbile } from '@/features/services/uiState/state/appUtils';
import { CustomerSupportCallButton } from '@/features/shared/support/components/SupportLinks';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { RaiseInvoiceButton } from '../components/RaiseInvoiceButton';
import { useBillingAccount } from '../hooks/billingCustomer';
import { resetKyc } from '../state/accountKyc';

/** Waits for the new billing customer or, after an edit, raises the estimate anew. */
export function KycSuccessScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  // A route opened without params counts as a new customer.
  const isZohoUpdate =
    useRoute<RouteProp<RouteParamList, 'KycSuccessScreen'>>().params?.isZohoUpdate ?? false;
  const kycCompleted = useStateAtPath('accountKyc.kycCompleted');
  const { customerId, loadAccount } = useBillingAccount();
  // Nothing completes an upload that came from another phone, but the account's record tells of its customer too.
  const isReady = kycCompleted || (!isZohoUpdate && customerId !== undefined);
  const [isStuck, setStuck] = useState(false);
  // Whatever has opened above stays there.
  const isInSight = useIsFocused();
  useDisableBackAction();

  // Runs on mount, so the wait is counted from the opening of the screen and not from the last
  // render. The cleanup stops the timer when the screen is replaced before the limit.
  useEffect(() => {
    dispatch(setSubscriptionStripVisbile(false));
    navigation.setOptions({ gestureEnabled: false });
    // Longer than the worker reads the account for; an answer that comes later still leads on.
    const timer = setTimeout(() => setStuck(true), WAIT_LIMIT);
    return () => clearTimeout(timer);
  }, [dispatch, navigation]);

  // Both conditions have to hold. If the customer is ready while another screen lies above,
  // nothing happens until this one is focused again, which reruns the effect.
  useEffect(() => {
    if (!isReady || !isInSight) return;
    // Puts kycCompleted back to false, or the next visit would find itself ready at once.
    dispatch(resetKyc());
    // Replaces instead of pushing, so that going back from the selection does not land on this
    // waiting screen again.
    if (!isZohoUpdate) navigation.dispatch(StackActions.replace('SubscriptionSelectScreen'));
  }, [isReady, isInSight, isZohoUpdate, dispatch, navigation]);

  // One more read of the account once the wait is over. If it brings a customerId, isReady turns
  // true for a new customer and the effect above still leads on.
  useEffect(() => {
    if (isStuck) loadAccount();
  }, [isStuck, loadAccount]);

  // The raise has cleared the old estimate, so the confirmation has nothing to confirm.
  const returnToSelection = () => {
    dispatch(resetRaiseInvoice());
    popTo('SubscriptionSelectScreen');
  };

  // In an edit the raise button stays mounted beside the message, while for a new customer it goes
  // once the wait is stuck.
  return (
    <View style={styles.screen}>
      {(isZohoUpdate || !isStuck) && (
        <RaiseInvoiceButton autoRaiseInvoice={isZohoUpdate} onNotRaised={() => setStuck(true)} />
      )}
      {isStuck ? (
        <>
          <Typography role="alert" size={16} style={styles.message}>
            {isZohoUpdate
              ? 'Your details have been saved, but we could not prepare the new invoice. Please proceed from your subscriptions again.'
              : 'Your details have been saved, but your billing account is not ready yet. Please try again later.'}
          </Typography>
          <Button mode="contained" onPress={isZohoUpdate ? returnToSelection : () => navigation.goBack()}>
            {isZohoUpdate ? 'Back to subscriptions' : 'Close'}
          </Button>
          <CustomerSupportCallButton />
        </>
      ) : (
        <>
          <ActivityIndicator size="small" color={colors.primary} />
          <Typography size={16}>
            Fetching Account Details
            <WaitingDots />
          </Typography>
        </>
      )}
    </View>
  );
}

/** All three always take their room, so that the line stands still. */
function WaitingDots() {
  const styles = useStyles();
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // The count runs 0, 1, 2, 3 and back to 0, since (3 + 1) % 4 is 0. It must not pass 3, because
    // repeat throws on the negative number that 3 - shown would give. At 1, one dot is visible and
    // two are transparent.
    const timer = setInterval(() => setShown((count) => (count + 1) % 4), 400);
    return () => clearInterval(timer);
  }, []);
  return (
    <Typography aria-hidden>
      {'.'.repeat(shown)}
      <Typography style={styles.unseen}>{'.'.repeat(3 - shown)}</Typography>
    </Typography>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 24,
    backgroundColor: colors.background,
  },
  message: { textAlign: 'center' },
  unseen: { color: 'transparent' },
}));
