import { useEffect, useState } from 'react';
import { getReachability, onReachabilityChange } from '@/platform/network';

/** Whether the network can be reached; taken for granted until the phone says otherwise. */
export function useIsOnline(): boolean {
  const [isOnline, setOnline] = useState(true);
  useEffect(() => {
    // A browser reports only changes, and the outage may have begun before this screen.
    void getReachability().then((reachable) => {
      if (reachable === false) setOnline(false);
    });
    return onReachabilityChange((reachable) => {
      if (reachable !== null) setOnline(reachable);
    });
  }, []);
  return isOnline;
}
