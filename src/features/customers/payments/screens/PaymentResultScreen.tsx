/*
 * Shows how a payment stands, from the status that usePaymentStatus reports, and changes along
 * with it. The status picks the title, subtitle and colour from a table, and splits the screen in
 * two: while waiting there is a countdown and no way out, and after that an animation, the actions
 * and a close button. A paid result adds the receipt and, once its link is in the store, the
 * invoice download.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { CustomerSupportCallButton } from '@/features/shared/support/components/SupportLinks';
import { useTranslation } from '@/i18n';
import { restartApp } from '@/platform/restart';
import { Button } from '@/ui/controls/Button';
import { StatusAnimation } from '@/ui/media/StatusAnimation';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { CountdownTimer } from '../components/result/CountdownTimer';
import { DidYouKnowText } from '../components/result/DidYouKnowText';
import { Receipt } from '../components/result/Receipt';
import { type PaymentStatus, usePaymentStatus } from '../hooks/usePaymentStatus';
import { openLink } from '../openLink';

/**
 * The Record type demands an entry for each status, so a new one does not compile until it has its
 * texts. Where the subtitle is left out, no line is drawn for it.
 */
const CONTENT: Record<
  PaymentStatus,
  { title: string; subtitle?: string; color: 'good' | 'major' | 'critical' }
> = {
  success: { title: 'Payment Successful', color: 'good' },
  failed: {
    title: 'Payment Failed',
    subtitle: 'Unfortunately, we did not receive your payment',
    color: 'critical',
  },
  pending: {
    title: 'Payment Pending',
    subtitle: 'Your payment settlement will take place within next 12 working hours',
    color: 'major',
  },
  processing: { title: 'Processing', subtitle: 'Your payment is being processed', color: 'good' },
  not_captured: { title: 'Receiving Payment', color: 'good' },
};

/** Its only way out restarts the app, so that every screen shows the renewed subscriptions. */
export function PaymentResultScreen() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { params } = useRoute<RouteProp<RouteParamList, 'PaymentResultScreen'>>();
  // With isAlreadyFailed missing from the route, the payment is taken as not yet failed.
  const status = usePaymentStatus(params?.isAlreadyFailed ?? false);
  // Back is disabled in every state, the finished ones included, so leaving goes through the
  // buttons that restart the app.
  useDisableBackAction();
  const { title, subtitle, color } = CONTENT[status];
  // "pending" does not count as waiting here: it is a final result, with its own animation and
  // actions.
  const isWaiting = status === 'processing' || status === 'not_captured';

  // Two statuses traced through: "processing" gives the countdown, the plea not to close the app,
  // the subtitle and, outside the Ortex build, the "did you know" text. "pending" gives the
  // animation, the subtitle, Home with the support call, and the close button, but neither receipt
  // nor download.
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Typography role="heading" semiBold size={25} color={color} style={styles.centred}>
          {title}
        </Typography>
        {isWaiting ? <CountdownTimer /> : <StatusAnimation status={status} size={180} />}
        {isWaiting && <Remark text="Please wait and do not press back button or close the app" />}
        {status === 'success' && <Receipt />}
        {subtitle && (
          <Typography semiBold size={16} style={styles.centred}>
            {subtitle}
          </Typography>
        )}
        {!isWaiting && <Actions isPaid={status === 'success'} />}
        {isWaiting && !isOrtexBuild && <DidYouKnowText />}
        {status === 'success' && <Remark text="Your subscription has been activated" />}
        {!isWaiting && (
          <IconButton
            icon="close"
            iconColor={colors.muted_text}
            accessibilityLabel={t('close')}
            style={styles.close}
            onPress={() => restartApp()}
          />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const Remark = ({ text }: { text: string }) => (
  <Typography semiBold size={15} color="muted_text" style={styles.centred}>
    {text}
  </Typography>
);

/**
 * Home is offered for each finished result. The support call takes the place of the download when
 * the payment failed or is still pending.
 */
function Actions({ isPaid }: { isPaid: boolean }) {
  return (
    <View style={styles.actions}>
      <View style={styles.buttons}>
        <Button
          mode="outlined"
          icon="home-outline"
          uppercase={false}
          style={styles.home}
          onPress={() => restartApp()}
        >
          Home
        </Button>
        {isPaid && <InvoiceDownloadButton />}
      </View>
      {!isPaid && <CustomerSupportCallButton />}
    </View>
  );
}

/**
 * Reads the link from the store by itself, so it appears as soon as the link arrives, even if the
 * success was shown earlier.
 */
function InvoiceDownloadButton() {
  const invoiceUrl = useStateAtPath('payments.invoiceUrl');
  if (!invoiceUrl) return null;
  return (
    <Button mode="contained" icon="download" uppercase={false} onPress={() => openLink(invoiceUrl)}>
      Download Invoice
    </Button>
  );
}

/**
 * With flexGrow the content fills the height and is spread evenly when it is short, yet scrolls
 * when it is longer. The close button is positioned absolutely and so takes no share of that
 * spacing.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: 14,
  },
  centred: { textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0 },
  actions: { alignSelf: 'stretch', alignItems: 'center', gap: 12 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 10,
  },
  home: { width: 140 },
});
