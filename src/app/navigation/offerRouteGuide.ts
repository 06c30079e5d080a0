/*
 * Offers a global object through which routes can be listed and opened by name. A name is first
 * looked up in the registry, and an unknown one does nothing.
 */
import { navigate, navigationRef, popTo } from '@/core/navigation/navigation';
import type { RouteGuide } from '@/core/navigation/routeGuide';
import { findRoute, getRoutesIn } from '@/core/navigation/routeRegistry';

const guide: RouteGuide = {
  // Keeps only the rows that the mounted drawer holds; without a drawer state the list is empty.
  listDrawerRoutes() {
    const drawer = navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainDrawer');
    return getRoutesIn('drawer')
      .filter(({ name }) => drawer?.state?.routeNames?.includes(name))
      .map(({ name, scope }) => ({ name, scope }));
  },
  openDrawerRoute(name) {
    const row = getRoutesIn('drawer').find((one) => one.name === name);
    if (row) navigate(row.name);
  },
  openRoute(name, params) {
    const row = findRoute(name);
    if (row) popTo(row.name, params);
  },
};

export function offerRouteGuide(): void {
  globalThis.marsolvRoutes = guide;
}
