import { Alert } from 'react-native';
import type { ShowNativeAlert } from './types';

/** Milliseconds within which the second tap of a double tap comes: before the phone shows what the first has opened. */
const DOUBLE_TAP = 400;

let last: { title: string; at: number } | undefined;

export const showNativeAlert: ShowNativeAlert = (title, message, buttons) => {
  const at = Date.now();
  if (title === last?.title && at - last.at < DOUBLE_TAP) return;
  last = { title, at };
  const answering = buttons.map((button) => ({
    ...button,
    onPress() {
      // An alert that has been answered may come back at once, as after a try that fails without a network.
      last = undefined;
      button.onPress?.();
    },
  }));
  Alert.alert(title, message, answering);
};
