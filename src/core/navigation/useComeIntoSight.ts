import { useNavigation } from '@react-navigation/native';

/**
 * Gives a function that waits until nothing lies above this screen. What leads on from here does so then, lest it cover
 * an alert that was tapped meanwhile; from a screen that is left, never.
 */
export function useComeIntoSight(): () => Promise<void> {
  const navigation = useNavigation();
  return () =>
    new Promise((resolve) => {
      if (navigation.isFocused()) return resolve();
      const stop = navigation.addListener('focus', () => {
        stop();
        resolve();
      });
    });
}
