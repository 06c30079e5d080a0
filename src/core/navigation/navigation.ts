import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { NestedRoute, RouteName, RouteParams } from './routeParams';
import { findRoute } from './routeRegistry';

/** Navigation for code that has no screen's navigation object. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

const NAVIGATORS: Partial<Record<string, RouteName>> = { drawer: 'MainDrawer', modal: 'ModalNavigator' };

type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Opens a root, drawer or modal route from anywhere. Does nothing while no navigator is on screen. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  if (!navigationRef.isReady()) return;
  const navigator = NAVIGATORS[findRoute(name)?.place ?? 'root'];
  const target = navigator ?? name;
  // There is one drawer: what lies over it closes, lest a second one open on top.
  const options = { pop: target === 'MainDrawer' };
  navigationRef.dispatch(
    CommonActions.navigate(target, navigator ? { screen: name, params } : params, options),
  );
}

/** Replaces everything that is open by one route. */
export function resetTo(name: RouteName, params?: NestedRoute): void {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }
}
