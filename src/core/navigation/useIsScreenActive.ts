import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

const isInForeground = () => AppState.currentState === 'active';

/** The screen has the focus, and the app is in the foreground. */
export function useIsScreenActive(): boolean {
  const isFocused = useIsFocused();
  return useSyncExternalStore(subscribe, isInForeground) && isFocused;
}
