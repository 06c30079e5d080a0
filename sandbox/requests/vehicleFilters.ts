/*
 * Chooses the vehicles that a request's query asks for, with one table that drives both parsing
 * and testing. Each key in `READINGS` becomes a query key that takes a list, and a test that
 * compares the listed values with what its reading finds in a sighting. `selectedSightings` builds
 * these tests once per call, adds those for plate, groups, drivers, time and place, and keeps the
 * sightings in scope that pass them all. A new key in the table thus needs no further code here.
 */
import { z } from 'zod';
import type { SignedInCall } from '../server/endpoint';
import { LOW } from '../world/fleet/alertRules';
import { carriesFreight } from '../world/fleet/circumstances';
import { kmBetween } from '../world/fleet/roads';
import type { Sighting } from '../world/fleet/sighting';
import { isElectric } from '../world/fleet/totals';
import { tagsOf } from '../world/fleet/vehicleRecord';
import type { Geofence } from '../world/geofences';
import { isVehicleInGroups } from '../world/groups';
import { hubAround, hubsOf } from '../world/hubs';
import { isInPolygon } from '../world/isInPolygon';
import { matchesSearch } from './matchesSearch';
import { scopeKeys, sightingsInScope, yes, yesOrNo } from './vehicleScope';
import { idList } from './vehiclesAsked';

type Value = string | number | boolean | undefined;

/** A vehicle passes when one of its values is among those that the key lists. */
type Reading = (sighting: Sighting, hubs: readonly Geofence[]) => Value | Value[];

const ofSpec =
  (field: 'id' | 'model' | 'manufacturer' | 'platform' | 'vehicle_type' | 'emmission_standard'): Reading =>
  ({ vehicle }) =>
    vehicle.spec[field];
/** The construction maker also goes by "kvq". */
const makerNames: Reading = ({ vehicle: { spec } }) =>
  spec.manufacturer === 'voz' ? ['voz', 'kvq'] : spec.manufacturer;
const ownerId: Reading = ({ vehicle }) => vehicle.owner.id;
const status: Reading = ({ state }) => state.status;
const health: Reading = ({ health }) => health.score;
const hubId: Reading = ({ state }, hubs) => hubAround(hubs, state.report)?.id;
/**
 * A vehicle without an AdBlue tank never counts as low; a level right at the limit doesn't either.
 */
const isAdblueLow = ({ vehicle: { adblueTank }, state }: Sighting) =>
  adblueTank !== undefined && state.report.adblue < adblueTank.capacity * LOW;

/** Freight goes out and the lorry comes back empty. */
const load: Reading = ({ vehicle, segment }) =>
  carriesFreight(vehicle) && !segment.isReturning ? ['loaded', true] : ['unloaded', false];

/** What is known without a look at the vehicle's day comes first, and spares the rest most of the fleet. */
const READINGS = {
  specs: ofSpec('id'),
  spec_id: ofSpec('id'),
  spec_ids: ofSpec('id'),
  spec_model: ofSpec('model'),
  spec_manufacturer: makerNames,
  spec_platform: ofSpec('platform'),
  spec_category: ofSpec('vehicle_type'),
  vehicle_types: ofSpec('vehicle_type'),
  spec_emmission: ofSpec('emmission_standard'),
  is_trailer: ({ vehicle }) => vehicle.spec.vehicle_type === 'tractor_trailer',
  is_electric_vehicle: ({ vehicle }) => isElectric(vehicle),
  account_ids: ownerId,
  customer_acc_id: ownerId,
  // Since it is read as a boolean, `false` can be asked too and gives the key accounts.
  retail_only: ({ vehicle }) => vehicle.owner.marsolv_level !== 'key_account',
  tags: ({ vehicle }) => tagsOf(vehicle),
  subscription_status: ({ vehicle }) => vehicle.subscription.status,
  camera_assigned: ({ vehicle }) => vehicle.hasDashCamera,
  // Nobody has switched a vehicle off, and all trackers are of one generation.
  is_enabled: () => true,
  obd_gen: () => 2,

  status,
  states: status,
  vehicle_states: status,
  moving: ({ state }) => state.status === 'MOVING',
  charging: ({ state }) => state.status === 'CHARGING',
  connection_string: ({ connection }) => connection,
  // No camera reads as false, so neither "online" nor "offline" finds such a vehicle.
  camera_status: ({ vehicle, isOnline }) => vehicle.hasDashCamera && (isOnline ? 'online' : 'offline'),
  fuel_low_level: ({ vehicle, state }) => state.report.fuel < vehicle.fuelTank.capacity * LOW,
  def_low_level: isAdblueLow,
  inducement: (sighting) => (isAdblueLow(sighting) ? 'warning' : 'none'),
  loaded_status: load,
  vehicle_load_state: load,
  vehicle_loading_status: load,
  hubs: hubId,
  inside_geofence_id: hubId,
  inside_hub: (sighting, hubs) => hubId(sighting, hubs) !== undefined,

  health,
  healths: health,
  dpf_soot_load_status: ({ sootStatus }) => sootStatus,
  // Each finding above severity 0 gives its key and `true`, so one can ask for a certain check or
  // for any issue. Without such a finding the list is empty and nothing asked matches it, not even
  // "false".
  algo_issues: ({ health }) =>
    (health.checkUp?.findings ?? []).flatMap(({ check, severity }) =>
      severity > 0 ? [check.key, true] : [],
    ),
} satisfies Record<string, Reading>;

type ListedKey = keyof typeof READINGS;
/**
 * Tests run in the table's order and stop at the first that fails, so moving a costly reading up
 * would make it run for more vehicles.
 */
const LISTED_KEYS = Object.keys(READINGS) as ListedKey[];

const COORDINATES = String.raw`-?\d+(\.\d+)?,-?\d+(\.\d+)?`;
/**
 * "19.1,72.9" becomes [19.1, 72.9]. The pattern has been checked by then, so both numbers are
 * there.
 */
const toPoint = (text: string) => {
  const [lat = 0, lng = 0] = text.split(',').map(Number);
  return [lat, lng] as const;
};

/** The keys by which the list, the counts, the fuel total and the export choose their vehicles. */
export const selectionKeys = {
  ...scopeKeys,
  ...(Object.fromEntries(LISTED_KEYS.map((key) => [key, idList])) as Record<ListedKey, typeof idList>),
  /** Part of a plate; "*" asks for all. */
  query: z.string().default('*'),
  drivers: idList,
  groups: idList,
  zones: idList,
  exclude_hubs: idList,
  updatedafter: z.coerce.number().optional(),
  /** Without `max_dist`, in metres, it leaves nobody out. */
  near: z
    .string()
    .regex(new RegExp(`^${COORDINATES}$`))
    .transform(toPoint)
    .optional(),
  max_dist: z.coerce.number().positive().optional(),
  inside_polygon: z
    .string()
    .regex(new RegExp(`^${COORDINATES}(\\|${COORDINATES}){2,}$`))
    .transform((text) => text.split('|').map(toPoint))
    .optional(),
  lastloc: yesOrNo,
  // Every record tells its fuel anyway.
  fuel: yes,
};

type Selection = z.output<z.ZodObject<typeof selectionKeys>>;

/**
 * Whatever its type, a value is compared as text, so `true` matches "TRUE" and 2 matches "2".
 */
const inSmallLetters = (value: Value) => String(value).toLowerCase();

function testsOf(call: SignedInCall<Selection, unknown>): ((sighting: Sighting) => boolean)[] {
  const { region, query } = call;
  const hubs = hubsOf(call);
  const { near, max_dist, inside_polygon: polygon, updatedafter, exclude_hubs } = query;
  // Spaces in the search are dropped: "mh 12" looks for "mh12".
  const search = query.query.replaceAll(' ', '');
  // Keys without values make no test. Values under one key are alternatives, while different keys
  // must all match: `moving=true` with two models keeps moving vehicles of either model.
  const listed = LISTED_KEYS.filter((key) => query[key].length > 0).map((key) => {
    const read: Reading = READINGS[key];
    const asked = new Set(query[key].map(inSmallLetters));
    return (sighting: Sighting) =>
      [read(sighting, hubs)].flat().some((value) => asked.has(inSmallLetters(value)));
  });
  const pointOf = ({ state: { report } }: Sighting) => [report.lat, report.lng] as const;
  // Distances are worked out in kilometres and compared in metres, so 1.2 km passes a `max_dist`
  // of 1500. A vehicle in no hub reads as "undefined" in the last test, so the id of a hub doesn't
  // exclude it.
  return [
    ({ vehicle }) => matchesSearch(search, vehicle.plate),
    ({ vehicle }) => isVehicleInGroups(vehicle, query.groups) && isVehicleInGroups(vehicle, query.zones),
    ({ vehicle }) =>
      query.drivers.length === 0 ||
      region.drivers.crewOf(vehicle.id).some(({ id }) => query.drivers.includes(id)),
    ...listed,
    (sighting) => !updatedafter || sighting.state.report.time > updatedafter,
    (sighting) => !near || !max_dist || kmBetween(near, pointOf(sighting)) * 1000 <= max_dist,
    (sighting) => !polygon || isInPolygon(pointOf(sighting), polygon),
    (sighting) => exclude_hubs.length === 0 || !exclude_hubs.includes(String(hubId(sighting, hubs))),
  ];
}

export function selectedSightings(call: SignedInCall<Selection, unknown>): Sighting[] {
  const tests = testsOf(call);
  return sightingsInScope(call).filter((sighting) => tests.every((passes) => passes(sighting)));
}
