import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Drops a screen when another one gets the focus. */
export const StartsAfresh = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);
