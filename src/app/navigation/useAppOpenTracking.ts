/*
 * Reports the launch once on mount, then compares each app state with the one before.
 * `useEffectEvent` gives the latest analytics client without subscribing again.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';

/** Counts launches and returns to the foreground. */
export function useAppOpenTracking(): void {
  const analytics = useMixpanel();
  const track = useEffectEvent((eventName: string) => analytics?.track(eventName));

  useEffect(() => {
    track('AppV2: Initial Launch');
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      // Going from 'inactive' straight back to 'active' counts as a return too.
      const wasAway = previous === 'inactive' || previous === 'background';
      if (wasAway && state === 'active') track('AppV2: Foreground');
      previous = state;
    });
    return () => subscription.remove();
  }, []);
}
