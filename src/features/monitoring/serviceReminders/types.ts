import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { ServiceReminder, ServiceReminderStatus } from '@/core/records/serviceReminder';

export type StatusCounts = Partial<Record<ServiceReminderStatus, number | string | null>>;

export interface CountAnswer extends ResponseEnvelope {
  status_count?: StatusCounts | null;
}

/** Statuses and ids are joined by commas. */
type Selection = ConfigOverrides & {
  status?: string;
  entity_ids?: string;
  /** Includes the reminders of the accounts that this one has access to. */
  canAccessAllReminders?: boolean;
  dontUseAccId?: boolean;
};

export type ListOptions = Selection & {
  pnum?: number;
  psize?: number;
  groupId?: string;
  /** A further page of the list that is shown. */
  concat?: boolean;
  /** Stores the rows under `entity_ids` and leaves the shown list alone. */
  storeListByVehicle?: boolean;
};

export type CountOptions = Selection & {
  groups?: string | readonly string[];
  /** Stores the counts under `entity_ids` as well. */
  storeCountByVehicle?: boolean;
};

export interface MaintenanceHistoryEntry
  extends Pick<ServiceReminder, 'entity_id' | 'entity_type' | 'spec_id'> {
  /** Milliseconds since the epoch. */
  end_date: number;
  /** Kilometres. */
  complete_odo: number;
  account_id?: string;
  accounts_with_access: string[];
  reminders_done: [ServiceReminder['id']];
  complete_engine_hours: number;
  service_cost: { value: number; currency: string };
  comment: string;
}

/** The fields of a form, or of one of its sections, by name. */
export type FormFields = Record<string, unknown>;

/** A definition of reminders. */
export type ServiceProgram = ConfigOverrides & FormFields;
/** A kind of service that programs schedule. */
export type ServiceTask = ConfigOverrides & FormFields;
export type Stored<Item> = Item & { _id: string };

export interface CreatedProgram {
  valid?: boolean;
  errors?: unknown;
  entity_type?: string;
}

export interface ProgramList {
  definitions?: Stored<ServiceProgram>[] | null;
}

export interface ProgramListOptions extends ConfigOverrides {
  getDescription?: boolean;
  getSubscribersInfo?: boolean;
  getTasksInfo?: boolean;
  pNum?: number;
  pSize?: number;
}

export interface TaskListOptions extends ConfigOverrides {
  getDescription?: boolean;
  ids?: readonly string[];
}

export interface DeleteRequest {
  definations?: { id: string; account_id: string }[];
  deleteHistoryLogs?: boolean;
  recipientsEmail: string;
}

export type JobRequest = {
  tag: 'delete_service_reminders_job';
  input: {
    recipients: string[];
    definition_ids: string[];
    delete_history_logs?: boolean;
    account_id: string;
  };
};
