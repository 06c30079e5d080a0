import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { selectNotificationById } from '@/features/monitoring/alerts/state/notifications';

/** The notification of an opened push, which is asked for just before its screen opens. */
export function usePushedNotification(notificationId: string | null | undefined) {
  const notification = useSelector((state: AppState) =>
    notificationId ? selectNotificationById(state, notificationId) : undefined,
  );
  const isFetching = useStateAtPath('pushNotifications.fetching') ?? false;
  return { notification, isFetching };
}
