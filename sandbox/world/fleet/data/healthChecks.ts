/*
 * Describes the health algorithms as fixed data and picks those that apply to a vehicle by its
 * fuel. A check pairs a normal range with one sample reading for each severity and with the texts
 * for a good and a bad result. The ranges and readings belong together, so they have to be changed
 * together.
 */
import type { Spec } from './models';

/**
 * A key added here without a row in HEALTH_CHECKS still compiles, and no vehicle would ever get
 * that check.
 */
export type AlgorithmKey = 'aid' | 'ect' | 'bat' | 'frp' | 'dpf';

/** One of the health algorithms that run over a vehicle's engine data. */
export interface HealthCheck {
  key: AlgorithmKey;
  fuels: Spec['fuel']['type'][];
  unit: string;
  /**
   * The first of the readings lies inside this range and the other three outside, each farther
   * off. The side differs: for 'ect' 86 is within 75 to 98 and 101, 106 and 112 climb above it,
   * while for 'bat' the voltages fall below 26.
   */
  idealRange: [number, number];
  /** What the sensor reads at each severity, from good to critical. */
  readings: [number, number, number, number];
  /** Under which load it is measured. */
  context?: { name: string; value: number; unit: string };
  /** Whether the alert sentence is told under "alert_msg" instead of "alert". */
  tellsMessage: boolean;
  /**
   * Two sentences serve four severities, so the text alone can't tell a slight fault from a
   * critical one.
   */
  good: string;
  bad: string;
  symptoms: string[];
  causes: string[];
  /** What to do about a bad result. */
  bulletin?: string;
}

export const HEALTH_CHECKS: HealthCheck[] = [
  {
    key: 'aid',
    fuels: ['diesel', 'cng', 'lng'],
    unit: 'kPa',
    idealRange: [150, 260],
    readings: [190, 142, 128, 104],
    context: { name: 'fuel_rate', value: 28.5, unit: 'L/h' },
    tellsMessage: true,
    good: 'Boost pressure within range',
    bad: 'Boost pressure below threshold',
    symptoms: ['Slow acceleration', 'Black smoke'],
    causes: ['Dirty air filter', 'Leaking charge-air hose'],
    bulletin:
      'Have the air filter and the charge-air hoses checked at the next stop: an engine that is short of air clogs its particulate filter.',
  },
  {
    key: 'ect',
    fuels: ['diesel', 'cng', 'lng'],
    unit: '°C',
    idealRange: [75, 98],
    readings: [86, 101, 106, 112],
    tellsMessage: false,
    good: 'Engine temperature in ideal range',
    bad: 'Engine temperature above ideal range',
    symptoms: ['Loss of power on long climbs'],
    causes: ['Low coolant level', 'Thermostat stuck closed'],
  },
  {
    key: 'bat',
    fuels: ['diesel', 'cng', 'lng', 'ev'],
    unit: 'V',
    idealRange: [26, 29],
    readings: [27.8, 25.6, 24.7, 23.4],
    tellsMessage: true,
    good: 'Charging voltage is normal',
    bad: 'Charging voltage is low',
    symptoms: ['Slow cranking', 'Dim lamps'],
    causes: ['Worn alternator belt', 'Aged battery'],
  },
  {
    key: 'frp',
    fuels: ['diesel'],
    unit: 'MPa',
    idealRange: [30, 160],
    readings: [92, 27, 21, 14],
    tellsMessage: false,
    good: 'Fuel rail pressure optimal',
    bad: 'Fuel rail pressure low',
    symptoms: ['Rough idling', 'Hard starting'],
    causes: ['Clogged fuel filter', 'Worn high-pressure pump'],
  },
  {
    key: 'dpf',
    fuels: ['diesel'],
    unit: '%',
    idealRange: [0, 70],
    readings: [38, 78, 92, 110],
    tellsMessage: false,
    good: 'DPF health is optimal',
    bad: 'DPF soot load high',
    symptoms: ['Higher fuel use'],
    causes: ['Many short trips', 'Regeneration interrupted'],
  },
];

/**
 * Keeps the order of the list: a diesel gets all five checks, gas engines 'aid', 'ect' and 'bat',
 * and an electric vehicle 'bat' alone. The array is new, but the checks in it are the shared ones.
 */
export const checksOf = ({ fuel }: Spec): HealthCheck[] =>
  HEALTH_CHECKS.filter(({ fuels }) => fuels.includes(fuel.type));
