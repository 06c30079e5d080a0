import { useNavigation } from '@react-navigation/native';
import { isCancelled } from '@/core/http/client';
import { showSnackbar } from '@/ui/controls/snackbar';
import { updateUserNotification } from '../api/updateUserNotification';

/** Saves preferences and tells whether it went well. Whoever has left the screen by then reads of a failure. */
export function useNotificationUpdate() {
  const navigation = useNavigation();
  return async (...update: Parameters<typeof updateUserNotification>): Promise<boolean> => {
    try {
      await updateUserNotification(...update);
      return true;
    } catch (failure) {
      if (!navigation.isFocused() && !isCancelled(failure))
        showSnackbar("Couldn't save the notification settings", { color: 'danger', duration: 'long' });
      return false;
    }
  };
}
