import { useEffect } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { setExpiryCleanUp } from '@/core/http/sessionAlert';
import { forgetExpiredSession } from '../forgetPerson';

/** Sees to it that an expired session leaves as little behind as a logout. */
export function ExpiryWatcher(): null {
  const analytics = useMixpanel();
  useEffect(() => {
    setExpiryCleanUp(() => forgetExpiredSession(analytics));
    return () => setExpiryCleanUp(undefined);
  }, [analytics]);
  return null;
}
