import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * While its screen is in sight, the phone's back key asks the handler, which answers whether it has dealt with the
 * press. An alert that a push has opened above closes as ever.
 */
export function useBackButtonHandler(handler: () => boolean): void {
  const navigation = useNavigation();
  const handle = useEffectEvent(handler);
  useEffect(() => onBackButton(() => navigation.isFocused() && handle()), [navigation]);
}

/** While the screen is in sight, the back key does nothing. */
export function useDisableBackAction(): void {
  useBackButtonHandler(() => true);
}
