/*
 * Switches one dialog between choosing vehicles and confirming the change. Which of the two is
 * shown depends on a flag in the store: the submit button raises it along with the action, and
 * "No" in the confirmation lowers it again. The selection is in the store as well, so it survives
 * the switch although the list is unmounted.
 */
import { useSelector } from 'react-redux';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { selectManageVehicles } from '@/features/customers/subscriptions/state/subscriptions';
import { useTranslation } from '@/i18n';
import { DialogCard } from '@/ui/controls/DialogCard';
import { Typography } from '@/ui/text/Typography';
import { FilterChips } from '../picker/FilterChips';
import { SubscriptionItemsList } from '../picker/SubscriptionItemsList';
import { ConfirmationButtons } from './ConfirmationButtons';
import { SubmitButton } from './SubmitButton';

/**
 * Keyed by the confirmation type. Both end in the singular noun, because the plural "s" is
 * appended later.
 */
const QUESTIONS = {
  enable: 'Are you sure you want to enable selected vehicle',
  disable: 'Are you sure you want to disable selected vehicle',
};

/** Enables and disables the vehicles whose subscriptions are in safe custody or suspended. */
export function ManageSubsVehiclesModal({ hideModal }: { hideModal: () => void }) {
  const { t } = useTranslation();
  const { target, noun } = useTarget();
  const { showConfirmationDialog, confirmationType, list } = useSelector(selectManageVehicles);

  if (showConfirmationDialog) {
    // The sentence is completed before it is translated, so singular and plural are separate
    // translation keys. Two vehicles to disable give "Are you sure you want to disable selected
    // vehicles".
    const title = t(`${QUESTIONS[confirmationType]}${list.length > 1 ? 's' : ''}`);
    return (
      <DialogCard title={title} titleLines={3} onClose={hideModal}>
        <Typography size={15}>
          <Typography semiBold>{t('Note:')}</Typography>
          {` ${t(`${noun}s won't be visible in any other screens except subscription screen`)}`}
        </Typography>
        <ConfirmationButtons hideModal={hideModal} />
      </DialogCard>
    );
  }
  return (
    <DialogCard title={t('Manage Subscriptions')} onClose={hideModal}>
      <Typography size={14} color="muted_text">
        {t(`You can choose to disable or enable safe custody and suspended ${target}s`)}
      </Typography>
      <FilterChips type="inactive" />
      <SubscriptionItemsList />
      <SubmitButton hideModal={hideModal} />
    </DialogCard>
  );
}
