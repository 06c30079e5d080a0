import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScreenLayout } from '../ScreenLayout';

/** Drops a screen when another one gets the focus. */
export const AfreshLayout = ({ children }: { children: ReactNode }) => (
  <ScreenLayout>{useIsFocused() ? children : null}</ScreenLayout>
);
