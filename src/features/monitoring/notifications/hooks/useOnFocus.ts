import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the screen comes to the front, and not when what it reads changes meanwhile. */
export function useOnFocus(action: () => void): void {
  const isFocused = useIsFocused();
  const act = useEffectEvent(action);
  useEffect(() => {
    if (isFocused) act();
  }, [isFocused]);
}
