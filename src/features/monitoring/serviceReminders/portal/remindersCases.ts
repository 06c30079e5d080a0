/*
 * Handles those two actions on the feature's state itself, with NO_LOG supplying the cleared log
 * fields.
 */
import { on } from '../state/cases';
import { NO_LOG } from '../state/initialState';
import { changeMaintenancePage, resetServiceLogSuccess } from './reminderActions';

export const portalCases = [
  on(resetServiceLogSuccess, () => NO_LOG),
  on(changeMaintenancePage, (_, { selectedPage }) => ({ maintenanceSelectedPage: selectedPage })),
];
