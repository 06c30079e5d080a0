/*
 * Holds a fixed list of fault codes, each with the fuel types of the vehicles that can raise it
 * and the text that explains it. A row joins two things: the fuels and the optional protocol say
 * which vehicles it suits, and info holds what is told about the code. Both have to match a
 * vehicle's Spec, since a diesel lorry on J1939 and a diesel excavator on J1708 share a fuel but
 * not their codes. The rows are plain data without any state, and nothing here does the matching.
 */
import type { Spec } from './models';

/** What is known about a fault code, in the form in which the back end tells it. */
export interface FaultCodeInfo {
  /**
   * Digits kept as text, to be read together with the protocol: '1' and '3' are J1708 rows here,
   * and the same digits under J1939 would mean something else.
   */
  code: string;
  /**
   * Tells in what way the code fails, so the description has to agree with it. In the J1939 rows
   * '18' goes with values lower than expected, as for 102, 157 and 168, and '16' with values too
   * high, as for 3251 and 5464.
   */
  fmi: string;
  /**
   * Depends on the protocol as well as on the part: the brake rows carry 11 under J1939 and 136
   * under J1708, the cooling rows 0 and 128. Copying a row to the other protocol therefore means
   * changing this number too.
   */
  dtc_mid: number;
  /** 0 good to 3 critical. */
  severity_level: number;
  /** "sid" marks a code that names a part of its control unit and not a reading. */
  tags?: string[];
  /** These are absent for a code that nobody has described. */
  system?: 'powertrain' | 'body' | 'chassis' | 'user_network';
  /**
   * Finer than system, and a plain string, so the compiler catches a misspelt system but not a
   * misspelt subsystem. In this list a subsystem stays under one system, for instance the brake
   * rows under 'chassis'.
   */
  subsystem?: string;
  /**
   * The type lets each of these texts be left out by itself, but the rows give all of them or
   * none. 520372 is the row with none, so a reader has to cope with a code that has only its
   * numbers and a severity.
   */
  description?: string;
  /**
   * Where it is given it has at least one entry. A missing list means that nothing is known, not
   * that the driver would notice nothing.
   */
  symptoms?: string[];
  /**
   * Possible causes side by side, from one to three of them; a row doesn't say which one applies.
   */
  causes?: string[];
}

/**
 * Not exported: other modules reach this shape through the type of FAULT_CODES.
 */
interface FaultCode {
  /** The vehicles that can raise it. */
  fuels: Spec['fuel']['type'][];
  /** J1939 unless given. */
  protocol?: string;
  /**
   * Kept apart from fuels and protocol, which serve only to choose a row and have no place in the
   * back end's form.
   */
  info: FaultCodeInfo;
}

/**
 * The annotation keeps the entries as fuel types; without it they would widen to string[] and the
 * rows below would not compile. Several rows share this very array, so changing it in place would
 * change them all. Rows that add 'ev' spread it into an array of their own.
 */
const ENGINES: FaultCode['fuels'] = ['diesel', 'cng', 'lng'];

/**
 * A vehicle's choice follows from both conditions. An electric one on J1939 is left with four
 * rows, 168, 792, 5464 and 520372, while a diesel on J1939 has ten. The J1708 rows are for engines
 * only, so an electric vehicle on that protocol would have none.
 */
export const FAULT_CODES: FaultCode[] = [
  {
    fuels: ENGINES,
    info: {
      code: '110',
      fmi: '0',
      dtc_mid: 0,
      severity_level: 3,
      system: 'powertrain',
      subsystem: 'cooling_system',
      description: 'Engine coolant temperature above the permitted range',
      symptoms: ['Loss of power', 'Warning lamp on'],
      causes: ['Low coolant level', 'Thermostat stuck closed', 'Fan clutch worn'],
    },
  },
  {
    fuels: ENGINES,
    info: {
      code: '100',
      fmi: '1',
      dtc_mid: 0,
      severity_level: 3,
      system: 'powertrain',
      subsystem: 'lubrication_system',
      description: 'Engine oil pressure below the permitted range',
      symptoms: ['Oil lamp on', 'Engine noise'],
      causes: ['Low oil level', 'Worn oil pump', 'Faulty pressure sensor'],
    },
  },
  {
    fuels: ENGINES,
    info: {
      code: '102',
      fmi: '18',
      dtc_mid: 0,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'fuel_and_air_metering',
      description: 'Boost pressure lower than expected',
      symptoms: ['Slow acceleration', 'Black smoke'],
      causes: ['Leaking charge-air hose', 'Dirty air filter'],
    },
  },
  {
    fuels: ['diesel'],
    info: {
      code: '157',
      fmi: '18',
      dtc_mid: 0,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'fuel_and_air_metering_injector_circuit',
      description: 'Fuel rail pressure lower than expected',
      symptoms: ['Rough idling', 'Hard starting'],
      causes: ['Clogged fuel filter', 'Worn high-pressure pump'],
    },
  },
  {
    fuels: ['diesel'],
    info: {
      code: '3251',
      fmi: '16',
      dtc_mid: 61,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'auxiliary_emissions_control',
      description: 'Pressure drop across the particulate filter too high',
      symptoms: ['Higher fuel use', 'Frequent regeneration'],
      causes: ['Filter full of soot', 'Regeneration interrupted'],
    },
  },
  {
    fuels: ['diesel'],
    info: {
      code: '1761',
      fmi: '17',
      dtc_mid: 61,
      severity_level: 1,
      system: 'powertrain',
      subsystem: 'auxiliary_emissions_control',
      description: 'AdBlue level low',
      symptoms: ['Level lamp on'],
      causes: ['Tank nearly empty', 'Faulty level sensor'],
    },
  },
  {
    fuels: ['diesel'],
    info: {
      code: '4364',
      fmi: '18',
      dtc_mid: 61,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'auxiliary_emissions_control',
      description: 'Catalyst converts less nitrogen oxide than expected',
      symptoms: ['Emission lamp on', 'Torque limited after some hours'],
      causes: ['Poor AdBlue quality', 'Worn catalyst'],
    },
  },
  {
    fuels: ['cng', 'lng'],
    info: {
      code: '1390',
      fmi: '4',
      dtc_mid: 0,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'fuel_feed_system',
      description: 'Gas valve 1 voltage below normal',
      symptoms: ['Engine misfires'],
      causes: ['Damaged wiring', 'Faulty gas valve'],
    },
  },
  {
    fuels: ['cng', 'lng'],
    info: {
      code: '1323',
      fmi: '31',
      dtc_mid: 0,
      severity_level: 1,
      system: 'powertrain',
      subsystem: 'ignition_system_or_misfire',
      description: 'Misfire in cylinder 1',
      symptoms: ['Rough running'],
      causes: ['Worn spark plug', 'Faulty ignition coil'],
    },
  },
  {
    fuels: [...ENGINES, 'ev'],
    info: {
      code: '168',
      fmi: '18',
      dtc_mid: 33,
      severity_level: 1,
      system: 'body',
      subsystem: 'electrical_system',
      description: 'Battery voltage lower than expected',
      symptoms: ['Dim lamps', 'Slow cranking'],
      causes: ['Aged battery', 'Loose terminal'],
    },
  },
  {
    fuels: [...ENGINES, 'ev'],
    info: {
      code: '792',
      fmi: '5',
      dtc_mid: 11,
      severity_level: 2,
      system: 'chassis',
      subsystem: 'brake_management_system',
      description: 'Wheel sensor of the rear axle: current below normal',
      symptoms: ['ABS lamp on'],
      causes: ['Broken sensor cable', 'Sensor too far from the ring'],
    },
  },
  {
    fuels: ['ev'],
    info: {
      code: '5464',
      fmi: '16',
      dtc_mid: 33,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'battery_management_system',
      description: 'Traction battery warmer than the permitted range',
      symptoms: ['Charging power limited'],
      causes: ['Coolant pump weak', 'Blocked radiator'],
    },
  },
  // A maker's own code.
  { fuels: [...ENGINES, 'ev'], info: { code: '520372', fmi: '16', dtc_mid: 0, severity_level: 0 } },
  {
    fuels: ENGINES,
    protocol: 'SAE J1708',
    info: {
      code: '3',
      fmi: '5',
      dtc_mid: 128,
      tags: ['sid'],
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'fuel_and_air_metering_injector_circuit',
      description: 'Injector of cylinder 3: open circuit',
      symptoms: ['Rough running', 'Loss of power'],
      causes: ['Broken injector cable', 'Faulty injector'],
    },
  },
  {
    fuels: ENGINES,
    protocol: 'SAE J1708',
    info: {
      code: '1',
      fmi: '1',
      dtc_mid: 136,
      tags: ['sid'],
      severity_level: 1,
      system: 'chassis',
      subsystem: 'brake_management_system',
      description: 'Wheel sensor of the left front wheel: signal too weak',
      symptoms: ['ABS lamp on'],
      causes: ['Sensor too far from the ring'],
    },
  },
  {
    fuels: ENGINES,
    protocol: 'SAE J1708',
    info: {
      code: '111',
      fmi: '1',
      dtc_mid: 128,
      severity_level: 2,
      system: 'powertrain',
      subsystem: 'cooling_system',
      description: 'Coolant level low',
      symptoms: ['Warning lamp on'],
      causes: ['Leaking hose', 'Faulty level sensor'],
    },
  },
];
