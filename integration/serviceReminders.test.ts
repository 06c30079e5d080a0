/** @jest-environment node */
import type { Action, UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { getConfig, setConfig } from '@/core/config/configStore';
import { pathHistory } from '@/core/shared/pathHistory';
import {
  getProgramById,
  getServiceProgramFormData,
  getServiceTaskData,
  getTaskById,
} from '@/core/store/portalAccessors';
import { store } from '@/core/store/store';
import { atOnce } from '@/core/store/workers';
import { serviceStatusCountAPI } from '@/features/monitoring/serviceReminders/api/reminders';
import { createServiceReminderModule } from '@/features/monitoring/serviceReminders/module';
import { sendEmailExport } from '@/features/monitoring/serviceReminders/portal/emailExportState';
import * as programs from '@/features/monitoring/serviceReminders/portal/programsState';
import * as tasks from '@/features/monitoring/serviceReminders/portal/tasksState';
import { startForm, toHistoryEntry } from '@/features/monitoring/serviceReminders/serviceLog';
import { initialState } from '@/features/monitoring/serviceReminders/state/initialState';
import * as reminders from '@/features/monitoring/serviceReminders/state/reminders';
import { countOf, STATUSES } from '@/features/monitoring/serviceReminders/statuses';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { loginAPI } from '@/features/user/auth/api/login';
import { forkSandbox } from './forkSandbox';

const sandbox = forkSandbox();
/**
 * Until beforeAll has added the module, the store has no such part, and the initial state takes
 * its place.
 */
const state = () => store.getState().servicereminders ?? initialState;

/** What has been dispatched: an action by its name, a notice by its text. */
let heard: string[] = [];
/**
 * The guard accepts whatever action comes. A type such as "servicereminders/GET_SERVICE_TASK_LIST"
 * is kept as its second part, "GET_SERVICE_TASK_LIST", while a snackbar action is kept as its
 * message.
 */
const listener = atOnce({ match: (_: Action): _ is UnknownAction => true }, (action) => {
  heard.push(String(setSnackbarObj.match(action) ? action.payload.message : action.type.split('/')[1]));
});

/** Gives what the workers dispatched in answer. */
async function settle(action: Action) {
  store.dispatch(action);
  // Cleared after the dispatch, so the request itself is not in the list, and the answers, which
  // come over the network, are. A new array, not an emptied one, leaves the lists returned earlier
  // as they were.
  heard = [];
  await waitFor(
    () => {
      const { listLoading, creating, servicePrograms: p, serviceTasks: t, reminderExport } = state();
      const flags = [
        listLoading,
        creating,
        p.loading,
        p.fetching,
        p.deleteProgram.loading,
        t.updating,
        t.fetching,
      ];
      // One wait serves the different requests of this file, whichever flag they raise. A flag
      // that is undefined passes, as it is not true.
      expect([...flags, reminderExport.sending]).not.toContain(true);
    },
    { timeout: 10_000, interval: 10 },
  );
  return heard;
}

/**
 * The name is the beginning of a username, and the first sample user that fits is taken.
 */
async function signIn(name: string) {
  const { username = '', password = '' } =
    sandbox().sampleUsers.find((user) => user.username.startsWith(name)) ?? {};
  await loginAPI({ username, pwd: password });
}

/**
 * Returns the very array that the store holds, which lets a later test compare by identity.
 */
async function listed(entity_ids?: string) {
  await settle(reminders.getServiceRemindersList({ entity_ids }));
  return state().servicereminders.reminders ?? [];
}

beforeAll(async () => {
  setConfig({ baseUrl: sandbox().settings.BASE_URL });
  await signIn('farhan');
  const module = createServiceReminderModule();
  // The listener has no module of its own, so it joins the workers of this one.
  store.addModules([{ ...module, workers: [listener, ...module.workers] }]);
});

test('a task is created and edited, and a program on it is created, edited and deleted', async () => {
  // Puts something in the form, so that its being empty after the creation shows a reset.
  store.dispatch(tasks.changeTaskValue('name', 'Grease', 'basicDetails'));
  // A form's field of this name must not send the token elsewhere.
  expect(await settle(tasks.createServiceTask({ name: 'Grease', baseUrl: 'http://127.0.0.1:1/' }))).toEqual([
    'CREATE_SERVICE_TASK_SUCCESS',
    'Service Task created successfully',
    'RESET_TASK_FORM',
    'GET_SERVICE_TASK_LIST',
    'GET_SERVICE_TASK_LIST_SUCCESS',
  ]);
  expect(getServiceTaskData()).toEqual({ basicDetails: {} });
  expect(pathHistory.location).toBe('service-reminders/service_tasks');

  // The creation has already fetched the list again, as its actions above show, so the id can be
  // read without another request.
  const taskId = state().serviceTasks.serviceTasksList?.[0]?._id ?? '';
  expect(
    await settle(tasks.editServiceTask({ name: 'Greasing', description: 'All joints' }, taskId)),
  ).toEqual(['EDIT_SERVICE_TASK_SUCCESS', 'RESET_TASK_FORM', 'Service Task edited successfully']);
  // An edit does not fetch the list again, unlike a creation, so the test asks for it. The ids
  // given here do not narrow the answer, since the edited task is still found.
  await settle(tasks.getServiceTasks({ ids: ['ignored'] }));
  expect(getTaskById(taskId)).toMatchObject({ name: 'Greasing', description: 'All joints' });

  // The program refers to the task by its id. Its task_info below therefore carries the edited
  // name, "Greasing", and not "Grease".
  const program = { name: 'Monthly', entity_type: 'genset', task_ids: [taskId] };
  expect(await settle(programs.createServiceProgram(program))).toEqual([
    'CREATE_SERVICE_PROGRAM_SUCCESS',
    'Service Reminder definition created successfully',
    'RESET_PROGRAM_FORM',
    'GET_SERVICE_PROGRAMS',
    'GET_SERVICE_PROGRAMS_SUCCESS',
  ]);
  // After a creation the path begins with the program's entity type, while after an edit it is the
  // same for whatever type.
  expect(pathHistory.location).toBe('/genset/manage_service_reminders');

  const id = state().servicePrograms.serviceProgramsList?.definitions?.[0]?._id ?? '';
  expect(await settle(programs.editServiceProgram({ ...program, name: 'Weekly' }, id))).toEqual([
    'EDIT_SERVICE_PROGRAM_SUCCESS',
    'RESET_PROGRAM_FORM',
    'Service Reminder edited successfully',
  ]);
  expect(pathHistory.location).toBe('service-reminders/manage_service_reminders');
  await settle(programs.getServicePrograms({ getDescription: true, getTasksInfo: true }));
  expect(getProgramById(id)).toMatchObject({ name: 'Weekly', task_info: [{ name: 'Greasing' }] });

  const definations = [{ id, account_id: getConfig().accountId ?? '' }];
  expect(
    await settle(programs.deleteServiceProgram({ definations, recipientsEmail: 'a@b.example' })),
  ).toEqual([
    'DELETE_SERVICE_PROGRAM_SUCCESS',
    'OPEN_CLOSE_DELETE_MAINTAINANCE_DEFINATION_MODAL',
    'GET_SERVICE_PROGRAMS',
    'GET_SERVICE_PROGRAMS_SUCCESS',
  ]);
  // The deletion ends with a new fetch of the programs, so the store is up to date here.
  expect(getProgramById(id)).toBeUndefined();
});

test('an invalid program fails although its answer says 200, and its form stays', async () => {
  // Fills the form first, so that the name still being there afterwards shows that a failure
  // doesn't reset it.
  store.dispatch(programs.changeFieldValue('name', 'Yearly', 'basicDetails'));
  expect(await settle(programs.createServiceProgram({ name: 'Yearly', task_ids: ['none'] }))).toEqual([
    'Something went wrong',
    'CREATE_SERVICE_PROGRAM_FAILURE',
  ]);
  // The reasons given in the answer are put beside the form's fields, which is where a user can
  // correct them.
  expect(getServiceProgramFormData()).toMatchObject({
    basicDetails: { name: 'Yearly' },
    error: ['Unknown task "none"'],
  });
});

test('an export starts a job, but only at our own back end', async () => {
  const url = `${getConfig().baseUrl}reminder/listServiceReminder/email?recipients=a@b.example`;
  await settle(sendEmailExport(url));
  expect(state().reminderExport).toMatchObject({ sent: true, job_id: expect.any(String) });

  await settle(sendEmailExport(url.replace('://', '://elsewhere@')));
  // The refusal also clears the success of the export before it, so no old job id is left behind.
  expect(state().reminderExport).toMatchObject({
    sent: false,
    job_id: null,
    error: expect.stringMatching(/own back end/),
  });
});

test('a logged service gives way to the next, and cannot be logged again', async () => {
  const [reminder = { id: '' }] = await listed();
  const form = { ...startForm(reminder), cost: '4500', date: new Date('2026-03-10') };
  // The action is built once and dispatched twice, so the second attempt names the same reminder
  // with the same values.
  const log = reminders.createMaintenanceHistory(toHistoryEntry(form, reminder));

  expect(await settle(log)).toEqual(['CREATE_MAINTENANCE_HISTORY_SUCCESS']);
  // A vehicle can have reminders for several tasks, so the list is narrowed to the task that was
  // logged.
  const next = (await listed(reminder.entity_id ?? '')).filter(
    ({ task_info }) => task_info?.name === reminder.task_info?.name,
  );
  // The array must match in length too: one reminder is left for the task. If the logged service
  // was number 3, it is number 4.
  expect(next).toMatchObject([
    { service_number: (reminder.service_number ?? 0) + 1, status_info: { status: 'up_coming' } },
  ]);
  // The reminder has been dealt with by the first log, so the same entry is turned down.
  expect(await settle(log)).toEqual(['CREATE_MAINTENANCE_HISTORY_FAILED']);
});

test("single vehicles' lists and counts are kept side by side, while the last of two other counts wins", async () => {
  const shown = await listed();
  // The set drops repeated vehicles, since one vehicle may have several reminders, and the first
  // two different ids are taken.
  const [one = '', other = ''] = new Set(shown.map(({ entity_id }) => entity_id ?? ''));

  // Emptied by hand, because these requests overlap and can't go through settle, which waits for
  // one at a time.
  heard = [];
  for (const entity_ids of [one, other]) {
    store.dispatch(reminders.getServiceRemindersCount({ entity_ids }));
    store.dispatch(reminders.getServiceRemindersCount({ entity_ids, storeCountByVehicle: true }));
  }
  store.dispatch(reminders.getServiceRemindersList({ entity_ids: one, storeListByVehicle: true }));
  await waitFor(
    () => {
      expect(Object.keys(state().countForVehicle ?? {})).toHaveLength(2);
      // The list of a vehicle has to be as long as the sum of its counts over all statuses.
      expect(state().serviceRemindersByVehicle?.[one]).toHaveLength(
        countOf(state().countForVehicle?.[one], STATUSES),
      );
      // Four counts are asked for and three succeed: the two kept by vehicle, and the later of the
      // two others, which replaces the earlier one.
      expect(heard.filter((name) => name === 'GET_SERVICEREMINDERS_COUNT_SUCCESS')).toHaveLength(3);
    },
    { timeout: 10_000 },
  );
  // Compared by identity: a list kept by vehicle must not even replace the general list with an
  // equal one.
  expect(state().servicereminders.reminders).toBe(shown);
});

test('access to all reminders takes in the accounts below', async () => {
  // Changes the signed-in user for whatever runs after this in the file.
  await signIn('ravi');
  const total = async (canAccessAllReminders: boolean) =>
    countOf((await serviceStatusCountAPI({ canAccessAllReminders })).status_count ?? {}, STATUSES);
  // Sums the counts of all statuses, with a missing status_count as zero. The wider access has to
  // give strictly more, so an account with nothing below it would fail here.
  expect(await total(true)).toBeGreaterThan(await total(false));
});
