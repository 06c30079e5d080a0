import { caseReducer } from '@/core/store/caseReducer';
import { exportCases } from '../portal/emailExportState';
import { programCases } from '../portal/programsState';
import { taskCases } from '../portal/tasksState';
import { initialState } from './initialState';
import { reminderCases } from './reminders';

export const serviceRemindersReducer = caseReducer(initialState, [
  ...reminderCases,
  ...programCases,
  ...taskCases,
  ...exportCases,
]);
