import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnline } from './useIsOnline';

/** Calls back each time the network returns after an outage. */
export function useOnReconnect(callback: () => void): void {
  const onReconnect = useEffectEvent(callback);
  const isOnline = useIsOnline();
  const wasOnline = useRef(isOnline);
  useEffect(() => {
    if (isOnline && !wasOnline.current) onReconnect();
    wasOnline.current = isOnline;
  }, [isOnline]);
}
