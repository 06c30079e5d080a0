/*
 * Registers the filters screen as a modal route and types its parameters, which may be left out
 * altogether.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import type { FilterName } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    FiltersScreen: { filters: readonly FilterName[] } | undefined;
  }
}

export const filterRoutes = [
  defineRoute({
    name: 'FiltersScreen',
    place: 'modal',
    filters: 'keeps',
    // The dynamic import puts off loading the screen's code until this function is called.
    load: () => import('./screens/FiltersScreen'),
  }),
];
