import { caseReducer } from '@/core/store/caseReducer';
import { exportCases } from './emailExport';
import { initialState } from './initialState';
import { programCases } from './programs';
import { reminderCases } from './reminders';
import { taskCases } from './tasks';

export const serviceRemindersReducer = caseReducer(initialState, [
  ...reminderCases,
  ...programCases,
  ...taskCases,
  ...exportCases,
]);
