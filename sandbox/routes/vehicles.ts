/*
 * Answers questions about vehicles: a list, counts by state, fuel used, an export and whether
 * cameras are online. Most handlers start from `selectedSightings`, which turns the query into
 * sightings, and then order, page, count or sum them. List records are built in full from the
 * sighting, the drivers, the specification and the hub around it, and only then cut down to what
 * the query asks for. The key objects are shared between the endpoints' strict schemas, so a key
 * added to one of them is accepted wherever it is spread.
 */
import { z } from 'zod';
import { type SheetColumns, tableSheet } from '../files/tableSheet';
import { pageOf, pageQuery } from '../requests/paging';
import { selectedSightings, selectionKeys } from '../requests/vehicleFilters';
import { inOrder, nearestFirst, orderList } from '../requests/vehicleOrder';
import { yes } from '../requests/vehicleScope';
import { idList } from '../requests/vehiclesAsked';
import { type Call, get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { DAY } from '../world/fleet/calendar';
import { rounded } from '../world/fleet/fixRecord';
import { addressOf } from '../world/fleet/roads';
import { Sighting } from '../world/fleet/sighting';
import { sumOf, totalsIn } from '../world/fleet/totals';
import { recordOfSighting } from '../world/fleet/vehicleRecord';
import type { Geofence } from '../world/geofences';
import { hubAround, hubsOf } from '../world/hubs';

/** What the records are to hold. Without `no_default_fields` a record tells all that `withoutUnasked` leaves it. */
const contentKeys = {
  proj: idList,
  no_default_fields: yes,
  get_account_names: yes,
  algos_only: yes,
  obd: yes,
  obd_odo: yes,
  adblue: yes,
  dpf: yes,
  frp: yes,
  oil_pressure: yes,
  def_dosing: yes,
  gear_transmission: yes,
  fuel_consumed: yes,
  get_rudvalen_build: yes,
  live: yes,
};

const orderKeys = { sort: orderList, msort: orderList };

/**
 * `lastloc` is no content key, so it is added here as optional; `withoutUnasked` compares it with
 * the text 'true'.
 */
type Content = z.output<z.ZodObject<typeof contentKeys>> & { lastloc?: string };

/** The last fix, the soot load and the account's name come only to those who ask for them. */
function withoutUnasked(record: ReturnType<typeof recordOfSighting>, content: Content) {
  // Unasked fields are set to undefined, which JSON leaves out, and spreading `false` adds
  // nothing. Naming `last_state` in `proj` is as good as `lastloc`, but the soot load needs `dpf`
  // even when `proj` names `state_params`.
  const { lastloc, dpf, get_account_names, proj } = content;
  return {
    ...record,
    ...(lastloc !== 'true' && !proj.includes('last_state') && { last_state: undefined }),
    ...(!get_account_names && { account_name: undefined }),
    ...(!dpf && { state_params: { ...record.state_params, dpf_soot_loading: undefined } }),
  };
}

function listedRecordOf(
  sighting: Sighting,
  hubs: readonly Geofence[],
  { region, query: content }: Call<Content, unknown>,
) {
  // An empty `proj` is still truthy, so with `no_default_fields` it leaves just the id.
  const only = content.no_default_fields && content.proj;
  // Outside every hub this is undefined, and the record then says `inhub: false` without a
  // geofence id.
  const hub = hubAround(hubs, sighting.state.report);
  // Later spreads win over earlier ones, so a driver field replaces a record field of the same
  // name. Drivers are looked up for the time of the report, not for the time of the call.
  const record = {
    ...withoutUnasked(recordOfSighting(sighting), content),
    ...region.drivers.fieldsOf(sighting.vehicle, sighting.state.report.time),
    spec_id: region.specifications.idOn(sighting.vehicle),
    geofence: { id: hub?.id, inhub: hub !== undefined },
  };
  // With `proj` holding only `geofence`, the record keeps `id` and `geofence`.
  return only
    ? Object.fromEntries(Object.entries(record).filter(([key]) => key === 'id' || only.includes(key)))
    : record;
}

const EXPORTED_COLUMNS: SheetColumns<Sighting> = {
  Vehicle: ({ vehicle }) => vehicle.plate,
  Model: ({ vehicle }) => vehicle.spec.model,
  Status: ({ state }) => state.status,
  Place: ({ state }) => addressOf(state.report),
  'Odometer (km)': ({ state }) => state.report.odometer,
};

function countBy(sightings: readonly Sighting[], keyOf: (sighting: Sighting) => string) {
  // A key appears once it is met, so a state without vehicles is absent rather than 0. The keys
  // moving, idle, moving give { moving: 2, idle: 1 }.
  const counts: Record<string, number> = {};
  for (const key of sightings.map(keyOf)) counts[key] = (counts[key] ?? 0) + 1;
  return counts;
}

export const vehicleEndpoints = [
  get(
    'vehicle/getlist',
    z.strictObject({
      ...pageQuery,
      ...selectionKeys,
      ...contentKeys,
      ...orderKeys,
      // Every vehicle has a specification, and none is switched off.
      non_empty_specid: yes,
      get_disabled_too: yes,
    }),
    signedIn((call) => {
      const { sort, msort, near, max_dist, proj } = call.query;
      // `sort` goes before `msort`, and nearness comes last, added only when both the point and
      // the distance are given.
      const orders = [...sort, ...msort, ...(near && max_dist ? [nearestFirst(near)] : [])];
      // Ordering comes before paging; the other way round, each page would be sorted only within
      // itself.
      const { page, paging } = pageOf(inOrder(selectedSightings(call), orders), call.query);
      // Looked up once for the call and shared by all records of the page.
      const hubs = hubsOf(call);
      // Spread after `listedRecordOf`, so its filter by `proj` does not touch this key. When
      // cameras are not asked for, the result is `false` and adds nothing.
      const camerasOf = ({ vehicle }: Sighting) =>
        proj.includes('auxiliary_devices') && {
          auxiliary_devices: call.region.devices.camerasOn(vehicle.id).map(({ imei }) => imei),
        };
      return ok({
        v: page.map((sighting) => ({
          ...listedRecordOf(sighting, hubs, call),
          ...camerasOf(sighting),
        })),
        paging,
      });
    }),
  ),

  get(
    'vehicle/getstatescount',
    z.strictObject({ ...selectionKeys, __read_from_secondary: yes, connection_states: yes }),
    signedIn((call) => {
      // Both counts come from the same selection, so each adds up to the same number of vehicles.
      const sightings = selectedSightings(call);
      return ok({
        states: countBy(sightings, ({ state }) => state.status.toLowerCase()),
        connection_states: call.query.connection_states && countBy(sightings, ({ connection }) => connection),
      });
    }),
  ),

  /** Over the last 24 hours. */
  get(
    'vehicle/fuel_consumed',
    z.strictObject({ ...pageQuery, ...selectionKeys, proj: idList, no_default_fields: yes }),
    signedIn((call) => {
      // The day ends at each sighting's own time. A vehicle without a fuel total counts as 0, and
      // rounding waits for the sum so that small errors do not pile up.
      const fuel = sumOf(
        selectedSightings(call),
        ({ vehicle, time }) => totalsIn(vehicle, { from: time - DAY, to: time }).fuel ?? 0,
      );
      return ok({ data: { total_fuel_consumed: rounded(fuel) } });
    }),
  ),

  /** A page of the list as a file. The sandbox sends no mail: it only tells how many vehicles that would list. */
  get(
    'vehicle/list/export',
    z.strictObject({
      ...selectionKeys,
      ...orderKeys,
      ...contentKeys,
      emails: idList.pipe(z.array(z.string().email())),
      send_email: yes,
      pnum: pageQuery.pnum.default('1'),
      psize: pageQuery.psize.default('50'),
      device_status_export: yes,
      /** Here it asks for a column. */
      drivers: yes.transform((): string[] => []),
    }),
    signedIn((call) => {
      const sightings = selectedSightings(call);
      // Returns before any ordering or paging, so `pnum` and `psize` do not affect this number.
      if (call.query.send_email) return ok({ result: { vehicles: sightings.length } });
      return tableSheet(
        'Vehicles',
        EXPORTED_COLUMNS,
        pageOf(inOrder(sightings, [...call.query.sort, ...call.query.msort]), call.query).page,
      );
    }),
  ),

  /** A dash camera goes by the id of its vehicle. */
  get(
    'camera/isonline',
    z.strictObject({ ids: idList.pipe(z.array(z.string()).min(1)) }),
    signedIn(({ region, person, query }) => {
      // An id that is not open to the caller, or whose vehicle has no dash camera, is missing from
      // the result instead of being reported as offline.
      const cameras = vehiclesOpenTo(person, region.vehicles).filter(
        ({ id, hasDashCamera }) => hasDashCamera && query.ids.includes(id),
      );
      // Read once, so that all cameras are judged at the same moment.
      const now = region.clock.now();
      return ok({
        result: Object.fromEntries(
          cameras.map((vehicle) => [vehicle.id, new Sighting(vehicle, now).isOnline]),
        ),
      });
    }),
  ),
];
