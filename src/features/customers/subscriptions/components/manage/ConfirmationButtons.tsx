/*
 * Carries out the enabling or disabling that the user has just been asked about. The vehicles and
 * the action come from the store; "No" only lowers the confirmation flag there, while "Yes" sends
 * the change, reports it and closes the dialog a little later. After a failure the dialog stays
 * open, so "Yes" can be pressed again.
 */
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import {
  selectManageVehicles,
  setConfirmationDialog,
  updateVehicleVisiblity,
} from '@/features/customers/subscriptions/state/subscriptions';
import { changeVisibility } from '@/features/customers/subscriptions/workers/changes';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';
import { ButtonRow } from '../ButtonRow';

const CLOSE_DELAY = 1000;
const DONE = { enable: 'enabled', disable: 'disabled' };

export function ConfirmationButtons({ hideModal }: { hideModal: () => void }) {
  const { t } = useTranslation();
  // The store itself is needed because the delayed check must read the state of that moment;
  // values from useSelector would be those of the render in which "Yes" was pressed.
  const store = useStore<AppState>();
  const { target, noun } = useTarget();
  const { list, confirmationType } = useSelector(selectManageVehicles);
  const { isSending, mustWait, send } = useSave(changeVisibility);

  const confirm = () => {
    if (list.length === 0) return showSnackbar(t(`No ${target}s selected`));
    // The computed key overwrites one of the two empty lists: for 'disable' the result is {
    // enable: [], disable: list }.
    const vehicles = { enable: [], disable: [], [confirmationType]: list };
    const onChanged = () => {
      const subject = list.length > 1 ? `${noun}s have` : `${noun} has`;
      const notice = t(`${subject} been ${DONE[confirmationType]} as requested`);
      showSnackbar(notice, { color: 'good', duration: 'long' });
      // Close the dialog after a second, also if "No" was pressed meanwhile, but not if other vehicles have been chosen.
      setTimeout(() => {
        // Compares the list by identity, so a newly built selection counts as different even if it
        // holds the same vehicles.
        const current = selectManageVehicles(store.getState());
        if (current.list === list && current.confirmationType === confirmationType) hideModal();
      }, CLOSE_DELAY);
    };
    send(updateVehicleVisiblity({ vehicles, target })).then(onChanged, () =>
      showSnackbar(t('Something went wrong'), { color: 'danger', duration: 2000 }),
    );
  };

  return (
    <ButtonRow>
      <Button
        loading={isSending}
        disabled={isSending}
        onPress={() => store.dispatch(setConfirmationDialog(false))}
      >
        {t('no')}
      </Button>
      <Button mode="contained" loading={mustWait} disabled={mustWait} onPress={confirm}>
        {t('yes')}
      </Button>
    </ButtonRow>
  );
}
