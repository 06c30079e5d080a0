import { useEffect, useState } from 'react';
import i18n from '@/i18n';

const TICK = 30_000;

/**
 * The time, fresh enough for texts that count minutes: an age must grow also while its reading stays the same. `read`
 * may give something that changes less often, such as the day: the caller then renders only when that changes.
 */
export function useNow(read: () => number = Date.now): number {
  const [now, setNow] = useState(read);
  useEffect(() => {
    const refresh = () => setNow(read());
    const timer = setInterval(refresh, TICK);
    // Ages are written again in a new language.
    const unsubscribe = i18n.subscribe(refresh);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [read]);
  return now;
}
