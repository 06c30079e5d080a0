import { findRoute } from '@/core/navigation/routeRegistry';
import type { RouteRow } from '@/core/navigation/routeRows';

interface NavigatorState {
  index?: number;
  routes: readonly { name: string; state?: NavigatorState }[];
}

export interface FocusedScreen {
  name: string;
  /** Its own, or that of the navigator that it lives in. */
  row: RouteRow | undefined;
}

/** The innermost focused route; nothing while that is a navigator whose screens have yet to mount. */
export function findFocusedScreen(
  state: NavigatorState | undefined,
  outer?: RouteRow,
): FocusedScreen | undefined {
  const route = state?.routes[state.index ?? 0];
  if (!route) return undefined;
  const own = findRoute(route.name);
  if (route.state) return findFocusedScreen(route.state, own ?? outer);
  return own?.isNavigator ? undefined : { name: route.name, row: own ?? outer };
}
