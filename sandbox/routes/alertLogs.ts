/*
 * Serves the alert log: paged lists of alerts, counts of them by type, and two posts that put
 * notes on a single alert. The reading routes settle which vehicles the caller may see, take their
 * alerts for a period, filter by type and then shape or count what remains. The posts merge their
 * fields into the region's alertMarks, which they share, and answer with the alert's log record,
 * in the same shape as the lists use.
 */
import { z } from 'zod';
import { aboutAlert } from '../requests/aboutAlert';
import { aboutVehicle } from '../requests/aboutVehicle';
import { markFilters, passesMarkFilters } from '../requests/markFilters';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { yes, yesOrNo } from '../requests/vehicleScope';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, noQuery, post, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { alertTypeNamed } from '../tables/alertKinds';
import { vehiclesOpenTo } from '../world/access';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { entityRecordOf } from '../world/fleet/entityRecord';
import type { Vehicle } from '../world/fleet/vehicles';
import { isVehicleInGroups } from '../world/groups';
import { hubAround, hubsOf } from '../world/hubs';
import type { RegionWorld } from '../world/regionWorld';

/** What the log adds to an alert's own record, by type; times and durations in milliseconds. */
const LOG_FIGURES: Partial<Record<string, (alert: Alert) => object>> = {
  over_speed: ({ facts }) => ({ over_speed_duration: facts.duration, over_speed_max: facts.max_speed }),
  // While the stoppage is still going on its end is undefined, and so the key is missing from the
  // JSON instead of showing a time that isn't final.
  stoppage: ({ time, end, facts }) => ({
    stoppage_start_time: time,
    stoppage_end_time: facts.stoppage_going_on ? undefined : end,
  }),
};

/** What lasts a while has its place written out too; what a tracker reports in a moment only as the tracker does. */
const locationOf = ({ lat, lng, time, end }: Alert) =>
  end > time ? { lat, lng, latitude: lat, longitude: lng } : { lat, lng };

/**
 * The order of the spreads matters, as later keys replace earlier ones: the figures by type win
 * over the entity's details, and the location wins over both.
 */
const logRecordOf = (alert: Alert, region: RegionWorld) => ({
  start_time: alert.time,
  end_time: alert.end,
  ...entityRecordOf(alert, region).entity_details,
  ...LOG_FIGURES[alert.type]?.(alert),
  location: locationOf(alert),
});

/**
 * Names are translated to alert types while the query is parsed, so the handlers can compare them
 * directly with an alert's type. An absent key gives an empty list, which lets all types pass.
 */
const typeList = idList.transform((names) => names.map(alertTypeNamed));

/** The earliest first. */
function alertsOf(
  vehicle: Vehicle,
  span: { from?: string; to?: string },
  types: readonly string[],
  { clock }: RegionWorld,
) {
  // The filter below makes a new array, so neither the sort here nor a caller that reverses the
  // result touches what alertsBetween returned.
  const { from, to } = periodOf(span, clock.now());
  return alertsBetween(vehicle, from, to, clock.now())
    .filter(({ type }) => isAmong(types, type))
    .sort((one, other) => one.time - other.time);
}

/**
 * A type without alerts has no key at all, not a zero: two idlings and a stoppage give idling 2
 * and stoppage 1.
 */
function countByType(alerts: readonly Alert[]) {
  const counts: Record<string, number> = {};
  for (const { type } of alerts) counts[type] = (counts[type] ?? 0) + 1;
  return counts;
}

/** Notes fields on an alert, and answers with its record. */
function note(alert: Alert, fields: object, region: RegionWorld) {
  // Fields noted earlier stay unless the new ones have the same name. A post to the issue route
  // puts its whole body, less alert_id, under the one key issue, so a second issue replaces the
  // first entirely, while other marks remain.
  region.alertMarks.set(alert.id, { ...region.alertMarks.get(alert.id), ...fields });
  return ok({ result: logRecordOf(alert, region) });
}

export const alertLogEndpoints = [
  get(
    'alertlog/logsV2/:from/:to',
    z.strictObject({
      ...pageQuery,
      ...markFilters,
      types: typeList,
      vehicles: idList,
      group_ids: idList,
      inside_hub: yes,
      hub_ids: idList,
      accounts_with_access: z.string().optional(),
      sort: z.enum(['timestamp asc', 'timestamp desc']),
      no_total: yes,
      // Every record tells these anyway.
      show_group: yes,
      show_account_info: yes,
      show_driver_name: yes,
      show_resolved_status: yes,
      show_sent_alerts: yes,
      slice_start_end_logs: yes,
      is_skewered: yes,
    }),
    signedIn((call) => {
      const { region, person, query } = call;
      const now = region.clock.now();
      // The vehicles, hubs and alerts below are all worked out for this one period and this one
      // reading of the clock.
      const { from, to } = periodOf(call.params, now);
      const hubs = hubsOf(call);
      // Vehicles named by id are looked for among all that are open to the caller, whatever the
      // account. Otherwise the account in accounts_with_access takes the place of the call's own;
      // vehiclesAsked still starts from the vehicles open to the caller, so naming an account
      // can't widen access.
      const vehicles =
        query.vehicles.length > 0
          ? vehiclesOpenTo(person, region.vehicles).filter(({ id }) => query.vehicles.includes(id))
          : vehiclesAsked({ ...call, accountId: query.accounts_with_access ?? call.accountId });
      // With times 5 and 8 the difference is -3: ascending keeps the 5 first, and descending turns
      // it into 3, which puts the 8 first.
      const direction = query.sort === 'timestamp asc' ? 1 : -1;
      const alerts = vehicles
        .filter((vehicle) => isVehicleInGroups(vehicle, query.group_ids))
        .flatMap((vehicle) => alertsBetween(vehicle, from, to, now))
        .filter((alert) => isAmong(query.types, alert.type) && passesMarkFilters(alert, call))
        .filter((alert) => {
          // An alert outside the hubs has no hub. It passes only if neither inside_hub nor hub_ids
          // is given, since an undefined id is never among the ids asked for.
          const hub = hubAround(hubs, alert);
          return (hub || !query.inside_hub) && isAmong(query.hub_ids, hub?.id);
        })
        .sort((one, other) => direction * (one.time - other.time));
      // Paging comes before the records are built, so only the alerts of the asked page are turned
      // into records.
      const { page, paging } = pageOf(alerts, query);
      return ok({
        logs: page.map((alert) => logRecordOf(alert, region)),
        paging: { ...paging, total: query.no_total ? undefined : paging.total },
      });
    }),
  ),

  get(
    'alertlog/logsV2/:from/:to/count',
    z.strictObject({ ...pageQuery, types: typeList, vehicles: idList }),
    signedIn((call) => {
      // The page keys are accepted but not used: the count covers the whole period.
      const { params, query, region } = call;
      const alerts = vehiclesAsked(call, query.vehicles).flatMap((vehicle) =>
        alertsOf(vehicle, params, query.types, region),
      );
      return ok({ result: countByType(alerts) });
    }),
  ),

  get(
    'alertlog/:vid/:from/:to',
    z.strictObject({ no_paging: yes, types: typeList, get_actual_idiling_start_duration: yesOrNo }),
    aboutVehicle((vehicle, { params, query, region }) =>
      ok({ alertLogSummary: countByType(alertsOf(vehicle, params, query.types, region)) }),
    ),
  ),

  // Clients ask for this path with a double slash.
  get(
    '/alertlog/related/:vid',
    z.strictObject({
      ...pageQuery,
      start_time: z.string(),
      end_time: z.string(),
      types: typeList,
      sort: z.enum(['asc', 'desc']).optional(),
    }),
    aboutVehicle((vehicle, { query, region }) => {
      // They come earliest first, which is also the order when sort is absent; only desc turns
      // them round, and it must do so before the page is cut.
      const alerts = alertsOf(vehicle, { from: query.start_time, to: query.end_time }, query.types, region);
      const { page } = pageOf(query.sort === 'desc' ? alerts.reverse() : alerts, query);
      return ok({ result: page.map((alert) => logRecordOf(alert, region)) });
    }),
  ),

  post(
    'alertlog/issue/update/:id',
    noQuery,
    z.object({ alert_id: z.string() }).passthrough(),
    aboutAlert((alert, { body: { alert_id: _, ...issue }, region }) => note(alert, { issue }, region)),
  ),

  post(
    'alertlog/:id/updateV2',
    z.strictObject({ temp_token: z.string().optional() }),
    z.record(z.unknown()),
    aboutAlert((alert, { body, region }) => note(alert, body, region)),
  ),
];
