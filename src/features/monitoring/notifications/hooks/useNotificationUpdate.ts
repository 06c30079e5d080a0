import { useDispatch } from 'react-redux';
import { isCancelled } from '@/core/http/client';
import { isUnanswered } from '@/core/http/isUnanswered';
import { getUsersByIds } from '@/features/data/users/api/getUsersByIds';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { updateUserNotification } from '../api/updateUserNotification';
import { getData } from '../state/geofenceCofig';
import type { UserNotificationUpdate } from '../types';
import { useAlertUser } from './useAlertUser';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';

interface Preferences {
  accountId: string;
  body: UserNotificationUpdate | Promise<UserNotificationUpdate>;
}

export function useNotificationUpdate() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { user, changeUser } = useAlertUser();
  const { reloadCurrentAccount } = useCurrentNotificationsAccount();

  /** The subscribers to geofences and the settings by type hold copies of the same preferences. */
  async function readAgain(): Promise<void> {
    dispatch(getData());
    void reloadCurrentAccount();
    const [found] = user?.id ? await getUsersByIds([user.id]).catch(() => []) : [];
    const notification_config = found?.notification_config;
    if (notification_config) changeUser((held) => ({ ...held, notification_config }));
  }

  /** Saves preferences and gives back whether it went well. A notice tells of a failure, on whichever screen. */
  async function update({ accountId, body }: Preferences): Promise<boolean> {
    try {
      await updateUserNotification({ accountId, body: await body });
      return true;
    } catch (failure) {
      // Without an answer they may have been saved all the same.
      if (isUnanswered(failure)) void readAgain();
      if (!isCancelled(failure))
        showSnackbar(t("Couldn't save the notification settings"), { color: 'danger', duration: 'long' });
      return false;
    }
  }

  return { update, readAgain };
}
