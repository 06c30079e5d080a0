/*
 * Carries out the requests for service tasks. Create and edit run through runSave, which turns a
 * thrown failure into an error notice and the failure action, and pushes the page path only while
 * the run is not over. Listing dispatches its own outcome and shows no notice.
 */
import { latest } from '@/core/store/workers';
import { notice, runSave } from './saving';
import { addMaintenanceTaskAPI, listMaintenanceTasksAPI, updateMaintenanceTaskAPI } from './tasksRequests';
import * as actions from './tasksState';

const TASKS_PAGE = { path: 'service-reminders/service_tasks' };

export const createServiceTaskSaga = latest(actions.createServiceTask, ({ body }, run) =>
  runSave(run, actions.createServiceTaskFailure, async () => {
    const answer = await addMaintenanceTaskAPI(body);
    // An empty array passes this check and is reported as false below; only a missing result
    // fails.
    if (!answer.result) throw answer;
    // The form is reset after the success action, which would otherwise set created on the fresh
    // form.
    return [
      actions.createServiceTaskSuccess(answer.result[0] ?? false),
      notice('Service Task created successfully'),
      actions.resetServiceTaskForm(),
      actions.getServiceTasks(),
      TASKS_PAGE,
    ];
  }),
);

export const editServiceTaskSaga = latest(actions.editServiceTask, ({ body, taskId }, run) =>
  runSave(run, actions.editServiceTaskFailure, async () => [
    actions.editServiceTaskSuccess(await updateMaintenanceTaskAPI({ ...body, taskId })),
    actions.resetServiceTaskForm(),
    notice('Service Task edited successfully'),
    TASKS_PAGE,
  ]),
);

/** Always lists all tasks, whatever the action's query. */
export const getServiceTaskSaga = latest(actions.getServiceTasks, async (_, { dispatch }) => {
  try {
    dispatch(actions.getServiceTaskSuccess((await listMaintenanceTasksAPI({ getDescription: true })).result));
  } catch (failure) {
    dispatch(actions.getServiceTaskFailure(failure));
  }
});
