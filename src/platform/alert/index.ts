import { Alert } from 'react-native';
import type { ShowNativeAlert } from './types';

export const showNativeAlert: ShowNativeAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons);
