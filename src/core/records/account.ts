/** The account that the user works in, as the account list hands it over when it is chosen. */
export interface SelectedAccount extends AccountProfile {
  id?: string;
  accountId?: string;
  marsolv_level?: string;
  location?: AccountLocation;
  manufacturer?: string | string[] | null;
}

export interface AccountUiConfig {
  /** "ev", "ce" (construction equipment), "cng", "lng" or absent. */
  account_type?: string;
  imperial_units?: boolean;
  /** "imperialGallon"; counts only together with `imperial_units`. */
  gallon_unit?: string;
  /** Mileage in litres per 100 km. */
  imperial_mileage?: boolean;
  /** "gge" or "dge": natural gas counted in gallons of gasoline or diesel. */
  ng_unit?: string;
  /** How electric vehicles' efficiency is told: distance per charge, else energy per distance or its inverse. */
  distance_soc?: boolean;
  kwh_distance?: boolean | null;
  /** Alert logs are cut to the period that was asked for. */
  slice_start_end_logs?: boolean;
  /** Fuel events tell of fillings and thefts that the sensor probably missed. */
  probableVariation?: { isEnabled?: boolean };
  /** A vehicle's sheet names the driving mode that is engaged. */
  showLiveDrv?: boolean;
  /** Its service reminders include those of the accounts that it has access to. */
  servicereminders?: { access_all_reminders?: { is_enabled?: boolean } };
  video_telematics?: { is_enabled?: boolean };
  /** Its mixers have an engine of their own for the drum, whose fuel is told apart. */
  apu_consumption?: boolean;
  /** Keys of the pages that its people may open. */
  pages?: string[];
  /** The account's lists hold the vehicles of its child accounts too. */
  accessAllVehicles?: boolean;
  fleet_health?: { dieselParticulateFilter?: boolean; [algorithm: string]: unknown };
  map?: { trip_details?: boolean; [setting: string]: unknown };
}

export interface AccountLocation {
  type?: string;
  /** Latitude first, unlike GeoJSON. */
  coordinates?: [latitude: number, longitude: number];
  /** Added on the way into the account list. */
  lat?: number;
  lng?: number;
}

/** Who and where an account is. */
export interface AccountProfile {
  display_name?: string;
  /** Only of an account that has been chosen. */
  displayName?: string;
  address?: string;
  /** Its `phone` may hold several numbers between commas. */
  contactDetails?: { name?: string; phone?: string };
  zone?: string;
  area_office?: string;
  type?: string;
  /** Its own id and those of the accounts above it. */
  accounts_with_access?: string[];
  location?: AccountLocation;
  /** Metres. */
  service_area_radius?: number;
}

/** An account as the account list holds it. */
export interface AccountRecord extends AccountProfile {
  id: string;
  /** Stands in for an empty `display_name`. */
  name?: string;
  /** Only in the answer to a search by vehicle: those that match. */
  vehicles?: { plate?: string; vin?: string }[];
  marsolv_level?: string;
  parent?: string;
  fleet_size?: number | null;
  /** Id of the operator's employee who is visiting it now; told only when the request asks. */
  user_checked_in?: string | null;
  /** Ids of its customers in the billing system, as a list or as a single text; none until its KYC is processed. */
  zoho_customers?: string[] | string | null;
  /** The billing details that were given for it. */
  kyc_details?: unknown;
  /** Its subscriptions cover generator sets instead of vehicles. */
  isGenset?: boolean | null;
  alert_config?: AlertRules | null;
  /** The same, as some records name it. */
  alertConfig?: AlertRules | null;
  config?: { ui?: AccountUiConfig; ui_pages?: string[] };
}

/** When the night is, and how many milliseconds a vehicle may be driven in it. */
interface NightDrivingRule {
  times: { start: { hour: number }; end: { hour: number } };
  time_limit: number;
}

export interface NightDrivingConfig {
  type: 'unscheduled_driving';
  is_enabled: boolean;
  timezone: string;
  config: NightDrivingRule;
}

/** A rule as the back end keeps it: one that was never set up in full lacks parts. */
export interface StoredNightRule {
  times?: Partial<Record<'start' | 'end', { hour?: number | null } | null>> | null;
  time_limit?: number | null;
}

/** By geofence id, and for every geofence under "all_fences": the ids of the users who get its alerts. */
export type GeofenceRecipients = Record<string, { users?: string[] | null } | null>;

/** By alert type. Every type but "geofence" lists the ids of those who get it as its `users`. */
export interface AlertRules {
  geofence?: GeofenceRecipients | null;
  [type: string]: unknown;
  unscheduled_driving?: Omit<NightDrivingConfig, 'config'> & { config?: StoredNightRule | null };
}

/** The selected account's own configuration. */
export interface AccountConfig {
  alert_config?: AlertRules;
  /** Construction equipment. */
  isCE?: boolean;
  ui_config?: { ui_config_all?: AccountUiConfig; config?: AccountUiConfig };
}
