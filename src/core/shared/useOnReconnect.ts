import { useEffect, useEffectEvent } from 'react';
import { getReachability, onReachabilityChange } from '@/platform/network';

/** Calls back each time the network returns after an outage. */
export function useOnReconnect(callback: () => void): void {
  const onReconnect = useEffectEvent(callback);
  useEffect(() => {
    // A browser reports only changes, and the outage may have begun before this screen.
    let isOffline = false;
    void getReachability().then((reachable) => {
      if (reachable === false) isOffline = true;
    });
    return onReachabilityChange((reachable) => {
      if (reachable === null) return;
      if (reachable && isOffline) onReconnect();
      isOffline = !reachable;
    });
  }, []);
}
