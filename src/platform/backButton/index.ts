/*
 * Connects listeners to the phone's back key through BackHandler, which asks the newest first.
 */
import { BackHandler } from 'react-native';
import type { BackButton } from './types';

export const onBackButton: BackButton['onBackButton'] = (listener) => {
  // True ends the round, so an answer of undefined also takes the press; only false passes it on.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener() !== false);
  return () => subscription.remove();
};

export const onDeclinedBackButton: BackButton['onDeclinedBackButton'] = () => () => {};
