import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName, RouteParams } from './routeParams';
import { findRoute } from './routeRegistry';

/** Navigation for code that has no screen's navigation object. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

const NAVIGATORS: Partial<Record<string, RouteName>> = { drawer: 'MainDrawer', modal: 'ModalNavigator' };

type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

interface Target {
  screen: RouteName;
  params?: object;
  /** Returns to the route if it is open already, instead of opening it again on top. */
  pop?: boolean;
  merge?: boolean;
}

/** Wraps the target in the navigators that hold it, and goes there. */
function goTo(target: Target): void {
  if (!navigationRef.isReady()) return;
  const { screen, params, ...options } = target;
  const row = findRoute(screen);
  const navigator = row?.place === 'inner' ? row.within : NAVIGATORS[row?.place ?? 'root'];
  // There is one drawer: what lies over it closes, lest a second one open on top.
  if (navigator) goTo({ screen: navigator, params: target, pop: target.pop || navigator === 'MainDrawer' });
  else navigationRef.dispatch(CommonActions.navigate(screen, params, options));
}

/** Opens any route that has a row from anywhere. Does nothing while no navigator is on screen. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  goTo({ screen: name, params, ...(name === 'MainDrawer' && { pop: true }) });
}

/** Closes what lies over a route, which keeps the params that aren't given anew. Opens it where it isn't open. */
export function popTo<Name extends RouteName>(name: Name, params?: Partial<RouteParams[Name]>): void {
  goTo({ screen: name, params, pop: true, merge: true });
}

/** Replaces everything that is open by one route of the root. */
export function resetTo<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }
}

/** Replaces the lowest route of the root. What has been opened over it stays there. */
export function replaceLowest<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;
  const routes = [{ name, params }, ...root.routes.slice(1)];
  const reset = CommonActions.reset({ ...root, index: routes.length - 1, routes });
  navigationRef.dispatch({ ...reset, target: root.key });
}
