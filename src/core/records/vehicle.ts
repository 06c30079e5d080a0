import type { DurationPair } from '@/core/format/duration';
import type { AlgorithmResult } from './alert';

export interface HealthAlgorithm {
  /** Milliseconds, seconds or a date text. */
  time?: number | string | null;
  /** The status as a word. */
  severity?: string;
  algos?: AlgorithmResult;
}

export interface HealthSummary {
  /** Algorithms that report a problem. */
  healthCount: number;
  maxHealthStatus: number;
}

/** A fault code that a vehicle holds. */
export interface DtcRecord {
  /** May carry the failure mode after a dash: "5392-7". */
  code: string;
  fmi?: number | string;
  is_sid?: boolean;
  /** The controller that reported it. */
  mid?: number | string | null;
  /** 1 while the code is live; any other value means stored. */
  status?: number;
  t?: number;
  timestamp?: number;
}

interface CargoValues {
  cargo_temperature?: number;
  cargo_humidity?: number;
  cargo_temp_sensor_battery_percent?: number;
}

export interface StatusObject {
  state?: string;
  /** When the state began. */
  last_update?: number | null;
}

interface SootLoading {
  /** From 0 (good) to 3 (critical). */
  status?: number | null;
  /** Percent, like the marks of the scale. */
  value?: number;
  timestamp?: number;
  slider_config?: Partial<Record<'active_regen_start' | 'max' | 'min', number | null>> | null;
}

interface StateParams {
  dpf_soot_loading?: SootLoading;
  /** A transit mixer's drum: "RMC-ON" or "RMC-OFF", and since when. */
  rmc_status?: { value?: string; timestamp?: number };
  /** The driving mode now engaged: "MODE_LIGHT", "MODE_HEAVY" or "MODE_TURBO". */
  drevant_mode_meta?: { mode_msg?: string } | null;
}

/** What the battery algorithm says of an electric vehicle; durations are in minutes. */
export interface ChargingInfo {
  val?: {
    last_charged_time?: number;
    time_to_charge?: { time_to_charge?: number };
    time_to_charge_fast?: number;
    time_to_charge_slow?: number;
    alert_count_fast?: number;
    alert_count_slow?: number;
    /** How many whole charges it has used in its life. */
    cycle_number?: number;
  };
}

/** A vehicle as the back end gives it. Times are epoch milliseconds, distances kilometres. */
export interface ReceivedVehicle extends CargoValues {
  id: string;
  /** The same id. */
  v_id?: string;
  _id?: string;
  plate?: string;
  tag?: string;
  tagged?: string;
  tags?: string[];
  spec_id?: string;
  account_id?: string;
  account_name?: string;
  vehicle_type?: string;
  /** When its first owner got it: a date text or milliseconds. */
  delivery_date?: string | number | null;
  status?: string;
  status_object?: StatusObject;
  last_state?: VehicleState;
  /** Longitude first. */
  location?: [longitude: number, latitude: number];
  /** The hub that it stands in, while `inhub` is true. */
  geofence?: { id?: string; inhub?: boolean };
  /** "Connected", "Disconnected" or "No External Power". */
  connection_status?: { info_string?: string };
  /** "overdue", "inactive" and "suspended" ones show no live data. */
  subscription?: { status?: string; end?: number | string };
  /** "on_going" while the trip runs. */
  manual_trip_status?: { id?: string; status?: string };
  /** Driver ids; older records hold whole drivers among them. */
  drivers?: unknown[];
  active_driver?: string | number;
  /** Id of the face that its camera sees now. */
  detected_driver?: string | number | null;
  idevice?: { id?: string; imei?: string | null } | null;
  /** Serial numbers of its cameras; listed only when asked for. */
  auxiliary_devices?: (string | number)[] | null;

  odom?: { vehicle_odo_km?: number };
  obd_odo?: { odometer?: number };
  engine_info?: { total_engine_hours?: { value?: number } };
  state_params?: StateParams;

  /** Reports engine data. */
  is_obd?: boolean;
  protocol?: string;
  dtc_protocol?: string;
  dtcs_new?: (DtcRecord | null)[] | null;
  /** From 0 (good) to 3 (critical). */
  health_info?: { score?: number };
  health_algos?: Partial<Record<string, HealthAlgorithm>>;

  fuel?: boolean;
  fuel_enabled?: boolean;
  fuel_info?: { amount?: number; last_update?: number };
  fuel_config?: { capacity?: number };
  is_adblue?: boolean;
  /** Level in litres and in percent. */
  ad_blue?: { lvl?: number; per?: number; t?: number };
  is_electric_vehicle?: boolean;
  /** State of charge in percent. */
  soc?: { val?: number; t?: number };
  /** `soc_amount` percent of charge last for the distance `dte`; at `end_soc` the battery counts as empty. */
  dte?: { val?: { dte?: number; soc_amount?: number; end_soc?: number } };
  bsa?: ChargingInfo;

  /** A demo vehicle borrows its data from the vehicles that these ids name. */
  demo_vehicle?: boolean;
  location_vehicle_id?: string;
  fuel_vehicle_id?: string;
  def_vehicle_id?: string;
}

/** What the last tracker fix said. */
export interface VehicleState {
  loc?: { lat: number; lng: number };
  /** Speed in km/h. */
  sp?: number;
  /** Heading in degrees. */
  hd?: number;
  fix?: number;
  /** Voltage of the vehicle's own battery. */
  exb?: number;
  timestamp?: number;
}

/** A vehicle as the store keeps it. */
export interface VehicleRecord extends ReceivedVehicle {
  drivers?: string[];
  dtcs_new?: DtcRecord[];
  healthSummary?: HealthSummary;
  /** Since the last change of its status. */
  timeSince?: DurationPair;
  /** The trail drawn behind it since its record was last received. */
  polyline?: { lat: number; lng: number }[];
  /** Of its telematics device. */
  deviceId?: string;
  /** Time of the last live message that carried a cargo value. */
  cargoLastUpdatedTime?: number;
  /** Live messages in a row that spoke against its status. */
  sanityCounter?: Record<string, number>;
}

/** What a vehicle's live topic sends for each fix. */
export interface LiveLocationMessage {
  vehicle?: { id?: string };
  tracker?: {
    vid?: string;
    geocode?: { lat?: number; lng?: number; fix?: number };
    sp?: number;
    /** The speed as each of the tracker's channels reads it. */
    multi_sp?: { sp?: number }[];
    hd?: number;
    exb?: number;
    timestamp?: number;
  } & { [Field in keyof CargoValues]?: unknown };
}
