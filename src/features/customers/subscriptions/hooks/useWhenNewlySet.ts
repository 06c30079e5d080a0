import { useEffect, useEffectEvent, useRef } from 'react';

/** Reacts to a request's outcome in the store: each time it changes to something, but not to the one found on mount. */
export function useWhenNewlySet(outcome: unknown, react: () => void): void {
  const last = useRef(outcome);
  const reactNow = useEffectEvent(react);
  useEffect(() => {
    if (outcome && outcome !== last.current) reactNow();
    last.current = outcome;
  }, [outcome]);
}
