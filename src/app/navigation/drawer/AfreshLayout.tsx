import type { ReactNode } from 'react';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';

interface Props {
  route: { name: string };
  children: ReactNode;
}

/** Drops a screen when the drawer shows another one. */
export function AfreshLayout({ route, children }: Props) {
  return useShownDrawerRoute() === route.name ? <ErrorBoundary>{children}</ErrorBoundary> : null;
}
