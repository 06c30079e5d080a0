import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { CustomModal } from '@/ui/controls/CustomModal';
import { FormPage } from '@/ui/controls/FormPage';
import { ErrorInfo } from '../components/feedback/ErrorInfo';
import { FeedbackInputs } from '../components/feedback/FeedbackInputs';
import { SubmitButton } from '../components/feedback/SubmitButton';
import { setFeedbackValidation } from '../state/subscriptions';

/** A push can change the account under the form, whose subscriptions are then no longer the ones to cancel. */
function useLeaveOnOtherAccount(): void {
  const navigation = useNavigation();
  const accountId = useCurrentAccountIdInConfig();
  const [openedFor] = useState(accountId);
  useFocusEffect(
    useCallback(() => {
      if (accountId !== openedFor && navigation.canGoBack()) navigation.goBack();
    }, [accountId, openedFor, navigation]),
  );
}

/** The last step of a cancellation, and the one that sends it. */
export function SubscriptionFeedbackScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [hasFailed, setFailed] = useState(false);
  const [page, setPage] = useState<ScrollViewInstance | null>(null);
  useLeaveOnOtherAccount();
  useBeforeRemove(() => dispatch(setFeedbackValidation(false)));

  const leave = () => {
    setFailed(false);
    if (navigation.canGoBack()) navigation.goBack();
  };

  // A frame later, when the marks have taken their room. On a small phone they would be out of sight.
  const showMarks = (part: 'reason' | 'contacts') =>
    requestAnimationFrame(() => (part === 'reason' ? page?.scrollTo({ y: 0 }) : page?.scrollToEnd()));

  return (
    <>
      <FormPage
        scrollRef={setPage}
        action={<SubmitButton onIncomplete={showMarks} onFailure={() => setFailed(true)} leave={leave} />}
      >
        <FeedbackInputs />
      </FormPage>
      <CustomModal isVisible={hasFailed} animation="fade">
        <ErrorInfo onOkay={leave} />
      </CustomModal>
    </>
  );
}
