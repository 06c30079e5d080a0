/**
 * Types for switches and lists of permitted names, grouped by user type; nearly every level is
 * optional, so readers must cope with gaps.
 */
interface Switch {
  is_enabled?: boolean | null;
}

interface Fields {
  allowed_fields?: readonly string[] | null;
}

/** What the back end lets one type of user see. */
export interface FeatureSwitches {
  export_vehicles?: Switch;
  dtc?: {
    inactive_codes?: Switch;
    allowed_faults?: readonly string[];
    dtc_code_summary?: Fields;
    history?: Switch;
    dtc_code_info?: Switch;
  };
  predictive_alerts?: { chart?: Switch; summary?: Fields };
  obd_params?: Switch;
  daily_fuel_efficiency_report?: Switch;
  live_incidents?: { allowed_incidents?: readonly string[]; exports?: Switch; status?: Switch };
  algorithms?: Record<string, { graph?: Switch; results?: Switch }>;
  /**
   * Holds `is_enabled` and `allowed_fields` side by side in one object.
   */
  trips?: Switch & Fields;
}

/**
 * Partial, so looking up a type without an entry gives undefined.
 */
export type FeaturesByUserType = Partial<Record<string, FeatureSwitches>>;
