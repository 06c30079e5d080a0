import { useRef } from 'react';

/** Joins a `ShareDetails`, which takes `shareHandler`, to the button that calls `share`. */
export function useShareEntry() {
  const entry = useRef<() => void>(undefined);
  return {
    shareHandler(share: () => void) {
      entry.current = share;
    },
    share: () => entry.current?.(),
  };
}
