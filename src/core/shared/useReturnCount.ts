import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useOnReconnect } from './useOnReconnect';

/** How often the app has come back to the foreground, or online: each time, what it shows may have become outdated. */
export function useReturnCount(): number {
  const [count, setCount] = useState(0);
  const countReturn = () => setCount((before) => before + 1);
  useOnReconnect(countReturn);

  useEffect(() => {
    let isAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && isAway) setCount((before) => before + 1);
      // An iPhone calls the app inactive before and after that, but also under a mere notice.
      if (state !== 'inactive') isAway = state === 'background';
    });
    return () => subscription.remove();
  }, []);

  return count;
}
