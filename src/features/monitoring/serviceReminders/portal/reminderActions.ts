/*
 * Defines two actions for the reminder pages: clearing a service log's outcome and choosing the
 * maintenance page.
 */
import { flatAction } from '@/core/store/flatAction';

export const resetServiceLogSuccess = flatAction('servicereminders/RESET_SERVICE_LOG_SUCCESS');

export const changeMaintenancePage = flatAction(
  'servicereminders/CHANGE_MAINTENANCE_PAGE',
  (selectedPage: string) => ({ selectedPage }),
);
