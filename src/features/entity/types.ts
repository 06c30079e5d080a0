/** What a link or an alert id stands for: an alert, a fault code or a health finding. */
export interface EntityDetails {
  /** "dtc" for a fault code, "algo_output" for a health finding, otherwise an alert. */
  type?: string;
  vehicle_id?: string;
  vehicle_tag?: string;
  timestamp?: number;
  dtc_info?: Record<string, unknown>[];
  manufacturer?: string;
  vehicle_model?: string;
  algo_name?: string;
  alerts?: unknown;
  severity?: string;
  [field: string]: unknown;
}

export interface EntityRecord {
  entity_id: string;
  entity_details?: EntityDetails;
  [field: string]: unknown;
}
