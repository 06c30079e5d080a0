import { useEffect, useState } from 'react';

const TICK = 30_000;

/**
 * The time, fresh enough for texts that count minutes: an age must grow also while its reading stays the same. `read`
 * may give something that changes less often, such as the day: the caller then renders only when that changes.
 */
export function useNow(read: () => number = Date.now): number {
  const [now, setNow] = useState(read);
  useEffect(() => {
    const timer = setInterval(() => setNow(read()), TICK);
    return () => clearInterval(timer);
  }, [read]);
  return now;
}
