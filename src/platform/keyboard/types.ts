import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** Free space between the focused field and the keyboard. */
  bottomOffset?: number;
}

export interface KeyboardStickyViewProps {
  /** How far the view ends above the screen's bottom edge while the keyboard is closed. */
  bottomInset: number;
  children: ReactNode;
}
