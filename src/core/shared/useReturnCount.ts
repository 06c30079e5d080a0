import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { AppState } from 'react-native';
import { useOnReconnect } from './useOnReconnect';

/**
 * How often the app has come back to the foreground, or online: each time, what it shows may have become outdated. A
 * screen that lies behind another one by then hears of it when it is in front again.
 */
export function useReturnCount(): number {
  const [count, countReturn] = useReducer((before: number) => before + 1, 0);
  useOnReconnect(countReturn);

  useEffect(() => {
    let isAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && isAway) countReturn();
      // An iPhone calls the app inactive before and after that, but also under a mere notice.
      if (state !== 'inactive') isAway = state === 'background';
    });
    return () => subscription.remove();
  }, []);

  const isFocused = useIsFocused();
  const [heard, setHeard] = useState(count);
  if (isFocused && heard !== count) setHeard(count);
  return heard;
}
