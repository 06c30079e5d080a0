import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardScrollViewProps, KeyboardStickyViewProps } from './types';

// Browsers make room for their keyboard themselves.
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;
export const KeyboardScrollView = ({ bottomOffset, ...props }: KeyboardScrollViewProps) => (
  <ScrollView {...props} />
);
export const KeyboardStickyView = ({ children }: KeyboardStickyViewProps) => children;
