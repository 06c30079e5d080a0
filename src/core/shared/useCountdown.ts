import { useEffect, useState } from 'react';

const SECOND = 1000;

const runFor = (seconds: number) => ({ seconds, endsAt: Date.now() + seconds * SECOND });

/**
 * Whole seconds until a moment, so that a phone that slept in between comes back to the right number.
 * Runs from the start when it is given seconds.
 */
export function useCountdown(initialSeconds = 0) {
  const [run, setRun] = useState(() => runFor(initialSeconds));
  const [secondsLeft, setSecondsLeft] = useState(initialSeconds);

  useEffect(() => {
    let left = run.seconds;
    const tick = () => {
      // Each tick takes a second at least, or a clock that is set back would hold the countdown up.
      left = Math.max(0, Math.min(left - 1, Math.round((run.endsAt - Date.now()) / SECOND)));
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    };
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, [run]);

  return {
    secondsLeft,
    /** Begins anew; `shown` stands until the first second has passed. */
    start(seconds: number, shown = seconds) {
      setRun(runFor(seconds));
      setSecondsLeft(shown);
    },
  };
}
