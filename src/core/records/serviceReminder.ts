export type ServiceReminderStatus = 'due' | 'over_due' | 'up_coming';

/** One service that falls due for one vehicle. Distances are kilometres. */
export interface ServiceReminder {
  id: string | number;
  account_id?: string | number | null;
  /** May hold empty entries and the text "undefined". */
  accounts_with_access?: (string | null)[] | null;
  entity_id?: string | null;
  entity_type?: string | null;
  spec_id?: string | null;
  service_number?: number | null;
  status_info?: { status?: ServiceReminderStatus | null } | null;
  due_info?: { due_by_odo?: number | null } | null;
  vehicle_info?: {
    plate?: string | null;
    tag?: string | null;
    odo?: number | null;
    engine_hours?: number | null;
  } | null;
  spec_info?: { manufacturer?: string | null; model?: string | number | null } | null;
  task_info?: { name?: string | null } | null;
  /** Only when the list asks for it. */
  account_info?: { name?: string | null } | null;
}
