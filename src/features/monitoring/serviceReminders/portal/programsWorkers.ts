/*
 * Carries out the requests for service programs: create, edit, list and delete. Create and edit go
 * through runSave, which dispatches the returned steps in order or, on failure, shows an error
 * notice and dispatches the failure action. List and delete catch their own failures and show no
 * notice.
 */
import { asFailure } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import type { DeleteRequest, JobRequest } from '../types';
import {
  addMaintenanceDefinitionAPI,
  executeReminderJobAPI,
  listMaintenanceDefinitionsAPI,
  updateMaintenanceDefinitionAPI,
} from './programsRequests';
import * as actions from './programsState';
import { notice, runSave } from './saving';

const PROGRAMS_PAGE = { path: 'service-reminders/manage_service_reminders' };
const GENSET_PROGRAMS_PAGE = { path: '/genset/manage_service_reminders' };

/**
 * Create and delete both refresh with this same query: the first page of 20, with task and
 * subscriber details.
 */
const listAnew = () =>
  actions.getServicePrograms({ getTasksInfo: true, getSubscribersInfo: true, pNum: 1, pSize: 20 });

export const createServiceProgramSaga = latest(actions.createServiceProgram, ({ body }, run) =>
  runSave(run, actions.createServiceProgramFailure, async () => {
    const answer = await addMaintenanceDefinitionAPI(body);
    const { result } = answer;
    // Throwing the whole answer hands its details to the failure action.
    if (!result) throw answer;
    // Only an explicit false counts as a refusal; a result without valid goes on as a success.
    if (result.valid === false) throw result.errors;
    return [
      actions.createServiceProgramSuccess(result),
      notice('Service Reminder definition created successfully'),
      result.entity_type === 'genset' ? GENSET_PROGRAMS_PAGE : PROGRAMS_PAGE,
      actions.resetServiceProgramForm(),
      listAnew(),
    ];
  }),
);

/**
 * The array is built only after the update has resolved, so a failed update runs none of these
 * steps.
 */
export const editServiceProgramSaga = latest(actions.editServiceProgram, ({ body, programId }, run) =>
  runSave(run, actions.editServiceProgramFailure, async () => [
    actions.editServiceProgramSuccess(await updateMaintenanceDefinitionAPI({ ...body, programId })),
    actions.resetServiceProgramForm(),
    notice('Service Reminder edited successfully'),
    PROGRAMS_PAGE,
  ]),
);

export const getServiceProgramSaga = latest(actions.getServicePrograms, async ({ options }, { dispatch }) => {
  try {
    dispatch(actions.getServiceProgramsSuccess((await listMaintenanceDefinitionsAPI(options)).result));
  } catch (failure) {
    dispatch(actions.getServiceProgramsFailure(failure));
  }
});

/**
 * The job carries a single account id, taken from the first program, so the programs are expected
 * to share an account. Programs with ids 4 and 9 give definition_ids [4, 9]. An empty or absent
 * list throws, and the delete worker reports that like a failed request.
 */
function toDeleteJob({ definations = [], deleteHistoryLogs, recipientsEmail }: DeleteRequest): JobRequest {
  const [first] = definations;
  if (!first) throw new Error('There is no program to delete.');
  return {
    tag: 'delete_service_reminders_job',
    input: {
      recipients: [recipientsEmail],
      definition_ids: definations.map(({ id }) => id),
      delete_history_logs: deleteHistoryLogs,
      account_id: first.account_id,
    },
  };
}

export const deleteServiceProgramSaga = latest(
  actions.deleteServiceProgram,
  async ({ body }, { dispatch }) => {
    try {
      dispatch(actions.deleteServiceProgramSuccess((await executeReminderJobAPI(toDeleteJob(body))).result));
      // Reached only after a success; on failure the modal's flag is left as it was.
      dispatch(actions.openCloseDeleteMaintainanceDefinationModal());
      dispatch(listAnew());
    } catch (failure) {
      dispatch(actions.deleteServiceProgramFailure(asFailure(failure).message));
    }
  },
);
