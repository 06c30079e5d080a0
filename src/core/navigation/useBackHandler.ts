import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/** While enabled on the focused screen, the phone's back key does this instead of leaving. */
export function useBackHandler(handler: () => void, isEnabled: boolean): void {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(handler);
  useEffect(
    () => (isFocused && isEnabled ? onBackButton(() => void goBack()) : undefined),
    [isFocused, isEnabled],
  );
}
