/*
 * Checks the phone's alert against a spied Alert.alert: a repeated title is held back until the
 * alert has been answered.
 */
import { Alert } from 'react-native';
import type { ShowNativeAlert } from './types';

const { showNativeAlert } = jest.requireActual<{ showNativeAlert: ShowNativeAlert }>('./index.ts');

test('a double tap opens one alert, and an answered one comes back at once', () => {
  const shown = jest.spyOn(Alert, 'alert').mockReturnValue();
  const tryWithoutNetwork = () =>
    showNativeAlert('No Internet', 'Try again', [{ text: 'Retry', onPress: tryWithoutNetwork }]);
  const pressRetry = () => shown.mock.lastCall?.[2]?.[0]?.onPress?.();

  tryWithoutNetwork();
  tryWithoutNetwork();
  expect(shown).toHaveBeenCalledTimes(1);
  // Each press forgets the last alert before it tries again, so each opens one: 1 + 2 = 3.
  pressRetry();
  pressRetry();
  expect(shown).toHaveBeenCalledTimes(3);
});
