import { StyleSheet } from 'react-native';
import { Button } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { getCancelFields } from '@/features/customers/subscriptions/cancelRequest';
import { useCancelResult } from '@/features/customers/subscriptions/hooks/useCancelResult';
import {
  selectCancellation,
  selectManageVehicles,
  setFeedbackValidation,
} from '@/features/customers/subscriptions/state/subscriptions';
import { AlertModal } from '@/ui/controls/AlertModal';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { ButtonRow } from '../ButtonRow';

export function SubmitButton({ onFailure, leave }: { onFailure: () => void; leave: () => void }) {
  const dispatch = useDispatch();
  const form = useSelector(selectCancellation);
  const { list } = useSelector(selectManageVehicles);
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  const { cancelSubmitHandler, loading } = useCancelResult(onFailure, showAlert);

  const submit = () => {
    dispatch(setFeedbackValidation(true));
    const fields = getCancelFields(form, list);
    if (fields) cancelSubmitHandler(fields);
  };

  return (
    <ButtonRow>
      <Button compact disabled={loading} onPress={leave}>
        Keep Plan
      </Button>
      <Button mode="contained" loading={loading} disabled={loading} style={styles.submit} onPress={submit}>
        Cancel Subscription
      </Button>
      <AlertModal
        visible={alertVisible}
        title="Cancellation Request Submitted"
        subtitle="We will notify you over email when cancellation is done"
        buttons={[{ text: 'DONE', isPrimary: true, onPress: leave }]}
        onClose={hideAlert}
      />
    </ButtonRow>
  );
}

const styles = StyleSheet.create({ submit: { flexShrink: 1 } });
