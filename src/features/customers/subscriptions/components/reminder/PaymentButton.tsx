import { navigate } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { ReminderButton } from './ReminderButton';

/** Leads to the page that tells how to pay offline. */
export function PaymentButton({ hideModal }: { hideModal?: () => void }) {
  const { t } = useTranslation();
  return (
    <ReminderButton
      label={t('Pay Now')}
      hideModal={hideModal}
      onPress={() => navigate('PaymentDetailsScreen')}
    />
  );
}
