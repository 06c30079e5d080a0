/*
 * Builds the back-end requests that add, update and list service tasks. Both writes add the
 * account id to the task first.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { description, read, write } from '../api/requests';
import type { ServiceTask, Stored, TaskListOptions } from '../types';

/**
 * The id is spread in last, so it replaces an account_id that the task already has. The
 * configuration is looked up with the task itself.
 */
const withAccount = (task: ServiceTask) => ({ ...task, account_id: getConfig(task).accountId });

export const addMaintenanceTaskAPI = (task: ServiceTask) =>
  write<Stored<ServiceTask>[]>('maintenanceTasks/add', withAccount(task));

export const updateMaintenanceTaskAPI = (task: ServiceTask & { taskId: string }) =>
  write(pathOf`maintenanceTasks/${task.taskId}/update`, withAccount(task));

export const listMaintenanceTasksAPI = (options: TaskListOptions = {}) =>
  read<ResponseEnvelope<Stored<ServiceTask>[] | null>>(
    'maintenanceTasks/list',
    { description: description(options.getDescription), ids: options.ids },
    options,
  );
