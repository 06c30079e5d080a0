import type { ServiceReminder } from '@/core/records/serviceReminder';
import type { StoredPaging } from '@/core/shared/usePagination';
import type { FormFields, ProgramList, ServiceTask, StatusCounts, Stored } from '../types';

interface ListAndEdit {
  fetching: boolean;
  fetched: boolean;
  updating: boolean;
  updated: boolean;
  error?: unknown;
}

export interface ServiceRemindersState {
  servicereminders: { paging?: StoredPaging; reminders?: ServiceReminder[] };
  /** Unset until they are known. */
  count?: StatusCounts;
  /** Shared by the list and the counts: whichever finishes first clears it. */
  loading?: boolean;
  /** The list's own flag, which outlasts a quicker count. */
  listLoading?: boolean;
  /** As `error`, which a count clears. */
  hasListFailed?: boolean;
  /** What the list was asked for last, apart from the page. */
  listQuery?: string;
  loaded?: boolean;
  error?: unknown;
  creating?: boolean;
  maintenanceHistoryCreated: boolean;
  createError?: string | null;
  /** Grows with each service log that was sent, also when it failed: list and counts are then out of date. */
  logsEnded: number;
  serviceRemindersByVehicle?: Record<string, ServiceReminder[]>;
  countForVehicle?: Record<string, StatusCounts>;
  maintenanceSelectedPage: string;
  servicePrograms: ListAndEdit & {
    addProgram: FormFields;
    loading?: boolean;
    showDeleteMaintainaceDefinationModal: boolean;
    deleteProgram: { deleted: boolean; loading: boolean; error?: string | null };
    serviceProgramsList?: ProgramList | null;
  };
  serviceTasks: ListAndEdit & { addTask: FormFields; serviceTasksList?: Stored<ServiceTask>[] | null };
  reminderExport: {
    showExportModal: boolean;
    sending: boolean;
    sent: boolean;
    error?: string | null;
    job_id: string | null;
  };
}

export const NO_LOG = { creating: false, maintenanceHistoryCreated: false, createError: null };

const IDLE = { fetching: false, fetched: false, updating: false, updated: false };

export const initialState: ServiceRemindersState = {
  servicereminders: {},
  maintenanceHistoryCreated: false,
  logsEnded: 0,
  maintenanceSelectedPage: 'serviceReminders',
  servicePrograms: {
    ...IDLE,
    addProgram: {
      currentView: 'basicDetails',
      basicDetails: {},
      tasksAndReminders: {},
      vehicles: {},
      gensets: {},
      subscribers: [],
    },
    showDeleteMaintainaceDefinationModal: false,
    deleteProgram: { deleted: false, loading: false, error: null },
  },
  serviceTasks: { ...IDLE, addTask: { basicDetails: {} } },
  reminderExport: { showExportModal: false, sending: false, sent: false, error: null, job_id: null },
};
