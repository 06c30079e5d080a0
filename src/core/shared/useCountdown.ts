import { useEffect, useState } from 'react';

const SECOND = 1000;

/**
 * Whole seconds until a moment, so that a phone that slept in between comes back to the right number.
 * Runs from the start when it is given seconds.
 */
export function useCountdown(initialSeconds = 0) {
  const [endsAt, setEndsAt] = useState(() => Date.now() + initialSeconds * SECOND);
  const [secondsLeft, setSecondsLeft] = useState(initialSeconds);

  useEffect(() => {
    const tick = () => {
      const left = Math.max(0, Math.round((endsAt - Date.now()) / SECOND));
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    };
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, [endsAt]);

  return {
    secondsLeft,
    /** Begins anew; `shown` stands until the first second has passed. */
    start(seconds: number, shown = seconds) {
      setEndsAt(Date.now() + seconds * SECOND);
      setSecondsLeft(shown);
    },
  };
}
