import { type ChartPoint, type ChartSetting, labelOf, sortByX, timeLine, wholeVolume } from './chartTexts';
import type { FuelInfo, FuelSample, Mileage, TankEvent } from './types';

/** A finite number, or a text that reads as one. */
const isNumeric = (value: unknown): value is number | string =>
  (typeof value === 'number' || (typeof value === 'string' && value.trim() !== '')) &&
  Number.isFinite(Number(value));

type Setting = ChartSetting & { isFuelInKgs: boolean };
type EventSet = 'fuel_fillings' | 'fuel_thefts' | 'level_sensor_malfunction' | 'venting';

const getXPropertyValue = ({ odo, end_odo, engine_hours }: Mileage, { countsHours }: Setting) =>
  countsHours ? Number(engine_hours) : (odo || end_odo || 0) / 1000;

const getLCapacityInNumber = (litres: number | string, { units }: Setting) => units.Fuel(litres);

const xLine = ({ odo, engine_hours }: Mileage, { t, formatter, countsHours }: Setting) =>
  countsHours
    ? `${labelOf(t, 'Engine Hours')}: ${Number(engine_hours).toFixed(1)} hrs`
    : `${labelOf(t, 'Odometer')}: ${formatter.getDistance((odo ?? 0) / 1000, true)}`;

function toLevelPoint(sample: FuelSample | null, setting: Setting): ChartPoint | [] {
  const { t, units, countsHours } = setting;
  if (!sample || !isNumeric(countsHours ? sample.engine_hours : sample.odo)) return [];
  const { fuel_level, time } = sample;
  if (!isNumeric(fuel_level) || !isNumeric(time)) return [];
  const y = getLCapacityInNumber(fuel_level, setting);
  const marker = () =>
    [
      `${labelOf(t, 'Fuel Level')}: ${y.toFixed(2)} ${units.Fuel.unit.symbol}`,
      timeLine(t, Number(time)),
      xLine(sample, setting),
    ].join('\n');
  return { x: getXPropertyValue(sample, setting), y, marker };
}

interface Kind {
  set: EventSet;
  /** What the marker calls the amount. Without it, the marker leaves the amount out. */
  label?: string;
  tellsDensity?: true;
}

const kindsOf = ({ t, isFuelInKgs }: Setting): Partial<Record<string, Kind>> => ({
  fuel_bhara: { set: 'fuel_fillings', label: labelOf(t, 'Fuel Filled'), tellsDensity: true },
  fuel_chori: isFuelInKgs ? { set: 'venting', label: 'Venting' } : { set: 'fuel_thefts', label: t('Theft') },
  fuel_sensor_open: { set: 'level_sensor_malfunction' },
  venting: { set: 'venting', label: 'Venting', tellsDensity: true },
});

function toEventPoint(event: TankEvent, { label, tellsDensity }: Kind, setting: Setting): ChartPoint | [] {
  const { t, formatter, countsHours } = setting;
  const { type, timestamp, amount, end_level, end_odo, density } = event;
  if (!timestamp || !amount || !isNumeric(end_level)) return [];
  // An event without a reading would stand at 0 on the axis and squeeze the whole line into a corner.
  if (!isNumeric(countsHours ? event.engine_hours : event.odo || end_odo)) return [];
  const marker = () =>
    [
      label && `${label}:  ${wholeVolume(amount, setting)}`,
      timeLine(t, timestamp),
      xLine(type === 'venting' && end_odo ? { ...event, odo: end_odo } : event, setting),
      tellsDensity && density && `${labelOf(t, 'Density')}: ${formatter.getDensity(density)}`,
    ]
      .filter(Boolean)
      .join('\n');
  return { x: getXPropertyValue(event, setting), y: getLCapacityInNumber(end_level, setting), marker };
}

/** Levels and events as points, with y in the person's own unit. */
export function getFuelPoints(info: FuelInfo | null | undefined, setting: Setting) {
  const samples = Array.isArray(info?.result) ? info.result : [];
  const events = samples.length > 0 ? (info?.fuel_alerts ?? []) : [];
  const kinds = kindsOf(setting);
  const pointsOf = (set: EventSet) =>
    events.flatMap((event) => {
      const kind = kinds[event.type ?? ''];
      return kind?.set === set ? toEventPoint(event, kind, setting) : [];
    });
  return {
    data: sortByX(samples.flatMap((sample) => toLevelPoint(sample, setting))),
    fuel_fillings: pointsOf('fuel_fillings'),
    fuel_thefts: pointsOf('fuel_thefts'),
    level_sensor_malfunction: pointsOf('level_sensor_malfunction'),
    venting: pointsOf('venting'),
  };
}
