import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { CustomModal } from '@/ui/controls/CustomModal';
import { FormPage } from '@/ui/controls/FormPage';
import { ErrorInfo } from '../components/feedback/ErrorInfo';
import { FeedbackInputs } from '../components/feedback/FeedbackInputs';
import { SubmitButton } from '../components/feedback/SubmitButton';
import { setFeedbackValidation } from '../state/subscriptions';

/** The last step of a cancellation, and the one that sends it. */
export function SubscriptionFeedbackScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [hasFailed, setFailed] = useState(false);
  useBeforeRemove(() => dispatch(setFeedbackValidation(false)));

  const leave = () => {
    setFailed(false);
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <>
      <FormPage action={<SubmitButton onFailure={() => setFailed(true)} leave={leave} />}>
        <FeedbackInputs />
      </FormPage>
      <CustomModal isVisible={hasFailed} animation="fade">
        <ErrorInfo onOkay={leave} />
      </CustomModal>
    </>
  );
}
