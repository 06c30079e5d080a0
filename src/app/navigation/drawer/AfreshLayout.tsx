import type { ReactNode } from 'react';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { guardScreen } from '../guardScreen';

interface Props {
  route: { name: string };
  children: ReactNode;
}

/** Drops a screen when the drawer shows another one. */
export function AfreshLayout({ route, children }: Props) {
  return useShownDrawerRoute() === route.name ? guardScreen({ route, children }) : null;
}
