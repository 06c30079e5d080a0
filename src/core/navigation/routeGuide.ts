/** With `OFFERS_ROUTE_GUIDE` it stands in the page as `marsolvRoutes`, so that one journey can walk the whole route table. */
export interface RouteGuide {
  /** Those that the signed-in person has, with or without an item in the panel. */
  listDrawerRoutes(): { name: string; scope: string }[];
  openDrawerRoute(name: string): void;
  /** For the few screens that no other screen opens. */
  openRoute(name: string, params?: object): void;
}

declare global {
  var marsolvRoutes: RouteGuide | undefined;
}
