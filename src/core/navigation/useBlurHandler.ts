import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** While enabled, hears that another screen has opened above this one, as a tapped push does under any dialog. */
export function useBlurHandler(handler: () => void, isEnabled: boolean): void {
  // A component beside the navigators, such as a notice above every screen, has no navigation.
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(handler);
  useEffect(
    () => (isEnabled ? navigation?.addListener('blur', () => leave()) : undefined),
    [navigation, isEnabled],
  );
}
