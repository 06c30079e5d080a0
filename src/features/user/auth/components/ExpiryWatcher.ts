import { useEffect } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { setExpiryCleanUp } from '@/core/http/sessionAlert';
import { storeUser } from '../api/storedUser';
import { forgetExpiredSession } from '../forgetPerson';

/** Sees to it that an expired session leaves as little behind as a logout. */
export function ExpiryWatcher(): null {
  const analytics = useMixpanel();
  const user = useUserInConfig();

  useEffect(() => {
    setExpiryCleanUp(() => forgetExpiredSession(analytics));
    return () => setExpiryCleanUp(undefined);
  }, [analytics]);

  // If the session expires while the app is closed, the login offers its person with the name and phone stored here.
  useEffect(() => {
    if (user) storeUser(user).catch(() => {});
  }, [user]);
  return null;
}
