/*
 * Lays out the feedback form, its submit button and the dialog for a failed cancellation.
 * `useSave` ties the button to `cancelWorker`; the button then reports back through callbacks: an
 * incomplete form scrolls to its marks, a failure opens the dialog, and `leave` closes the screen.
 * The inputs get no props from here.
 */
import { useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { CustomModal } from '@/ui/controls/CustomModal';
import { FormPage } from '@/ui/controls/FormPage';
import { useSave } from '@/ui/controls/useSave';
import { ErrorInfo } from '../components/feedback/ErrorInfo';
import { FeedbackInputs } from '../components/feedback/FeedbackInputs';
import { SubmitButton } from '../components/feedback/SubmitButton';
import { resetCancelSubscriptions, setFeedbackValidation } from '../state/subscriptions';
import { cancelWorker } from '../workers/changes';

/** The last step of a cancellation, and the one that sends it. */
export function SubscriptionFeedbackScreen() {
  const dispatch = useDispatch();
  const leaveScreen = useLeaveScreen();
  const { isSending, mustWait, send } = useSave(cancelWorker);
  const [hasFailed, setFailed] = useState(false);
  // Held as state, not as a ref, so the screen renders again with the scroll view once it has
  // mounted. Until then `page` is null and scrolling does nothing.
  const [page, setPage] = useState<ScrollViewInstance | null>(null);
  // Two actions are needed, as `resetCancelSubscriptions` keeps the contact details, and the
  // validation flag is one of them. The reason and the comment stay in the store too.
  useBeforeRemove(() => {
    dispatch(setFeedbackValidation(false));
    dispatch(resetCancelSubscriptions());
  });

  // Shared by the button and the dialog; if no failure was shown, the first call changes nothing.
  const leave = () => {
    setFailed(false);
    leaveScreen();
  };

  // Scroll to the marks, which may be out of sight on a small phone, once they have been laid out.
  const showMarks = (part: 'reason' | 'contacts') =>
    requestAnimationFrame(() => (part === 'reason' ? page?.scrollTo({ y: 0 }) : page?.scrollToEnd()));

  return (
    <>
      <FormPage
        scrollRef={setPage}
        isSending={isSending}
        action={
          <SubmitButton
            isSending={isSending}
            mustWait={mustWait}
            send={send}
            onIncomplete={showMarks}
            onFailure={() => setFailed(true)}
            leave={leave}
          />
        }
      >
        <FeedbackInputs />
      </FormPage>
      <CustomModal isVisible={hasFailed} animation="fade">
        <ErrorInfo onOkay={leave} />
      </CustomModal>
    </>
  );
}
