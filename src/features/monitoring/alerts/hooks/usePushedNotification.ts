import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { selectNotificationById } from '../state/notifications';
import { getPushedNotification } from '../state/pushedNotifications';

/** The notification of an opened push, which is asked for just before its screen opens. */
export function usePushedNotification(notificationId: string | null | undefined) {
  const dispatch = useDispatch();
  const id = notificationId ?? '';
  const pushed = useSelector((state: AppState) => state.pushedNotifications?.[id]);
  const listed = useSelector((state: AppState) => selectNotificationById(state, id));
  const notification = pushed?.record ?? listed;
  const isFetching = !notification && Boolean(pushed?.fetching);
  const hasFailed = id !== '' && !notification && !isFetching && !pushed?.fetched;
  return {
    notification,
    isFetching,
    tryAgain: hasFailed ? () => void dispatch(getPushedNotification(id)) : undefined,
  };
}
