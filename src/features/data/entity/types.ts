import type { AlertLog } from '@/core/records/alert';

/** What a link or an alert id stands for: an alert, or by its `type` a fault code ("dtc") or a health finding ("algo_output"). */
export interface EntityDetails extends AlertLog {
  dtc_info?: Record<string, unknown>[];
  manufacturer?: string | null;
  algo_name?: string;
  alerts?: string;
  severity?: string;
  driver_ids?: readonly string[] | null;
  entityData?: { account_name?: string };
}

export interface EntityRecord {
  entity_id: string;
  entity_details?: EntityDetails;
  [field: string]: unknown;
}
