import { useEffect, useState } from 'react';

/** Neither the scan for a camera nor its link times out, so after this many milliseconds the fitter may give up. */
const WAY_OUT_DELAY = 30_000;

/** Whether a step has waited long, without a break. */
export function useIsOverdue(isWaiting: boolean): boolean {
  const [isOverdue, setOverdue] = useState(false);
  if (isOverdue && !isWaiting) setOverdue(false);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setOverdue(true), WAY_OUT_DELAY);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isOverdue;
}
