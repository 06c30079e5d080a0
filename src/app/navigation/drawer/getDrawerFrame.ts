import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';
import { findRoute } from '@/core/navigation/routeRegistry';
import type { DrawerFrame } from '@/core/navigation/routeRows';

/** The frame of what a drawer route shows. It is read off the route's own state, which a modal above doesn't change. */
export function getDrawerFrame(route: Partial<Route<string>> | undefined): DrawerFrame {
  const outer = findRoute(route?.name);
  if (!route || outer?.place !== 'drawer') return {};
  const inner = findRoute(getFocusedRouteNameFromRoute(route));
  if (inner?.place !== 'inner') return outer;
  return {
    header: inner.header ? { ...outer.header, ...inner.header } : outer.header,
    showsBottomTabs: inner.showsBottomTabs ?? outer.showsBottomTabs,
    allowsSwipe: inner.allowsSwipe ?? outer.allowsSwipe,
  };
}
