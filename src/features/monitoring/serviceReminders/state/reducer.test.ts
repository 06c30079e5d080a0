import type { Action } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/store/accountChanged';
import { getAtPath } from '@/core/store/path';
import { showExportModal } from '../portal/emailExportState';
import * as programs from '../portal/programsState';
import { changeMaintenancePage } from '../portal/reminderActions';
import * as tasks from '../portal/tasksState';
import { initialState } from './initialState';
import { serviceRemindersReducer } from './reducer';
import * as reminders from './reminders';

const page = (pnum: number, id: string) =>
  reminders.getServiceRemindersSuccess({ result: { paging: { pnum }, reminders: [{ id }] } }, true);
const askPage = (pnum: number) => reminders.getServiceRemindersList({ pnum });
const counted = reminders.getServiceRemindersCountSuccess({ status_count: { due: 3 } });
const failed = reminders.getServiceRemindersFailed();
const switched = accountChanged({ accountId: 'other' });

const ROWS = 'servicereminders.reminders';
const PROGRAM = 'servicePrograms.addProgram';
const DELETION = 'servicePrograms.deleteProgram';

test.each<[string, Action[], string, unknown]>([
  [
    'a later page is appended, even twice',
    [page(1, 'a'), page(2, 'b'), page(2, 'b')],
    ROWS,
    [{ id: 'a' }, { id: 'b' }, { id: 'b' }],
  ],
  ['page 1 replaces in spite of concat', [page(1, 'a'), page(1, 'b')], ROWS, [{ id: 'b' }]],
  [
    'a failed page 1 leaves rows that nothing is appended to',
    [askPage(1), page(1, 'a'), askPage(1), failed],
    'servicereminders',
    { reminders: [{ id: 'a' }] },
  ],
  [
    'nor is another selection shown the rows of this one',
    [askPage(1), page(1, 'a'), reminders.getServiceRemindersList({ pnum: 1, status: 'due' }), failed],
    'servicereminders',
    {},
  ],
  [
    'a failed page 2 can be asked for again',
    [askPage(1), page(1, 'a'), askPage(2), failed],
    'servicereminders.paging',
    { pnum: 1 },
  ],
  ['a quick count leaves the list loading', [askPage(1), counted], 'listLoading', true],
  ['another account has no rows', [page(1, 'a'), switched], 'servicereminders', {}],
  ['another account has no counts', [counted, switched], 'count', undefined],
  [
    'a refused log has no message',
    [reminders.createMaintenanceHistoryFailed({ status: { msg: 'No' } })],
    'createError',
    undefined,
  ],
  ['the page is chosen', [changeMaintenancePage('tasks')], 'maintenanceSelectedPage', 'tasks'],
  [
    "a program's form is filled field by field",
    [
      programs.setProgramFormData({ currentView: 'vehicles', vehicles: { ids: [1] } }),
      programs.changeSelectionOption('groups'),
      programs.changeFieldValue('name', 'Oil', 'basicDetails'),
      programs.changeFieldValue('subscribers', ['a']),
    ],
    PROGRAM,
    {
      currentView: 'basicDetails',
      vehicles: { ids: [1], selectionOption: 'groups' },
      basicDetails: { name: 'Oil' },
      subscribers: ['a'],
    },
  ],
  ['its view is chosen', [programs.changeCurrentView('gensets')], `${PROGRAM}.currentView`, 'gensets'],
  [
    'a second deletion keeps the outcome of the first',
    [programs.deleteServiceProgramSuccess([]), programs.deleteServiceProgram({ recipientsEmail: '' })],
    DELETION,
    { deleted: true, loading: true, error: null },
  ],
  [
    'a deletion is forgotten',
    [programs.deleteServiceProgramFailure('No'), programs.resetDeleteServiceProgram()],
    DELETION,
    initialState.servicePrograms.deleteProgram,
  ],
  [
    "a task's form is filled",
    [
      tasks.setTaskFormData({ basicDetails: { name: 'Oil' } }),
      tasks.changeTaskValue('hours', 2, 'basicDetails'),
    ],
    'serviceTasks.addTask',
    { basicDetails: { name: 'Oil', hours: 2 } },
  ],
  [
    'tasks are set',
    [tasks.setServiceTasksList([{ _id: 't' }])],
    'serviceTasks.serviceTasksList',
    [{ _id: 't' }],
  ],
  [
    "the export's dialog toggles",
    [showExportModal(), showExportModal(), showExportModal()],
    'reminderExport.showExportModal',
    true,
  ],
])('%s', (_, actions, path, expected) => {
  const state = actions.reduce((held, action) => serviceRemindersReducer(held, action), initialState);
  expect(getAtPath(state, path)).toEqual(expected);
});
