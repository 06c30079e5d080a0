import { useEffect } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { setExpiryCleanUp } from '@/core/http/sessionAlert';
import { forgetRefusedSession } from '../forgetPerson';

/** Sees to it that an expired session leaves as little behind as a logout. */
export function ExpiryWatcher(): null {
  const analytics = useMixpanel();
  useEffect(() => {
    setExpiryCleanUp(() => forgetRefusedSession(analytics));
    return () => setExpiryCleanUp(undefined);
  }, [analytics]);
  return null;
}
