/*
 * Turns the feedback form and the chosen vehicles into one cancellation request and reports how it
 * went. An incomplete form goes back to the parent through onIncomplete, a rejected request
 * through onFailure, and a successful one opens an alert whose closing leaves the screen. The
 * parent owns the sending and passes in its progress.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getCancelFields } from '@/features/customers/subscriptions/cancelRequest';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import {
  cancelSubscriptions,
  selectCancellation,
  selectManageVehicles,
  setFeedbackValidation,
} from '@/features/customers/subscriptions/state/subscriptions';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { ButtonRow } from '../ButtonRow';

interface Props {
  /**
   * Blocks only "Keep Plan", so that the user can't leave by it during a request.
   */
  isSending: boolean;
  /**
   * Blocks the submit button and shows its spinner.
   */
  mustWait: boolean;
  send: (cancellation: ReturnType<typeof cancelSubscriptions>) => Promise<unknown>;
  /** Nothing was sent; names the first part of the form that is marked. */
  onIncomplete: (part: 'reason' | 'contacts') => void;
  onFailure: () => void;
  /**
   * Called both by "Keep Plan", with nothing cancelled, and after the success alert is closed.
   */
  leave: () => void;
}

export function SubmitButton({ isSending, mustWait, send, onIncomplete, onFailure, leave }: Props) {
  const dispatch = useDispatch();
  const form = useSelector(selectCancellation);
  const { list } = useSelector(selectManageVehicles);
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  const { target } = useTarget();

  const submit = () => {
    // Set before the check, so that an incomplete form is marked even though the function returns
    // early.
    dispatch(setFeedbackValidation(true));
    const fields = getCancelFields(form, list);
    // A missing reason is reported first, even if the contacts are incomplete too. With a reason
    // chosen, whatever else is lacking is reported as 'contacts'.
    if (!fields) return onIncomplete(form.cancelReason ? 'contacts' : 'reason');
    // The time zone is fixed and not taken from the device.
    const input = { ...fields, target, timezone: 'Asia/Kolkata' };
    // As the second argument of then, onFailure handles a rejected send but not an error thrown by
    // showAlert.
    send(cancelSubscriptions({ tag: 'cancel_subscription', input })).then(showAlert, onFailure);
  };

  return (
    <ButtonRow>
      <Button compact disabled={isSending} onPress={leave}>
        Keep Plan
      </Button>
      <Button mode="contained" loading={mustWait} disabled={mustWait} style={styles.submit} onPress={submit}>
        Cancel Subscription
      </Button>
      <AlertModal
        visible={alertVisible}
        title="Cancellation Request Submitted"
        subtitle="We will notify you over email when cancellation is done"
        buttons={[{ text: 'DONE', isPrimary: true }]}
        // The form has done its work: what stayed open could send the same cancellation again.
        onClose={() => {
          hideAlert();
          leave();
        }}
      />
    </ButtonRow>
  );
}

const styles = StyleSheet.create({ submit: { flexShrink: 1 } });
