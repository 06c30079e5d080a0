import { Alert } from 'react-native';
import type { ShowNativeAlert } from './types';

/** Milliseconds within which the second tap of a double tap comes: before the phone shows what the first has opened. */
const DOUBLE_TAP = 400;

let last = { title: '', at: 0 };

export const showNativeAlert: ShowNativeAlert = (title, message, buttons) => {
  const at = Date.now();
  if (title === last.title && at - last.at < DOUBLE_TAP) return;
  last = { title, at };
  Alert.alert(title, message, buttons);
};
