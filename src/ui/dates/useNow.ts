import { useEffect, useState } from 'react';

const TICK = 30_000;

/** The time, fresh enough for texts that count minutes: an age must grow also while its reading stays the same. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TICK);
    return () => clearInterval(timer);
  }, []);
  return now;
}
