interface AlertKind {
  /** What the world's alerts and the rows of an answer call it. */
  type: string;
  /** Further names by which a condition on "alert_log.type" may ask for it. */
  aliases: readonly string[];
  /** The columns that are read from the alert's facts. A fact that an alert lacks is null. */
  facts: readonly string[];
}

const kind = (type: string, facts = '', ...aliases: string[]): AlertKind => ({
  type,
  aliases,
  facts: facts.split(/\s+/).filter(Boolean),
});

const SUDDEN = 'high_speed stsp ensp dur';
const DRIVE = 'total_stoppage_time end_location end_address is_going_on';
const MOVED = 'amount end_level';
const CAMERA = `artefacts artefacts_available approval_status driver driver_type detected_driver detected_driver_type
  images`;

const CAMERA_TYPES =
  `unverified_driver lane_departure_warning tailgating drowsiness mobile_phone no_driver_detected
  distracted_driving seatbelt_violation sd_card_tampered pcw fcw lens_covered emergency_recording`.split(
    /\s+/,
  );

/** By table name. */
export const ALERT_KINDS: Readonly<Record<string, AlertKind>> = {
  alert_idling: kind('idling', 'idletime fuel_consumed'),
  alert_overspeed: kind('over_speed', 'max_speed distance_covered', 'overspeed'),
  alert_stoppage: kind('stoppage', 'stoppage_going_on'),
  alert_freerun: kind('freerun', 'max_speed distance'),
  alert_hard_brake: kind('hard_brake', SUDDEN),
  alert_harsh_acceleration: kind('harsh_acceleration', SUDDEN),
  alert_unscheduled_driving: kind('unscheduled_driving', `${DRIVE} total_km_travelled`),
  alert_continuous_driving: kind('continuous_driving', `${DRIVE} distance_covered`),
  alert_slow_running: kind('slow_running'),
  alert_geofence: kind('geofence', 'target_zone source_zone motion fence_id'),
  alert_engine_over_running: kind('engine_over_running'),
  alert_regen_inhibit_switch: kind('regen_inhibit_switch'),
  alert_overacc: kind('overacc'),
  alert_fuel_theft: kind('fuel_chori', MOVED, 'theft', 'fuel_theft'),
  alert_fuel_filling: kind('fuel_bhara', MOVED, 'fuel_filling'),
  alert_def_theft: kind('def_chori', MOVED, 'def_theft'),
  alert_def_filling: kind('def_bhara', MOVED, 'def_filling'),
  alert_def_low_level: kind('def_low_level', 'amount'),
  alert_emergency_recording: kind('emergency_recording', CAMERA),
  alert_log_ev_charged: kind(
    'ev_charged',
    `start_soc end_soc charging_type vehicle_end_odo charger_side_kwh_consump last_discharge_distance
     last_discharge_soc last_discharge_kwh`,
  ),
  ...Object.fromEntries(CAMERA_TYPES.map((type) => [`alert_log_${type}`, kind(type, CAMERA)])),
};

/** The type that a request means by a name. */
export const alertTypeNamed = (name: unknown): string =>
  Object.values(ALERT_KINDS).find(({ aliases }) => aliases.includes(String(name)))?.type ?? String(name);
