/*
 * Stacks the buttons under a reminder by what the account may do. With online payment it offers
 * the KYC form or the renewal, each of which decides for itself whether to show; otherwise it
 * offers the page on paying offline. A support call follows if the record yields a number. The
 * buttons that lead to another screen get `hideModal` to close the card, while the call leaves it
 * open.
 */
import { StyleSheet, View } from 'react-native';
import { navigate, popTo } from '@/core/navigation/navigation';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import {
  useBillingCustomerId,
  useCanAccessPayments,
  useIsKycButtonVisible,
} from '@/features/customers/subscriptions/hooks/paymentAccess';
import { getSupportPhone } from '@/features/customers/subscriptions/reminderText';
import type { Severity } from '@/features/customers/subscriptions/severity';
import { getNumberToDial } from '@/features/data/drivers/phoneNumbers';
import { useTranslation } from '@/i18n';
import { canOpenUrl, openUrl } from '@/platform/urls';
import { Button } from '@/ui/controls/Button';
import { capitalizeWords } from '@/ui/text/textCase';
import { PaymentButton } from './PaymentButton';
import { ReminderButton } from './ReminderButton';

interface Closing {
  hideModal: () => void;
}

/** What the account can do about a reminder. */
export function RazorpayAction({ badgeInfo, hideModal }: Closing & { badgeInfo: BadgeInfoRecord }) {
  const { canAccessPayments } = useCanAccessPayments();
  const phone = getNumberToDial(getSupportPhone(badgeInfo));
  return (
    <View style={styles.stack}>
      {canAccessPayments ? (
        <>
          <KycButton severity={badgeInfo.severity} hideModal={hideModal} />
          <OpenSubscriptionSelectButton hideModal={hideModal} />
        </>
      ) : (
        <PaymentButton hideModal={hideModal} />
      )}
      {phone ? <SubscriptionContact phone={phone} /> : null}
    </View>
  );
}

function KycButton({ severity, hideModal }: Closing & { severity: Severity }) {
  const { isKycButtonVisible } = useIsKycButtonVisible(severity);
  if (!isKycButtonVisible) return null;
  return (
    <ReminderButton label="upload kyc" hideModal={hideModal} onPress={() => navigate('KycFormScreen')} />
  );
}

/**
 * Needs a billing customer id, whereas the KYC button needs there to be none, so the two never
 * show together. An account without an id sees neither if its severity isn't due or its KYC
 * details are already there.
 */
function OpenSubscriptionSelectButton({ hideModal }: Closing) {
  const { t } = useTranslation();
  if (!useBillingCustomerId()) return null;
  return (
    <ReminderButton
      label={t('Renew now')}
      hideModal={hideModal}
      onPress={() => popTo('SubscriptionSelectScreen')}
    />
  );
}

/**
 * Does nothing where the device can't open the address, for example for want of a dialler. A
 * rejection from either step goes on to the caller, and the button swallows it there.
 */
async function call(address: string): Promise<void> {
  if (await canOpenUrl(address)) await openUrl(address);
}

function SubscriptionContact({ phone }: { phone: string }) {
  const { t } = useTranslation();
  return (
    <Button uppercase={false} labelStyle={styles.link} onPress={() => call(`tel://${phone}`).catch(() => {})}>
      {capitalizeWords(t('Call Support'))}
    </Button>
  );
}

const styles = StyleSheet.create({
  stack: { alignItems: 'center', gap: 6 },
  link: { textDecorationLine: 'underline', letterSpacing: 0 },
});
