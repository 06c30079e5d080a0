import { flatAction } from '@/core/store/flatAction';

export const changeMaintenancePage = flatAction(
  'servicereminders/CHANGE_MAINTENANCE_PAGE',
  (selectedPage: string) => ({ selectedPage }),
);
