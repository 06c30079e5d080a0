import type { SelectMap } from '@/features/services/dashboardQuery/types';
import { returnIsVTAlert } from '../returnIsVTAlert';

type Options = Readonly<Record<string, unknown>>;

const ROUNDED = { round: 2 };
/** Milliseconds to seconds, metres to kilometres. */
const THOUSANDS = { div: 1000 };
const ID = { value: true };

const as = (field: string, options?: Options): Options => ({ value: true, as: field, ...options });
const geographyAs = (field: string): Options => ({ geography: true, as: field });

const inTable = (table: string, columns: Record<string, Options>): SelectMap =>
  Object.fromEntries(Object.entries(columns).map(([column, options]) => [`${table}.${column}`, options]));

const BASE_COLUMNS: SelectMap = {
  timestamp: as('timestamp', { time_format: 'epoch' }),
  'alert_log.type': as('alert_type'),
  'vehicle.id': as('vehicle_id'),
  // What a vehicle burns is weighed or measured by its own fuel, whether or not it has been listed.
  'vehicle.spec_id': as('spec_id'),
  'vehicle.plate': as('plate'),
  'account.display_name': as('account_name'),
};

const CAMERA_COLUMNS = [
  'start_time',
  'end_time',
  'artefacts',
  'location',
  'detected_driver',
  'duration',
  'approval_status',
  'artefacts_available',
  'driver',
  'detected_driver_type',
];

/** A camera's columns keep their table's name in the answer. */
function camera(type: string, columns = CAMERA_COLUMNS, options: Record<string, Options> = {}): SelectMap {
  const table = `alert_log_${type}`;
  return inTable(table, {
    id: as(`${table}.alert_id`),
    ...Object.fromEntries(columns.map((column) => [column, as(`${table}.${column}`, options[column])])),
  });
}

/** What the log asks for of each type of alert, and what the answer's rows call it. */
export const alertTypeSelections: Readonly<Partial<Record<string, SelectMap>>> = {
  geofence: inTable('alert_geofence', {
    target_zone: as('target_zone'),
    source_zone: as('source_zone'),
    motion: as('motion'),
    location: as('alert_geofence_location'),
    address: as('alert_geofence.address'),
    fence_id: as('fence_id'),
  }),
  idling: inTable('alert_idling', {
    hub_name: as('idling_hub_name'),
    hub_distance: as('idling_hub_distance', ROUNDED),
    location: as('alert_idling_location'),
    fuel_consumed: as('idling_fuel_consumed', ROUNDED),
    idletime: as('idle_time'),
    start_time: as('idle_start_time'),
    end_time: as('idle_end_time'),
  }),
  overspeed: inTable('alert_overspeed', {
    duration: as('over_speed_duration', THOUSANDS),
    location: as('alert_overspeed_location'),
    max_speed: as('over_speed_max', ROUNDED),
    distance_covered: as('overspeed_distance_covered', ROUNDED),
  }),
  hard_brake: inTable('alert_hard_brake', {
    id: ID,
    location: as('alert_hard_brake_location'),
    high_speed: as('hard_brake_high_speed', ROUNDED),
    stsp: as('hard_brake_start_speed', ROUNDED),
    ensp: as('hard_brake_end_speed', ROUNDED),
    dur: as('hard_brake_duration'),
  }),
  stoppage: inTable('alert_stoppage', {
    hub_distance: as('hub_distance', ROUNDED),
    duration: as('stoppage_duration', THOUSANDS),
    location: as('alert_stoppage_location'),
    hub_name: as('hub_name'),
    stoppage_going_on: as('stoppage_going_on'),
  }),
  freerun: inTable('alert_freerun', {
    duration: as('freerun_duration'),
    max_speed: as('freerun_max_speed', ROUNDED),
    location: as('alert_freerun_location'),
    distance: as('freerun_distance', { ...THOUSANDS, ...ROUNDED }),
  }),
  harsh_acceleration: inTable('alert_harsh_acceleration', {
    id: ID,
    location: as('alert_harsh_acceleration_location'),
    high_speed: as('harsh_acceleration_high_speed', ROUNDED),
    stsp: as('harsh_acceleration_start_speed'),
    ensp: as('harsh_acceleration_end_speed'),
    dur: as('harsh_acceleration_duration'),
  }),
  unscheduled_driving: inTable('alert_unscheduled_driving', {
    id: ID,
    location: as('alert_unscheduled_driving_location'),
    duration: as('unscheduled_driving_duration', THOUSANDS),
    total_stoppage_time: as('stoppage_time'),
    total_km_travelled: as('distance_covered', ROUNDED),
    end_location: geographyAs('alert_unscheduled_driving_end_location'),
    end_address: as('alert_unscheduled_driving_end_address'),
    start_time: as('unscheduled_driving_start_time'),
    is_going_on: as('unscheduled_driving_is_going_on'),
  }),
  slow_running: inTable('alert_slow_running', {
    id: ID,
    location: as('alert_slow_running_location'),
    duration: as('slow_running_duration', THOUSANDS),
  }),
  continuous_driving: inTable('alert_continuous_driving', {
    id: ID,
    location: as('alert_continuous_driving_location'),
    duration: as('continuous_driving_duration', THOUSANDS),
    distance_covered: as('distance', ROUNDED),
    total_stoppage_time: as('time_stop'),
    end_location: geographyAs('alert_continuous_driving_end_location'),
    end_address: as('alert_continuous_driving_end_address'),
    is_going_on: as('continuous_driving_is_going_on'),
    start_time: as('continuous_driving_start_time'),
    end_time: as('continuous_driving_end_time'),
  }),

  unverified_driver: camera('unverified_driver', [
    'start_time',
    'end_time',
    'images',
    'address',
    'approval_status',
    'driver_type',
    'user_show',
    'location',
  ]),
  fcw: camera(
    'fcw',
    CAMERA_COLUMNS.flatMap((column) => (column === 'approval_status' ? [column, 'user_show'] : column)),
  ),
  sd_card_tampered: camera(
    'sd_card_tampered',
    [
      'start_time',
      'end_time',
      'location',
      'detected_driver',
      'detected_driver_type',
      'duration',
      'user_show',
      'driver',
    ],
    { detected_driver: { props: { 'driver.name': as('alert_log_sd_card_tampered.driver_name') } } },
  ),
  pcw: camera('pcw'),
  distracted_driving: camera('distracted_driving'),
  drowsiness: camera('drowsiness'),
  mobile_phone: camera('mobile_phone'),
  lane_departure_warning: camera('lane_departure_warning'),
  seatbelt_violation: camera('seatbelt_violation'),
  lens_covered: camera('lens_covered'),
  no_driver_detected: camera(
    'no_driver_detected',
    CAMERA_COLUMNS.filter((column) => column !== 'detected_driver'),
  ),
  tailgating: camera('tailgating'),
  emergency_recording: camera('emergency_recording'),
};

const USUAL_TYPES = Object.keys(alertTypeSelections).filter((type) => !returnIsVTAlert(type));

/** The log's select for these types. A camera's columns are asked for only by its type's name. */
export const getSelectionQuery = (types: readonly string[] = []): SelectMap =>
  Object.assign(
    {},
    BASE_COLUMNS,
    ...(types.length > 0 ? types : USUAL_TYPES).map((type) => alertTypeSelections[type]),
  );
