/*
 * Lets the user check billing details, subscriptions and total before paying. The customer's
 * record and the estimate come from the store, and the amount decides whether the gateway's button
 * or the general payment button is shown. The checkout hook lives in the outermost component,
 * which also holds the progress overlay and the alert, so a payment does not depend on which of
 * the waiting, failed or confirming views is mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { getAmountWithCurrency } from '@/core/format/money';
import { navigate } from '@/core/navigation/navigation';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { PaymentButton } from '@/features/customers/subscriptions/components/reminder/PaymentButton';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { CustomerSupportCallButton } from '@/features/shared/support/components/SupportLinks';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getBillingRows, getSubscriptionRows } from '../checkout/detailRows';
import { isPayableOnline } from '../checkout/gateway';
import { DetailLine, DetailSection } from '../components/confirm/DetailSection';
import { OverlayModal } from '../components/confirm/OverlayModal';
import { RazorpayButton } from '../components/confirm/RazorpayButton';
import { type Notice, SupportAlert } from '../components/SupportAlert';
import { useCurrentAccountZohoData, useCurrentAccountZohoDetails } from '../hooks/billingCustomer';
import { useCheckout } from '../hooks/useCheckout';
import { usePaymentAmountFromEstimate } from '../hooks/usePaymentAmountFromEstimate';
import { openLink } from '../openLink';
import type { ZohoCustomer } from '../types';

export function RazorpayConfirmScreen() {
  // The hook hands back the function that loads the details again, which the failure view uses for
  // its retry.
  const reload = useCurrentAccountZohoDetails();
  const { zohoDetails, loading, error } = useCurrentAccountZohoData();
  const [notice, setNotice] = useState<Notice>();
  // The button goes while the details are loaded anew, as after an alert that was opened above. The payment stays.
  const { pay, progress } = useCheckout(setNotice);
  // Compared with undefined and not tested for truth, so any label, even an empty one, counts as a
  // payment under way.
  const isPaying = progress !== undefined;
  // Loading is asked before error, so an error that is still set does not hide the spinner. The
  // overlay and the alert stand outside this choice and stay up while the view beneath them
  // changes.
  return (
    <>
      {loading ? (
        <Waiting />
      ) : error ? (
        <Failure onTryAgain={reload} />
      ) : (
        <Confirmation
          zohoDetails={zohoDetails}
          payButton={<RazorpayButton isPaying={isPaying} onPress={pay} />}
        />
      )}
      <OverlayModal isVisible={isPaying} label={progress} />
      <SupportAlert notice={notice} onClose={() => setNotice(undefined)} />
    </>
  );
}

function Waiting() {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <ActivityIndicator color={colors.primary} />
      <Typography size={16}>Loading Account Details</Typography>
    </View>
  );
}

function Failure({ onTryAgain }: { onTryAgain: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <AlertBox
        asWritten
        type="error"
        text="We are facing an issue while getting details. Please try again later. If issue persists, feel free to contact us."
      />
      <CustomerSupportCallButton />
      <Button onPress={onTryAgain}>{t('try again')}</Button>
    </View>
  );
}

interface ConfirmationProps {
  /**
   * Null when loading ended without a record. The billing rows are then built from an empty object
   * and the edit action is left out.
   */
  zohoDetails: ZohoCustomer | null;
  /**
   * Comes in as a finished element, so that the state of the payment stays with the parent and
   * outlives this view.
   */
  payButton: ReactNode;
}

function Confirmation({ zohoDetails, payButton }: ConfirmationProps) {
  const navigation = useNavigation();
  const styles = useStyles();
  const { isGenset } = useTarget();
  // May be absent, for instance after the raise was reset. The rows then come from an empty
  // object, and openLink receives undefined.
  const estimate = useStateAtPath('raiseInvoice.result');
  // The same amount feeds the total and the choice of button, so the two cannot disagree.
  const { amount, symbol } = usePaymentAmountFromEstimate();
  // Editing the subscription means going back to the screen beneath. Where there is none,
  // canGoBack is false and the press does nothing.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <DetailSection
        title="Billing Details"
        editLabel="Edit Details"
        // Without the record the form would make a second customer.
        onEdit={zohoDetails ? () => navigate('KycFormScreen', { zohoDetails }) : undefined}
        rows={getBillingRows(zohoDetails ?? {})}
      />
      <DetailSection
        title="Subscription Details"
        editLabel="Edit Subscription"
        onEdit={() => navigation.canGoBack() && navigation.goBack()}
        rows={getSubscriptionRows(estimate ?? {}, isGenset)}
      />
      <View style={styles.divider} />
      <DetailLine isTotal label="Total" value={getAmountWithCurrency(amount, symbol)} />
      <View style={styles.actions}>
        <Button uppercase={false} labelStyle={styles.link} onPress={() => openLink(estimate?.estimate_url)}>
          View Payment Summary
        </Button>
        {isPayableOnline(amount) ? payButton : <PaymentButton />}
      </View>
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  content: { gap: 12, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  divider: { height: 1, backgroundColor: colors.border },
  actions: { alignItems: 'center', gap: 6 },
  link: { letterSpacing: 0 },
}));
