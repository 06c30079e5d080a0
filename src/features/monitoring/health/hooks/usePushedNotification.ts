/*
 * Reads a pushed notification from the store and tells whether it is still coming or didn't come.
 * It fetches nothing by itself: the opener asks first, and the returned tryAgain asks again.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  getPushedNotification,
  selectNotificationById,
} from '@/features/monitoring/alerts/state/notifications';

/** The notification of an opened push, which is asked for just before its screen opens. */
export function usePushedNotification(notificationId: string | null | undefined) {
  const dispatch = useDispatch();
  const notification = useSelector((state: AppState) =>
    notificationId ? selectNotificationById(state, notificationId) : undefined,
  );
  const isFetching = useStateAtPath('pushNotifications.fetching') ?? false;
  const isFetched = useStateAtPath('pushNotifications.fetched');
  // Failure is inferred from an id without a notification while neither flag is set. The request
  // must therefore start before the first render, or that render would already offer a retry.
  const hasFailed = Boolean(notificationId) && !notification && !isFetching && !isFetched;
  const fetchAgain = () => notificationId && dispatch(getPushedNotification(notificationId));
  return { notification, isFetching, tryAgain: hasFailed ? fetchAgain : undefined };
}
