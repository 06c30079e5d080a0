import { useDispatch, useSelector } from 'react-redux';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import {
  selectManageVehicles,
  setConfirmationDialog,
  updateVehicleVisiblity,
} from '@/features/customers/subscriptions/state/subscriptions';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { ButtonRow } from '../ButtonRow';

const CLOSE_DELAY = 1000;

export function ConfirmationButtons({ hideModal }: { hideModal: () => void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { target, noun } = useTarget();
  const { list, confirmationType, loading, successful, error } = useSelector(selectManageVehicles);

  useWhenNewlySet(successful, () => {
    const subject = list.length > 1 ? `${noun}s have` : `${noun} has`;
    showSnackbar(`${subject} been ${confirmationType}d as requested`, { color: 'good', duration: 'long' });
    // Outlives these buttons: the dialog closes also after a "No" within that second.
    setTimeout(hideModal, CLOSE_DELAY);
  });
  useWhenNewlySet(error, () => showSnackbar('Something went wrong', { color: 'danger', duration: 2000 }));

  const confirm = () => {
    if (list.length === 0) return showSnackbar(`No ${target}s selected`);
    dispatch(
      updateVehicleVisiblity({ vehicles: { enable: [], disable: [], [confirmationType]: list }, target }),
    );
  };

  return (
    <ButtonRow>
      <Button loading={loading} disabled={loading} onPress={() => dispatch(setConfirmationDialog(false))}>
        {t('no')}
      </Button>
      <Button mode="contained" loading={loading} disabled={loading} onPress={confirm}>
        {t('yes')}
      </Button>
    </ButtonRow>
  );
}
