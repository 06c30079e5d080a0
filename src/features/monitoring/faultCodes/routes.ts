/*
 * Declares the screens for fault codes: a tab of the vehicle and two modals, one for a code's
 * details and one for the history. Each `load` wraps its import in a function, so declaring a
 * route doesn't yet load its screen.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { modalTitle } from '@/ui/text/modalTitle';

export const faultCodeRoutes = [
  defineRoute({
    name: 'FaultCodeScreen',
    place: 'vehicleTab',
    title: 'faults',
    order: 2,
    shownWith: 'faults',
    filters: 'keeps',
    load: () => import('./screens/FaultCodeScreen'),
  }),
  defineRoute({
    name: 'FaultCodeTabsNavigator',
    place: 'modal',
    isNavigator: true,
    filters: 'keeps',
    load: () => import('./screens/FaultCodeTabsNavigator'),
  }),
  defineRoute({
    name: 'FaultsHistoryScreen',
    place: 'modal',
    header: { title: modalTitle('fault codes history'), look: 'raised' },
    load: () => import('./screens/FaultsHistoryScreen'),
  }),
];
