import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { getConfig, setConfig } from '@/core/config/configStore';
import { resetTo } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { store } from '@/core/store/store';
import {
  setIsSessionExpired,
  setSubscriptionNotificationData,
  setSubscriptionStripVisbile,
} from '@/features/appUtils/state/appUtils';
import { disablePushNotifications } from '@/platform/pushNotifications';
import { resetChatUser } from '@/platform/supportChat';
import { type ExistingUser, setExistingUsers } from '../existingUsers';
import { logoutStart } from '../state/login';

/** What screens remember about this person's visits. */
const VISIT_KEYS = [
  STORAGE_KEYS.SUBSCRIPTION_LAST_VISIBLE,
  STORAGE_KEYS.DAY_COUNT,
  STORAGE_KEYS.SCROLL_COUNT,
];

const toExistingUser = ({
  username = '',
  firstName = '',
  lastName = '',
  phone_obj,
}: UserRecord): ExistingUser => ({
  username,
  name: `${firstName} ${lastName}`.trim(),
  ...(phone_obj?.phone ? { phone: phone_obj.phone } : {}),
});

export function useLogoutAction() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();

  const forgetPerson = () => {
    disablePushNotifications();
    analytics?.track('AppV2: Logout');
    analytics?.reset();
    dispatch(setSubscriptionStripVisbile(false));
    dispatch(setSubscriptionNotificationData(null));
    for (const key of VISIT_KEYS) appStorage.removeItem(key).catch(() => {});
    resetChatUser();
    setConfig({ supportInfo: null });
    // Before the reset, so that every module goes with its last screen.
    store.endRetention();
    resetTo('LoginScreen');
  };

  return {
    /** Signs the person out here and, unless their session has already been ended there, on the server. */
    logoutHandler(isLogoutAll = false): void {
      dispatch(setIsSessionExpired(true));
      // At once, lest a notification arrive while the server takes its time.
      disablePushNotifications();
      const { user } = getConfig();
      if (user) setExistingUsers(toExistingUser(user)).catch(() => {});
      dispatch(logoutStart({ isLogoutAll, onLogoutSuccess: forgetPerson }));
    },
  };
}
