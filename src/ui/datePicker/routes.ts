import { defineRoute } from '@/core/navigation/routeRows';

export const datePickerRoutes = [
  defineRoute({
    name: 'DateRangePickerScreen',
    place: 'modal',
    load: () => import('./DateRangePickerScreen'),
    isNavigator: true,
    filters: 'keeps',
    header: { title: (t) => t('Select Date Range'), look: 'flat' },
  }),
];
