import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';

interface Props {
  route: { key: string };
  children: ReactNode;
}

/** Drops a screen when the drawer shows another one. A modal above the drawer leaves it alone, unlike `useIsFocused`. */
export function AfreshLayout({ route, children }: Props) {
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return isShown ? <ErrorBoundary>{children}</ErrorBoundary> : null;
}
