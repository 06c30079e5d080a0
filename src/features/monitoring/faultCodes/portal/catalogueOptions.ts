/** Id of the modal that holds the form of a description. */
export const DTC_INFO_MODEL = 'dtc_info_modal';

/**
 * `as const` makes this a read-only tuple of the literals 5, 10 and 25, so a type derived from it
 * admits just these sizes. Code that wants a mutable `number[]` has to copy it first, as in
 * `[...PAGE_SIZE_OPTIONS]`.
 */
export const PAGE_SIZE_OPTIONS = [5, 10, 25] as const;

/** How a description can be classified: what is shown, and what is stored, odd spellings included. */
export const OPTIONS = {
  system: [
    ['Powertrain', 'powertrain'],
    ['body', 'body'],
    ['chassis', 'chassis'],
    ['user network', 'user_network'],
  ],
  subsystem: [
    ['total system', 'total_system'],
    ['fuel and air metering', 'fuel_and_air_metering'],
    ['fuel and air metering_injector circuit', 'fuel_and_air_metering_injector_circuit'],
    ['ignition system or misfire', 'ignition_system_or_misfire'],
    ['auxiliary emissions controls', 'auxiliary_emissions_control'],
    ['vehicle speed control and idle control system', 'vehicle_speed_control_and_idle_conrol_system'],
    ['computer output circuit', 'computer_output_circuit'],
    ['transmission_gearbox', 'transmission_gearbox'],
    ['hybrid propulsion', 'hybrid_propulsion'],
    ['safety_controls', 'safety_controls'],
    ['lubrication system', 'lubrication_system'],
    ['cooling system', 'cooling_system'],
    ['lighting control system', 'lighting_control_system'],
    ['electrical system', 'electrical_system'],
    ['suspension', 'suspension'],
    ['HVAC(heating, ventilation and Air Conditioning)', 'hvac'],
    ['brake_management_system', 'brake_management_system'],
    ['fuel_feed_system', 'fuel_feed_system'],
    ['battery_management_system', 'battery_management_system'],
    ['motor_control_unit', 'motor_control_unit'],
  ],
  severity_level: [
    ['0 (Good)', 0],
    ['1 (Minor Issue)', 1],
    ['2 (Major Issue)', 2],
    ['3 (Critical Issue)', 3],
  ],
} as const;
