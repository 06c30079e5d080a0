/** The account that the user works in, as the account list hands it over when it is chosen. */
export interface SelectedAccount {
  accountId?: string;
  displayName?: string;
  marsolv_level?: string;
  type?: string;
  accounts_with_access?: string[];
  [field: string]: unknown;
}

export interface AccountUiConfig {
  /** "ev", "ce" (construction equipment), "cng", "lng" or absent. */
  account_type?: string;
  /** Mileage in litres per 100 km. */
  imperial_mileage?: boolean;
  video_telematics?: { is_enabled?: boolean };
  [field: string]: unknown;
}

/** An account as the account list holds it. */
export interface AccountRecord {
  id: string;
  display_name?: string;
  marsolv_level?: string;
  parent?: string;
  config?: { ui?: AccountUiConfig; [field: string]: unknown };
  [field: string]: unknown;
}

/** The selected account's own configuration. */
export interface AccountConfig {
  ui_config?: { ui_config_all?: Record<string, unknown>; [field: string]: unknown };
  [field: string]: unknown;
}
