import { z } from 'zod';
import { markFilters, passesMarkFilters } from '../requests/markFilters';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { yes } from '../requests/vehicleScope';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { alertTypeNamed } from '../tables/alertKinds';
import { vehiclesOpenTo } from '../world/access';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { entityRecordOf } from '../world/fleet/entityRecord';
import { isVehicleInGroups } from '../world/groups';
import { hubAround, hubsOf } from '../world/hubs';
import type { RegionWorld } from '../world/regionWorld';

/** What the log adds to an alert's own record, by type; times and durations in milliseconds. */
const LOG_FIGURES: Partial<Record<string, (alert: Alert) => object>> = {
  over_speed: ({ facts }) => ({ over_speed_duration: facts.duration, over_speed_max: facts.max_speed }),
  stoppage: ({ time, end, facts }) => ({
    stoppage_start_time: time,
    stoppage_end_time: facts.stoppage_going_on ? undefined : end,
  }),
};

/** What lasts a while has its place written out too; what a tracker reports in a moment only as the tracker does. */
const locationOf = ({ lat, lng, time, end }: Alert) =>
  end > time ? { lat, lng, latitude: lat, longitude: lng } : { lat, lng };

const logRecordOf = (alert: Alert, region: RegionWorld) => ({
  start_time: alert.time,
  end_time: alert.end,
  ...entityRecordOf(alert, region).entity_details,
  ...LOG_FIGURES[alert.type]?.(alert),
  location: locationOf(alert),
});

export const alertLogEndpoints = [
  get(
    'alertlog/logsV2/:from/:to',
    z.strictObject({
      ...pageQuery,
      ...markFilters,
      types: idList.transform((names) => names.map(alertTypeNamed)),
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
      const { from, to } = periodOf(call.params, now);
      const hubs = hubsOf(call);
      const vehicles =
        query.vehicles.length > 0
          ? vehiclesOpenTo(person, region.vehicles).filter(({ id }) => query.vehicles.includes(id))
          : vehiclesAsked({ ...call, accountId: query.accounts_with_access ?? call.accountId });
      const direction = query.sort === 'timestamp asc' ? 1 : -1;
      const alerts = vehicles
        .filter((vehicle) => isVehicleInGroups(vehicle, query.group_ids))
        .flatMap((vehicle) => alertsBetween(vehicle, from, to, now))
        .filter((alert) => isAmong(query.types, alert.type) && passesMarkFilters(alert, call))
        .filter((alert) => {
          const hub = hubAround(hubs, alert);
          return (hub || !query.inside_hub) && isAmong(query.hub_ids, hub?.id);
        })
        .sort((one, other) => direction * (one.time - other.time));
      const { page, paging } = pageOf(alerts, query);
      return ok({
        logs: page.map((alert) => logRecordOf(alert, region)),
        paging: { ...paging, total: query.no_total ? undefined : paging.total },
      });
    }),
  ),
];
