/*
 * Defines the actions and reducer cases for service tasks, all working on the serviceTasks part of
 * the state. The form lives in addTask, the fetched tasks in serviceTasksList, and flags beside
 * them follow each request from start to outcome. The workers answer the request actions and
 * dispatch the success or failure that settles those flags.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { carryingField, withField, within } from '../state/cases';
import { initialState } from '../state/initialState';
import type { FormFields, ServiceTask, Stored, TaskListOptions } from '../types';

export const changeTaskValue = flatAction('servicereminders/CHANGE_TASK_VALUE', carryingField);
/**
 * Replaces the form with a shallow copy of obj, so fields that obj lacks are gone afterwards.
 */
export const setTaskFormData = flatAction('servicereminders/SET_TASK_FORM_DATA', (obj: FormFields) => ({
  obj,
}));
export const resetServiceTaskForm = flatAction('servicereminders/RESET_TASK_FORM');
/**
 * Puts a list in place directly, without a request and without touching the fetching and fetched
 * flags.
 */
export const setServiceTasksList = flatAction(
  'servicereminders/SET_SERVICE_TASKS_LIST',
  (list: Stored<ServiceTask>[]) => ({ list }),
);

export const createServiceTask = flatAction('servicereminders/CREATE_SERVICE_TASK', (body: ServiceTask) => ({
  body,
}));
/**
 * False means that the answer held no stored task. The case does not read the data, so the flags
 * report success either way.
 */
export const createServiceTaskSuccess = flatAction(
  'servicereminders/CREATE_SERVICE_TASK_SUCCESS',
  (data: Stored<ServiceTask> | false) => ({ data }),
);
export const createServiceTaskFailure = failureAction('servicereminders/CREATE_SERVICE_TASK_FAILURE');

export const editServiceTask = flatAction(
  'servicereminders/EDIT_SERVICE_TASK',
  (body: ServiceTask, taskId: string) => ({ body, taskId }),
);
export const editServiceTaskSuccess = flatAction(
  'servicereminders/EDIT_SERVICE_TASK_SUCCESS',
  (body: ResponseEnvelope) => ({ body }),
);
export const editServiceTaskFailure = failureAction('servicereminders/EDIT_SERVICE_TASK_FAILURE');

export const getServiceTasks = flatAction(
  'servicereminders/GET_SERVICE_TASK_LIST',
  (query?: TaskListOptions) => ({ query }),
);
/**
 * A null or absent list is stored as it comes and still counts as fetched.
 */
export const getServiceTaskSuccess = flatAction(
  'servicereminders/GET_SERVICE_TASK_LIST_SUCCESS',
  (tasks?: Stored<ServiceTask>[] | null) => ({ tasks }),
);
export const getServiceTaskFailure = failureAction('servicereminders/GET_SERVICE_TASK_LIST_FAILURE');

const on = within('serviceTasks');

/**
 * Creating sets two pairs of flags: updating and updated on serviceTasks, and creating and created
 * inside addTask. Editing sets only the first pair, so updated alone does not tell which of the
 * two finished. Create cases spread addTask to keep the typed values, and a failed create leaves
 * them there with the error. A failed fetch keeps the earlier list.
 */
export const taskCases = [
  on(changeTaskValue, ({ addTask }, field) => ({ addTask: withField(addTask, field) })),
  on(setTaskFormData, (_, { obj }) => ({ addTask: { ...obj } })),
  on(resetServiceTaskForm, () => ({ addTask: initialState.serviceTasks.addTask })),
  on(setServiceTasksList, (_, { list }) => ({ serviceTasksList: list })),

  on(createServiceTask, ({ addTask }) => ({
    updating: true,
    updated: false,
    addTask: { ...addTask, creating: true, created: false },
  })),
  on(createServiceTaskSuccess, ({ addTask }) => ({
    updating: false,
    updated: true,
    addTask: { ...addTask, creating: false, created: true },
  })),
  on(createServiceTaskFailure, ({ addTask }, { error }) => ({
    updating: false,
    updated: false,
    addTask: { ...addTask, creating: false, created: false, error },
  })),

  on(editServiceTask, () => ({ updating: true, updated: false })),
  on(editServiceTaskSuccess, () => ({ updating: false, updated: true })),
  on(editServiceTaskFailure, (_, { error }) => ({ updating: false, updated: false, error })),

  on(getServiceTasks, () => ({ fetching: true, fetched: false })),
  on(getServiceTaskSuccess, (_, { tasks }) => ({ fetching: false, fetched: true, serviceTasksList: tasks })),
  on(getServiceTaskFailure, (_, { error }) => ({ fetching: false, fetched: false, error })),
];
