import { differenceInMinutes } from 'date-fns';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const STALE_AFTER_MINUTES = 5;

/**
 * Tells when the app comes back with a list that may be outdated. The minutes count from the app's first change of
 * state, or from the last notice, however short the absence itself was.
 */
export function useAppStateForList() {
  const [refreshPopupVisible, setRefreshPopupVisible] = useState(false);

  useEffect(() => {
    let previous = AppState.currentState;
    let reference: number | undefined;
    const subscription = AppState.addEventListener('change', (next) => {
      const now = Date.now();
      if (reference === undefined) reference = now;
      const isBack = next === 'active' && (previous === 'inactive' || previous === 'background');
      if (isBack && differenceInMinutes(now, reference) >= STALE_AFTER_MINUTES) {
        reference = now;
        setRefreshPopupVisible(true);
      }
      previous = next;
    });
    return () => subscription.remove();
  }, []);

  return { refreshPopupVisible, setRefreshPopupVisible };
}
