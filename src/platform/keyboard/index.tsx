import type { ReactNode } from 'react';
import {
  KeyboardAwareScrollView,
  KeyboardProvider as LibraryProvider,
  KeyboardStickyView as LibraryStickyView,
} from 'react-native-keyboard-controller';
import type { KeyboardScrollViewProps, KeyboardStickyViewProps } from './types';

/** Stands above all screens. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => (
  <LibraryProvider>{children}</LibraryProvider>
);

/** Scrolls the focused field into sight. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => <KeyboardAwareScrollView {...props} />;

/** Rides on the keyboard. */
export const KeyboardStickyView = ({ bottomInset, children }: KeyboardStickyViewProps) => (
  <LibraryStickyView offset={{ opened: bottomInset }}>{children}</LibraryStickyView>
);
