import { type Column, defineTable, type Scope } from '../dashboard/table';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { rounded } from '../world/fleet/fixRecord';
import { reportAt } from '../world/fleet/reports';
import { addressOf } from '../world/fleet/roads';
import { backFrom } from '../world/fleet/timeline';
import { chargePercentOf, isElectric } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';
import { kmToHub } from '../world/hubs';
import { ALERT_KINDS } from './alertKinds';

const pointText = ({ lat, lng }: { lat: number; lng: number }): string =>
  `POINT(${rounded(lng, 6)} ${rounded(lat, 6)})`;

const nearestHub = (alert: Alert, { hubs }: Scope) =>
  hubs.map((hub) => ({ name: hub.tag, km: kmToHub(hub, alert) })).sort((one, other) => one.km - other.km)[0];

const COMMON_COLUMNS: Record<string, Column<Alert>> = {
  id: ({ id }) => id,
  type: ({ type }) => type,
  location: pointText,
  address: addressOf,
  start_time: ({ facts, time }) => facts.start_time ?? time,
  end_time: ({ facts, end }) =>
    facts.is_going_on || facts.stoppage_going_on ? undefined : (facts.end_time ?? end),
  duration: ({ facts }) => facts.duration,
  hub_name: (alert, _, scope) => nearestHub(alert, scope)?.name,
  hub_distance: (alert, _, scope) => nearestHub(alert, scope)?.km,
  // The sandbox hides no alert from users, and has only those of an engine that runs.
  user_show: () => true,
  engine: () => 'ON',
};

const factColumns = Object.values(ALERT_KINDS)
  .flatMap(({ facts }) => facts)
  .map((fact): [string, Column<Alert>] => [fact, ({ facts }) => facts[fact]]);

export const COMMON_ALERT_COLUMNS: readonly string[] = [
  'vehicle_id',
  'account_id',
  'timestamp',
  ...Object.keys(COMMON_COLUMNS),
];

/** A single alert of an electric vehicle tells kilowatt-hours; reports add them up as percent of the battery. */
const idlingFuelForSum = ({ facts: { fuel_consumed } }: Alert, vehicle: Vehicle) =>
  typeof fuel_consumed === 'number' && isElectric(vehicle)
    ? chargePercentOf(vehicle, fuel_consumed)
    : fuel_consumed;

const endLocation = ({ vehicle, end, facts }: Alert) =>
  facts.end_address ? pointText(reportAt(backFrom(vehicle, end).next().value, end)) : undefined;

/** All alerts. The table of one kind is a view of it, so that one row can answer for both. */
export const alertLog = defineTable<Alert>({
  timeColumn: 'timestamp',
  itemsOf: (vehicle, { from, to, now }) => alertsBetween(vehicle, from, to, now),
  timeOf: ({ time }) => time,
  columns: { ...COMMON_COLUMNS, ...Object.fromEntries(factColumns), end_location: endLocation },
  summed: { fuel_consumed: idlingFuelForSum },
});
