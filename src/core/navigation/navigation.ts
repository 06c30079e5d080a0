import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { NestedRoute, RouteParams } from './routeParams';

/** Navigation for code that has no screen's navigation object. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Does nothing while no navigator is on screen. */
export function navigate<Name extends keyof RouteParams>(name: Name, params?: RouteParams[Name]): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Replaces everything that is open by one route. */
export function resetTo(name: keyof RouteParams, params?: NestedRoute): void {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }
}
