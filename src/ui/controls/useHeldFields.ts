import { useEffect } from 'react';
import { Keyboard } from 'react-native';

const HELD = { pointerEvents: 'none' } as const;

/** Gives the style that holds a form's fields while it is being sent: what is typed after the values have left is lost. */
export function useHeldFields(isSending: boolean) {
  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);
  return isSending && HELD;
}
