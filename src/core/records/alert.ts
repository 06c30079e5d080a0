/** Raw where a record comes from the back end, a text to show where it is a row of the alerts list. */
export type Figure = number | string | null;

/** What a person says was really filled in. */
export interface ActualFillingRecord {
  /** Litres; null once deleted. */
  value?: number | null;
  is_authentic?: boolean;
}

export interface AlgorithmReading {
  prefix?: string | null;
  value?: number | null;
  suffix?: string | null;
  unit?: string | null;
}

/** What a health algorithm found. */
export interface AlgorithmResult {
  name?: string | null;
  /** Severity, 0 to 3. */
  health_status?: number | null;
  alert?: string | null;
  alert_msg?: string | null;
  symptoms?: readonly string[] | null;
  causes?: readonly string[] | null;
  /** Of the air intake: what to do about it. */
  aid_dpf_bulletin?: string | null;
  /** In kPa; older results tell the boost here and not among their values. */
  overall_boost_mean?: number | null;
  overall_boost_ideal?: number | null;
  values?: {
    overall_boost_mean?: number | null;
    overall_boost_ideal?: number | null;
    /** The interval that the boost is compared with. */
    ri?: { boost_minimum?: AlgorithmReading; fuel_rate?: AlgorithmReading };
    /** Of the fuel rail pressure: "good", "high", "low" or "mixed". */
    frp_type?: string | null;
    description?: {
      curr_reading?: AlgorithmReading;
      threshold?: AlgorithmReading;
      ideal_range?: readonly number[] | null;
      state_context?: readonly { name?: string; unit?: string; value?: number | null }[];
    };
  };
}

/** What a dash camera tells of its alert. */
interface CameraValues {
  detected_driver?: string | null;
  matching_driver?: string | null;
  detected_driver_type?: string | null;
  driver_type?: string | null;
  /** What was in the way, behind two words that name the detector. */
  alert_class?: string | null;
  /** Seconds to a collision. */
  value?: number | null;
  /** To the vehicle ahead. */
  distance?: number | null;
  /** Seconds. */
  duration?: number | null;
  artefacts?: readonly string[] | null;
  images?: readonly string[] | null;
}

/** The back end names the parts of a position in two ways. */
export interface AlertPoint {
  lat?: number | null;
  lng?: number | null;
  latitude?: number | null;
  longitude?: number | null;
}

/** An alert. Which fields it has depends on its type and on where it comes from. */
export interface AlertLog {
  id?: string;
  /** Notifications and list rows name the type here, the log in `type`. */
  alert_type?: string | null;
  type?: string | null;
  timestamp?: Figure;
  /** Of a list row, whose `timestamp` is a text to show. */
  timestamp_ms?: number | null;
  notificationSentAt?: number;

  vehicle_id?: string;
  spec_id?: string;
  /** Of an exception row of a report. */
  vehicleId?: string;
  specId?: string;
  plate?: string | null;
  /** The plate, as notifications name it. */
  vehicle?: string | null;
  vehicle_plate?: string | null;
  vehicle_tag?: string | null;
  vehicle_tags?: readonly string[] | null;
  manufacturer?: string | null;
  vehicle_manufacturer?: string | null;
  vehicle_model?: string | number | null;
  account_id?: string;
  account_name?: string | null;
  account_display_name?: string | null;
  account_type?: string | null;

  /** Latitude first. */
  loc?: readonly number[] | AlertPoint | null;
  /** As a text: "POINT(longitude latitude)". */
  location?: AlertPoint | string | null;
  address?: string | null;
  fence_name?: string | null;
  /** Of a geofence: "entry" or "exit". */
  action?: string | null;
  motion?: string | null;

  /** Litres, or the percentage that was charged. */
  amount?: number | null;
  amount_in_kgs?: number | null;
  fuel_level?: number | null;
  units?: string | null;
  ng_config?: { account_type?: string; ng_unit?: string; ng_type?: string } | null;
  actual_filling?: ActualFillingRecord | null;
  missing_alert_type?: string | null;
  probable_variation?: { avg?: number | null } | null;
  ignore_prob_variation?: { ignore?: boolean } | null;
  charging_type?: string | null;
  duration?: Figure;

  dtcs?:
    | readonly {
        code?: string;
        description?: string;
        severity_level?: number | null;
        severity?: number | null;
      }[]
    | null;
  alerts_meta?: readonly AlgorithmResult[] | null;

  alert_values?: CameraValues | null;
  alert_class?: string | null;
  detected_driver?: string | null;
  artefacts?: readonly string[] | null;
  driver_video_url?: string | null;
  road_video_url?: string | null;
  /** Each a bucket, "|" and a key. */
  'alert_log_unverified_driver.images'?: readonly string[] | null;

  [field: string]: unknown;
}
