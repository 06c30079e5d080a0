import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { isUserUnknown } from '../loginFormState';
import type { LoginForm } from './useLoginForm';

/** How both login forms scroll. On a small phone what comes up below the button would else stay out of sight. */
export function useFormScroll(loginForm: LoginForm) {
  const view = useRef<ScrollViewInstance>(null);
  /** For what moves along with the form. */
  const scrollY = useSharedValue(0);
  const { showOtpPopup } = loginForm;
  const alertText = isUserUnknown(loginForm) ? '' : loginForm.errorText;

  useEffect(() => {
    if (showOtpPopup || alertText) view.current?.scrollToEnd();
  }, [showOtpPopup, alertText]);

  return {
    scrollY,
    scrollView: {
      ref(mounted: ScrollViewInstance | null) {
        view.current = mounted;
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        scrollY.set(nativeEvent.contentOffset.y),
      scrollEventThrottle: 16,
      bottomOffset: 24,
      showsVerticalScrollIndicator: false,
      bounces: false,
      overScrollMode: 'never',
      keyboardShouldPersistTaps: 'handled',
    } as const,
  };
}
