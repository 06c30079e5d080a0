import type { Spec } from './models';

/** What is known about a fault code, in the form in which the back end tells it. */
export interface FaultCodeInfo {
  code: string;
  fmi: string;
  dtc_mid: number;
  /** 0 good to 3 critical. */
  severity_level: number;
  system: string;
  subsystem: string;
  description: string;
  symptoms: string[];
  causes: string[];
}

export interface FaultCode {
  /** The vehicles that can raise it. */
  fuels: Spec['fuel']['type'][];
  info: FaultCodeInfo;
}

const ENGINES: FaultCode['fuels'] = ['diesel', 'cng', 'lng'];

export const FAULT_CODES: FaultCode[] = [
  {
    fuels: ENGINES,
    info: {
      code: '110',
      fmi: '0',
      dtc_mid: 0,
      severity_level: 3,
      system: 'Engine',
      subsystem: 'Cooling',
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
      system: 'Engine',
      subsystem: 'Lubrication',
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
      system: 'Engine',
      subsystem: 'Air intake',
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
      system: 'Engine',
      subsystem: 'Fuel injection',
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
      system: 'Exhaust',
      subsystem: 'Particulate filter',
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
      system: 'Exhaust',
      subsystem: 'AdBlue dosing',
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
      system: 'Exhaust',
      subsystem: 'Catalyst',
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
      system: 'Engine',
      subsystem: 'Gas supply',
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
      system: 'Engine',
      subsystem: 'Ignition',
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
      system: 'Electrical',
      subsystem: 'Battery',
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
      system: 'Brakes',
      subsystem: 'Anti-lock braking',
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
      system: 'High voltage',
      subsystem: 'Traction battery',
      description: 'Traction battery warmer than the permitted range',
      symptoms: ['Charging power limited'],
      causes: ['Coolant pump weak', 'Blocked radiator'],
    },
  },
];
