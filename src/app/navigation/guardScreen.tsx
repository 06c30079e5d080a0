import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';

/** The `screenLayout` of every navigator: a screen's fault stays its own. */
export const guardScreen = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>{children}</ErrorBoundary>
);
