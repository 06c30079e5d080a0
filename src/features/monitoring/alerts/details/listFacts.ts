/*
 * Lists the figures that an alert's record carries, written in the account's units. Each rule
 * turns the record and the setting into no, one or several facts; listFacts runs the rules in
 * their listed order, joins the results and drops empty values and repeats. The rules share no
 * state and judge by the record's fields, its type and the setting, so a record with few known
 * fields simply yields fewer facts.
 */
import { secondsToMinutes, splitDuration, translateDuration } from '@/core/format/duration';
import { roundAsWritten } from '@/core/format/numbers';
import { getShowableString } from '@/core/format/text';
import type { AlertLog } from '@/core/records/alert';
import { stringFormat } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { getWeightTitle } from '@/features/monitoring/fuel/getWeightTitle';
import type { DateWords } from '@/i18n/types';
import { getFuelAmount } from '../getFuelAmount';
import { typeOf } from './alertRecord';
import type { Fact, Quantities } from './types';

/** What the account and the vehicle decide about the facts. */
export interface FactSetting extends Quantities {
  /** What the alert is about: the vehicle's fuel, or AdBlue. */
  fuel: VehicleFuel;
  /** It has an auxiliary power unit whose consumption the account wants to see. */
  reportsApu: boolean;
  /**
   * Off means no 'Probable Variation' at all, whatever the record holds.
   */
  showsProbableVariation: boolean;
  dateWords?: DateWords;
}

/**
 * An empty array means that the rule doesn't apply.
 */
type Rule = (alert: AlertLog, setting: FactSetting) => Fact[];

/**
 * Types whose amount getAlertText writes as fuel; 'ev_charged' is apart, since its amount is a
 * percentage.
 */
const WITH_FUEL_AMOUNT = ['fuel_bhara', 'fuel_chori', 'def_bhara', 'def_chori', 'venting', 'fuel_low_level'];
/** All other types tell their duration in seconds. */
const IN_MILLISECONDS = ['continuous_driving', 'slow_running', 'speeding', 'idling_start', 'ev_charged'];

/**
 * null needs its own check, because Number(null) is 0 and would read '0%'; undefined gives NaN by
 * itself. 45.678 becomes '45.68%'.
 */
const percent = (value: unknown) =>
  value === null || Number.isNaN(Number(value)) ? '--' : `${roundAsWritten(Number(value), 2)}%`;

/**
 * Gives '' for a type without an amount to tell, which listFacts then drops. isFuelInKgs asks for
 * the weight in amount_in_kgs instead of the volume.
 */
export function getAlertText(
  alert: AlertLog,
  { units, fuelOf }: Quantities,
  { isFuelInKgs = false } = {},
): string {
  const type = typeOf(alert);
  if (type === 'ev_charged') return percent(alert.amount);
  if (!WITH_FUEL_AMOUNT.includes(type)) return '';
  return isFuelInKgs ? fuelOf('gas').getFuel(alert.amount_in_kgs) : getFuelAmount(alert, units.Fuel);
}

/** The fact of one field, unless that is absent or 0. */
const figure =
  (label: string, field: string, write: (value: number, setting: FactSetting) => string): Rule =>
  (alert, setting) =>
    Number(alert[field]) ? [{ label, value: write(Number(alert[field]), setting) }] : [];

const maxSpeed = (field: string) =>
  figure('Max Speed', field, (speed, { units }) => units.Speed(speed, { stringFormat, decimalPlaces: 2 }));
const level = (field: string) =>
  figure('Level', field, (litres, { units }) => units.Fuel(litres, { stringFormat }));
const odometer = (label: string, field: string) =>
  figure(label, field, (km, { formatters }) => formatters.getDistance(km, true));
/**
 * The field is in metres: 1234 becomes 1.234 and reads '1.23 km'.
 */
const travelled = figure('Distance Traveled', 'distance', (metres, { units }) =>
  units.Distance(metres / 1000, { stringFormat, decimalPlaces: 2 }),
);
const chargerOutput = figure('Charger Output', 'charger_side_kwh_consump', (energy) => `${energy} kWh`);

const fence: Rule = ({ fence_name }) => (fence_name ? [{ label: 'Geofence', value: fence_name }] : []);

/**
 * Missing charge levels keep their labels with '--', whereas the charger's output is left out when
 * absent or 0.
 */
const charging: Rule = (alert, setting) =>
  typeOf(alert) === 'ev_charged'
    ? [
        {
          label: 'Charging Type',
          value: getShowableString(alert.charging_type) || '--',
          color: alert.charging_type === 'slow' ? 'critical' : 'primary',
        },
        { label: 'Start Soc', value: percent(alert.start_soc) },
        { label: 'End Soc', value: percent(alert.end_soc) },
        ...chargerOutput(alert, setting),
      ]
    : [];

const amounts: Rule = (alert, setting) => {
  const { amount, type, alert_type, density } = alert;
  // The comparison also turns away NaN, so an absent or unreadable amount gives no fact.
  if (!(Number(amount) > 0) || type === 'fuel_sensor_open') return [];
  const volume: Fact = { label: 'Amount', value: getAlertText(alert, setting) };
  const isMoved =
    type === 'venting' || type === 'fuel_bhara' || alert_type === 'fuel_bhara' || alert_type === 'fuel_chori';
  // Weight and density join the volume only for gas, for the types above and with a density to
  // show.
  if (setting.fuel.energy !== 'gas' || !isMoved || !density) return [volume];
  const weight = getAlertText(alert, setting, { isFuelInKgs: true });
  return [
    volume,
    { label: type === 'venting' ? getWeightTitle(weight) : 'Actual Filling', value: weight },
    { label: 'Density', value: setting.formatters.getDensity(density) },
  ];
};

/**
 * Shared by two rules, so the efficiency's tooltip mentions APU consumption under the same
 * condition that lists it.
 */
const showsApu = ({ type }: AlertLog, { reportsApu }: FactSetting) => reportsApu && type === 'fuel_bhara';

const apu: Rule = (alert, setting) =>
  showsApu(alert, setting)
    ? [
        {
          label: 'APU Consumption',
          tooltip: 'Auxiliary Power Unit',
          value: setting.fuel.getVolume(alert.RMC_consumption),
        },
      ]
    : [];

const duration: Rule = (alert, { dateWords }) => {
  // For 'speeding' 90,000 / 1000 is 90 s, while a 'stoppage' of 90 is in seconds already; both
  // read '2 mins'. A missing duration gives NaN, which fails the test below.
  const seconds = Number(alert.duration) / (IN_MILLISECONDS.includes(typeOf(alert)) ? 1000 : 1);
  return seconds > 0
    ? [{ label: 'Duration', value: translateDuration(secondsToMinutes(seconds), dateWords) }]
    : [];
};

const efficiency: Rule = (alert, setting) =>
  alert.mileage
    ? [
        {
          label: 'Fuel Efficiency',
          tooltip: showsApu(alert, setting) ? 'Includes APU consumption' : undefined,
          value: setting.fuel.getMileage(alert.mileage),
        },
      ]
    : [];

/**
 * The sign is dropped, so an avg of -12 reads '12 L'; the bullet tells a missed refill from other
 * kinds.
 */
const probableVariation: Rule = (
  { missing_alert_type, ignore_prob_variation, probable_variation },
  setting,
) =>
  setting.showsProbableVariation && missing_alert_type && !ignore_prob_variation?.ignore
    ? [
        {
          label: 'Probable Variation',
          bullet: missing_alert_type === 'refill' ? 'primary' : 'danger',
          value: setting.fuel.getVolume(Math.abs(probable_variation?.avg ?? 0)),
        },
      ]
    : [];

/** In the order in which they are shown. Each type of alert names its top speed in another field. */
const RULES: Rule[] = [
  fence,
  charging,
  amounts,
  apu,
  duration,
  efficiency,
  probableVariation,
  maxSpeed('max_speed'),
  maxSpeed('speed'),
  odometer('Odometer', 'odometer'),
  odometer('Vehicle Odo', 'vehicle_end_odo'),
  maxSpeed('max_value'),
  maxSpeed('speed_max_value'),
  level('fuel_level'),
  (alert, setting) => (alert.end_soc ? [] : travelled(alert, setting)),
  level('def_level'),
  figure('Idling Duration', 'idle_time', (seconds) => splitDuration(seconds * 1000)?.join('') ?? ''),
];

/** Every figure that an alert's record carries, as the account reads it; one that two fields tell alike comes once. */
export const listFacts = (alert: AlertLog, setting: FactSetting): Fact[] =>
  RULES.flatMap((rule) => rule(alert, setting)).filter(
    ({ label, value }, place, facts) =>
      value !== '' && place === facts.findIndex((fact) => fact.label === label && fact.value === value),
  );
