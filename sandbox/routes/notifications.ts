import { createHash } from 'node:crypto';
import { z } from 'zod';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { DAY } from '../world/fleet/calendar';
import { entityRecordOf } from '../world/fleet/entityRecord';
import type { RegionWorld } from '../world/regionWorld';

/** Nobody wants a push for every stop and every hard brake. */
const NOTIFIED =
  `fuel_bhara fuel_chori fuel_low_level def_bhara def_chori def_low_level dev_disconn dtc algo_output freerun
  unscheduled_driving geofence venting fcw pcw tailgating mobile_phone distracted_driving no_driver_detected lens_covered`.split(
    /\s+/,
  );

const KEPT_FOR = 7 * DAY;

const digitsOf = ({ id }: Alert) => createHash('md5').update(id).digest('hex');

function notificationOf(alert: Alert, region: RegionWorld) {
  const { type, vehicle, toldAt, facts } = alert;
  const owner = {
    vehicle_id: vehicle.id,
    account_id: vehicle.owner.id,
    account_name: vehicle.owner.display_name,
  };
  const { entity_details } = entityRecordOf(alert, region);
  return {
    not_id: digitsOf(alert).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-'),
    type: 'alert',
    subtype: type,
    ...owner,
    notificationSentAt: toldAt,
    notificationData: {
      ...entity_details,
      ...owner,
      vehicle: vehicle.plate,
      speed_max_value: facts.max_speed,
      max_speed: undefined,
    },
  };
}

const time = z.string().regex(/^\d+$/).optional();

export const notificationEndpoints = [
  get(
    'notification/get',
    z.strictObject({
      ...pageQuery,
      user_id: z.string().min(1),
      subtype: idList,
      acc_ids: idList,
      vehicle_ids: idList,
      start_time: time,
      end_time: time,
      not_id: z.string().min(1).optional(),
      sort: z.enum(['asc', 'desc']).default('desc'),
    }),
    signedIn((call) => {
      const { region, person, query } = call;
      if (query.user_id !== person.record.id)
        return fail(403, 'These are the notifications of somebody else');
      const now = region.clock.now();
      const { from, to } = periodOf(
        { from: query.start_time ?? `${now - KEPT_FOR}`, to: query.end_time ?? `${now}` },
        now,
      );
      const wanted = query.not_id?.replaceAll('-', '');
      const direction = query.sort === 'asc' ? 1 : -1;
      const alerts = vehiclesAsked(call, query.vehicle_ids)
        .filter(({ owner }) => isAmong(query.acc_ids, owner.id))
        .flatMap((vehicle) => alertsBetween(vehicle, from, to, now))
        .filter(({ type }) => NOTIFIED.includes(type) && isAmong(query.subtype, type))
        .filter((alert) => !wanted || digitsOf(alert) === wanted)
        .sort((one, other) => direction * (one.toldAt - other.toldAt));
      const { page } = pageOf(alerts, query);
      const data = page.map((alert) => notificationOf(alert, region));
      return ok({ result: { data, pageNumber: query.pnum, pageSize: query.psize, total: alerts.length } });
    }),
  ),
];
