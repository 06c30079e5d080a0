import { on } from '../state/cases';
import { changeMaintenancePage } from './reminderActions';

export const portalCases = [
  on(changeMaintenancePage, (_, { selectedPage }) => ({ maintenanceSelectedPage: selectedPage })),
];
