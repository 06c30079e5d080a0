import type { ResponseEnvelope } from '@/core/http/envelope';
import { asFailure } from '@/core/http/failure';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { accountChanged } from '@/core/store/accountChanged';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { ReminderAnswer } from '@/features/shared/widgets/dataSources/serviceReminders';
import { portalCases } from '../portal/remindersCases';
import type { CountAnswer, CountOptions, ListOptions, MaintenanceHistoryEntry } from '../types';
import { on } from './cases';
import { NO_LOG } from './initialState';

export const getServiceRemindersList = flatAction(
  'servicereminders/GET_SERVICEREMINDERS_LIST',
  (options: ListOptions = {}) => ({ options }),
);
export const getServiceRemindersSuccess = flatAction(
  'servicereminders/GET_SERVICEREMINDERS_LIST_SUCCESS',
  (servicereminders: ReminderAnswer, concat: boolean = false) => ({ servicereminders, concat }),
);
export const getServiceRemindersFailed = failureAction('servicereminders/GET_SERVICEREMINDERS_LIST_FAILED');
export const getServiceRemindersByVehicleSuccess = flatAction(
  'servicereminders/GET_SERVICEREMINDERS_LIST_BY_VEHICLE_SUCCESS',
  (servicereminders: ServiceReminder[], vehicleId: string) => ({ servicereminders, vehicleId }),
);

export const getServiceRemindersCount = flatAction(
  'servicereminders/GET_SERVICEREMINDERS_COUNT',
  (options: CountOptions = {}) => ({ options }),
);
export const getServiceRemindersCountSuccess = flatAction(
  'servicereminders/GET_SERVICEREMINDERS_COUNT_SUCCESS',
  (count: CountAnswer) => ({ count }),
);
export const getServiceRemindersCountFailed = failureAction(
  'servicereminders/GET_SERVICEREMINDERS_COUNT_FAILED',
);
export const getServiceRemindersCountForVehicle = flatAction(
  'servicereminders/GET_SERVICE_REMINDERS_COUNT_FOR_VEHICLE',
  (count: CountAnswer, vehicleId: string) => ({ count, vehicleId }),
);

export const createMaintenanceHistory = flatAction(
  'servicereminders/CREATE_MAINTENANCE_HISTORY',
  (body: MaintenanceHistoryEntry) => ({ body }),
);
export const createMaintenanceHistorySuccess = flatAction(
  'servicereminders/CREATE_MAINTENANCE_HISTORY_SUCCESS',
  (maintenanceHistoryAdd: ResponseEnvelope) => ({ maintenanceHistoryAdd }),
);
export const createMaintenanceHistoryFailed = failureAction(
  'servicereminders/CREATE_MAINTENANCE_HISTORY_FAILED',
);

const ASKED = { loading: true, loaded: false, error: null };
const ANSWERED = { loading: false, loaded: true, error: null };
const failed = (error: unknown) => ({ loading: false, loaded: false, error });

const queryOf = ({ pnum, concat, ...query }: ListOptions) => JSON.stringify(query);

export const reminderCases = [
  on(getServiceRemindersList, ({ servicereminders: held, listQuery }, { options }) => {
    if (options.storeListByVehicle) return { ...ASKED, listLoading: false };
    // If this page fails, the rows of another query must not pass for its answer, nor a later page be added to old ones.
    const isNew = queryOf(options) !== listQuery;
    const kept = (options.pnum ?? 1) === 1 ? { reminders: held.reminders } : held;
    return {
      ...ASKED,
      listLoading: true,
      hasListFailed: false,
      listQuery: queryOf(options),
      servicereminders: isNew ? {} : kept,
    };
  }),
  on(getServiceRemindersSuccess, (state, { servicereminders: { result }, concat }) => {
    const paging = result?.paging;
    const before = concat && paging?.pnum !== 1 ? state.servicereminders.reminders : undefined;
    const reminders = [...(before ?? []), ...(result?.reminders ?? [])];
    return { ...ANSWERED, listLoading: false, servicereminders: { paging, reminders } };
  }),
  on(getServiceRemindersFailed, (_, { error }) => ({
    ...failed(error),
    listLoading: false,
    hasListFailed: true,
  })),
  on(getServiceRemindersByVehicleSuccess, (state, { servicereminders, vehicleId }) => ({
    serviceRemindersByVehicle: { ...state.serviceRemindersByVehicle, [vehicleId]: servicereminders },
  })),

  on(getServiceRemindersCount, () => ASKED),
  on(getServiceRemindersCountSuccess, (_, { count }) => ({ ...ANSWERED, count: count.status_count ?? {} })),
  on(getServiceRemindersCountFailed, (_, { error }) => failed(error)),
  on(getServiceRemindersCountForVehicle, (state, { count, vehicleId }) => ({
    countForVehicle: { ...state.countForVehicle, [vehicleId]: count.status_count ?? {} },
  })),
  on(accountChanged, () => ({ servicereminders: {}, count: undefined })),

  on(createMaintenanceHistory, () => ({ ...NO_LOG, creating: true })),
  on(createMaintenanceHistorySuccess, ({ logsEnded }) => ({
    ...NO_LOG,
    maintenanceHistoryCreated: true,
    logsEnded: logsEnded + 1,
  })),
  on(createMaintenanceHistoryFailed, ({ logsEnded }, { error }) => ({
    ...NO_LOG,
    createError: asFailure(error).message,
    logsEnded: logsEnded + 1,
  })),
  ...portalCases,
];
