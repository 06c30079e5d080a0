import { useEffect, useRef } from 'react';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';

/** Gives the signal that is aborted as the screen leaves its stack. */
export function useLeaveSignal(): () => AbortSignal {
  const controller = useRef(new AbortController());
  useBeforeRemove(() => controller.current.abort());
  useEffect(() => {
    // A fast refresh ends effects and runs them again.
    if (controller.current.signal.aborted) controller.current = new AbortController();
    return () => controller.current.abort();
  }, []);
  return () => controller.current.signal;
}
