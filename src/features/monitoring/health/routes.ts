/*
 * Declares the health screens: one tab of the vehicle and two modals. Their code is imported when
 * `load` is called, not together with this list.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { modalTitle } from '@/ui/text/modalTitle';

export const healthRoutes = [
  defineRoute({
    name: 'VehicleHealthScreen',
    place: 'vehicleTab',
    title: 'health',
    order: 3,
    shownWith: 'health',
    filters: 'keeps',
    load: () => import('./screens/VehicleHealthScreen'),
  }),
  defineRoute({
    name: 'VehicleHealthDetailsScreen',
    place: 'modal',
    header: { title: (t, params) => modalTitle(params?.name || 'Health Details')(t), look: 'flatWithLine' },
    filters: 'keeps',
    load: () => import('./screens/VehicleHealthDetailsScreen'),
  }),
  defineRoute({
    name: 'BctGraphScreen',
    place: 'modal',
    header: {
      // A title from the params is shown as it comes; just the fallback key goes through
      // translation.
      title: (t, params) => params?.title || modalTitle('BCT.battery_temparature_forecasting')(t),
      look: 'flat',
    },
    fromBottom: true,
    load: () => import('./screens/BctGraphScreen'),
  }),
];
