import type { ReactNode, RefCallback } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** Free space between the focused field and the keyboard. */
  bottomOffset?: number;
  ref?: RefCallback<ScrollViewInstance>;
}

export interface KeyboardStickyViewProps {
  /** How far the view ends above the screen's bottom edge while the keyboard is closed. */
  bottomInset: number;
  children: ReactNode;
}
