import { useNavigation } from '@react-navigation/native';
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
import { RazorpayButton } from '../components/confirm/RazorpayButton';
import { useCurrentAccountZohoData, useCurrentAccountZohoDetails } from '../hooks/billingCustomer';
import { usePaymentAmountFromEstimate } from '../hooks/usePaymentAmountFromEstimate';
import { openLink } from '../openLink';
import type { ZohoCustomer } from '../types';

export function RazorpayConfirmScreen() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const reload = useCurrentAccountZohoDetails();
  const { zohoDetails, loading, error } = useCurrentAccountZohoData();

  if (loading) {
    return (
      <View style={styles.notice}>
        <ActivityIndicator color={colors.primary} />
        <Typography size={16}>Loading Account Details</Typography>
      </View>
    );
  }
  if (error) {
    return (
      <View style={styles.notice}>
        <AlertBox
          asWritten
          type="error"
          text="We are facing an issue while getting details. Please try again later. If issue persists, feel free to contact us."
        />
        <CustomerSupportCallButton />
        <Button onPress={reload}>{t('try again')}</Button>
      </View>
    );
  }
  return <Confirmation zohoDetails={zohoDetails} />;
}

function Confirmation({ zohoDetails }: { zohoDetails: ZohoCustomer | null }) {
  const navigation = useNavigation();
  const styles = useStyles();
  const { isGenset } = useTarget();
  const estimate = useStateAtPath('raiseInvoice.result');
  const { amount, symbol } = usePaymentAmountFromEstimate();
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
        {isPayableOnline(amount) ? <RazorpayButton /> : <PaymentButton />}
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
