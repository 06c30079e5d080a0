/**
 * Params by route name. Each screen adds its own route:
 *
 *     declare module '@/core/navigation/routeParams' {
 *       interface RouteParams { FuelScreen: { vehicleId: string } | undefined }
 *     }
 */
export interface RouteParams {
  SplashScreen: undefined;
  LinkingScreen: undefined;
  LoginScreen: undefined;
  MainDrawer: NestedRoute | undefined;
  ModalNavigator: NestedRoute | undefined;
}

export type RouteName = keyof RouteParams;

/** A screen inside a navigator, with what it is to be opened with. */
export type NestedRoute = {
  [Name in RouteName]: { screen: Name; params?: RouteParams[Name] };
}[RouteName];

/** The same as the navigators want it: an interface doesn't pass for a record. */
export type RouteParamList = Pick<RouteParams, RouteName>;

declare global {
  namespace ReactNavigation {
    // Types the navigation object that screens get.
    interface RootParamList extends RouteParams {}
  }
}
