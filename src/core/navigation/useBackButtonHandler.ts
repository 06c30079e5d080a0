import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * While the component is mounted, focused or not, the phone's back key asks the handler. It answers whether it has
 * dealt with the press.
 */
export function useBackButtonHandler(handler: () => boolean): void {
  const handle = useEffectEvent(handler);
  useEffect(() => onBackButton(() => handle()), []);
}

/** While the component is mounted, the back key does nothing. */
export function useDisableBackAction(): void {
  useBackButtonHandler(() => true);
}
