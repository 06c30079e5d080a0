import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cancelSubscriptions, selectCancellation } from '../state/subscriptions';
import { useTarget } from './useTarget';

/** Sends a cancellation and tells its outcome, also one that is in the store already. */
export function useCancelResult(onError: () => void, onSuccess: () => void) {
  const dispatch = useDispatch();
  const { target } = useTarget();
  const { loading, data, error } = useSelector(selectCancellation);
  const fail = useEffectEvent(onError);
  const succeed = useEffectEvent(onSuccess);

  useEffect(() => {
    if (error) fail();
  }, [error]);
  useEffect(() => {
    if (data) succeed();
  }, [data]);

  const cancelSubmitHandler = (fields: object) =>
    dispatch(
      cancelSubscriptions({
        tag: 'cancel_subscription',
        input: { ...fields, target, timezone: 'Asia/Kolkata' },
      }),
    );
  return { cancelSubmitHandler, loading };
}
