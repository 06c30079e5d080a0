/*
 * Lets staff look into trackers: their raw messages, when they were attached and detached, lists
 * and counts of devices, and firmware with its upgrades. Each endpoint goes through the staff
 * check, and those about one device also look it up by the IMEI in the path. An upgrade request
 * just adds an entry to a log; its progress isn't stored but worked out from the entry's age when
 * the log is read.
 */
import { z } from 'zod';
import { forStaff } from '../requests/forStaff';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { yes, yesOrNo } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { type Answer, get, noQuery, post, type SignedInCall } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { type Device, type Fitting, fittingsOf } from '../world/devices';
import { DAY } from '../world/fleet/calendar';
import type { Period } from '../world/fleet/stretches';
import { FIRMWARE } from '../world/hardware';
import { MESSAGE_TYPES, type RawMessage, rawMessagesBack } from '../world/rawMessages';
import { deviceListQuery, deviceRecordOf, devicesAsked } from './devices';

/**
 * Takes digits alone, so a sign, a decimal point or an empty value is refused before the
 * conversion to a number.
 */
const whole = z.string().regex(/^\d+$/).transform(Number);
const text = z.string().min(1).optional();

/** Older messages are thrown away. */
const MESSAGES_KEPT = 90 * DAY;
/** A tracker takes this long to fetch and start its new firmware. */
const UPGRADE_TIME = 60_000;

/**
 * Wraps an answer so that it gets the device itself. The staff check is outermost, and an unknown
 * IMEI gives 404 without calling the answer.
 */
const aboutDevice = <Query, Body>(answer: (device: Device, call: SignedInCall<Query, Body>) => Answer) =>
  forStaff<Query, Body>((call) => {
    const device = call.region.devices.all.find(({ imei }) => imei === call.params.imei);
    return device ? answer(device, call) : fail(404, 'No such device');
  });

/**
 * The defaults are strings because they stand for what a client would have sent and are parsed in
 * the same way.
 */
const logsQuery = z.strictObject({
  psize: pageQuery.psize.default('50'),
  pnum: pageQuery.pnum.default('1'),
  fetch_result_from_multiple_sources: yes,
  from: whole.default('0'),
  until: whole.optional(),
  types: idList.pipe(z.array(z.enum(MESSAGE_TYPES))),
  topic: idList,
  last_evaluated_key: whole.optional(),
  last_t: whole.optional(),
});

/** A camera sends none. One message more than is asked for tells that more follow. */
function messagesOf(fitting: Fitting | undefined, period: Period, query: z.output<typeof logsQuery>) {
  // A device that isn't fitted to a vehicle as its tracker has nothing to show.
  if (!fitting) return [];
  // The period is cut to the time the tracker was on this vehicle: for a period of 100 to 200 and
  // a fitting from 150 on, messages are sought from 150.
  const fitted = { from: Math.max(period.from, fitting.from), to: Math.min(period.to, fitting.to) };
  // Naming no types asks for all of them.
  const types = query.types.length > 0 ? query.types : MESSAGE_TYPES;
  const messages: RawMessage[] = [];
  for (const message of rawMessagesBack(fitting.vehicle, fitted, types)) {
    if (isAmong(query.topic, message.top)) messages.push(message);
    // Stops the search as soon as the answer is settled: page 2 at 50 a page ends it at 101
    // messages, however long the period is.
    if (messages.length > query.pnum * query.psize) break;
  }
  return messages;
}

/** What the operator's staff know of their trackers and do to them. */
export const trackerEndpoints = [
  get(
    'idevice/logsV2/:imei',
    logsQuery,
    aboutDevice((device, { region, query }) => {
      const now = region.clock.now();
      // The start is held within the kept messages, and the earliest of the upper limits wins:
      // with now at 1000, until at 900 and last_t at 850, the period ends at 850.
      const period = {
        from: Math.max(query.from, now - MESSAGES_KEPT),
        to: Math.min(now, query.until ?? now, query.last_evaluated_key ?? now, query.last_t ?? now),
      };
      // The first fitting with this tracker is taken, in the order of the region's vehicles.
      const fitting = region.vehicles.flatMap(fittingsOf).find(({ tracker }) => tracker.id === device.id);
      const messages = messagesOf(fitting, period, query);
      const { page, paging } = pageOf(messages, query);
      // The time of the page's last message serves as the key for going on from there. The last
      // page has no key, which tells the client to stop.
      return ok({ logs: page, last_evaluated_key: paging.isLastPage ? undefined : { t: page.at(-1)?.t } });
    }),
  ),

  get(
    'idevice_attach_detach_logs/:from/:to',
    z.strictObject({
      vehicle_ids: idList,
      account_ids: idList,
      idevice_ids: idList,
      only_vehicle: z.literal('true'),
    }),
    forStaff(({ region, params, query }) => {
      // The upper bound comes from the parsed period, while the filter below compares the lower
      // one with the path's own value.
      const { to: until } = periodOf(params, region.clock.now());
      // No record is kept here of who fitted a tracker, so the first staff member found is named
      // for each entry.
      const fitter = region.people.find(({ record }) => record.is_marsolv_user)?.record;
      // Each fitting becomes two entries, an attachment at its start and a detachment at its end,
      // and each is then tested against the period by itself. A fitting from 10 to 50, asked for
      // up to 30, shows its attachment alone.
      const logs = region.vehicles
        .filter(({ id, owner }) => isAmong(query.vehicle_ids, id) && isAmong(query.account_ids, owner.id))
        .flatMap(fittingsOf)
        .filter(({ tracker }) => isAmong(query.idevice_ids, tracker.id))
        .flatMap(({ tracker, vehicle, from, to }) =>
          [from, to].map((timestamp) => ({
            did_attach: timestamp === from,
            idevice_imei: tracker.imei,
            vehicle_id: vehicle.id,
            user: { email: fitter?.email, username: fitter?.username },
            timestamp,
          })),
        )
        .filter(({ timestamp }) => timestamp >= Number(params.from) && timestamp <= until)
        .sort((one, other) => one.timestamp - other.timestamp);
      // Sorting upwards and then reversing puts the newest first and also turns round entries of
      // the same moment, which a downward sort would leave in their old order.
      return ok({ result: { logs: logs.reverse() } });
    }),
  ),

  get(
    'idevice/listV3',
    deviceListQuery.extend({ spec_ids: idList, get_extra_info: yes }),
    forStaff((call) => {
      const { region, query } = call;
      const vehicles = region.vehicles.filter((vehicle) =>
        isAmong(query.spec_ids, region.specifications.idOn(vehicle)),
      );
      // The spec test is skipped when no specs are asked for; otherwise devices on no vehicle
      // would be lost from the plain list.
      const found = devicesAsked(call).filter(
        ({ vehicleId }) => query.spec_ids.length === 0 || vehicles.some(({ id }) => id === vehicleId),
      );
      const { page, paging } = pageOf(found, query);
      return ok({ result: { idevices: page.map(deviceRecordOf), paging } });
    }),
  ),

  get(
    'idevice/getIdeviceAvailabilityCount',
    z.strictObject({ deployed: yesOrNo, availability_status_reasons: text, availability_stm_m66: text }),
    forStaff(({ region, query }) => {
      // The query holds the text "true" or "false", hence the comparison as strings. Without it,
      // fitted and unfitted devices both count.
      const found = region.devices.all.filter(
        ({ vehicleId }) => !query.deployed || query.deployed === String(vehicleId !== undefined),
      );
      return ok({ result: { total: found.length } });
    }),
  ),

  get(
    'idevice/mc/code/listV2',
    z.strictObject({
      controller_type: z.enum(['stm', 'm66']),
      device_type: text,
      query: text.default('*'),
      // A size of 0 asks for all.
      psize: whole,
      pnum: whole,
    }),
    forStaff(({ query: { controller_type, query, pnum, psize } }) => {
      const codes = FIRMWARE[controller_type]
        .filter((version) => matchesSearch(query, version))
        .map((version) => ({ controller_type, version }));
      // A page number of 0 is read as the first page.
      return ok({ result: psize ? pageOf(codes, { pnum: pnum || 1, psize }).page : codes });
    }),
  ),

  post(
    'idevice/:imei/upgradeV2',
    noQuery,
    z.strictObject({ controller_type: z.enum(['stm', 'm66']), version: z.string() }),
    aboutDevice(({ imei }, { region, body }) => {
      // The version must be listed for the very controller named; one known for the other
      // controller alone is refused.
      if (!FIRMWARE[body.controller_type].includes(body.version)) {
        return { ...fail(404, 'No such firmware'), msg: 'No such firmware' };
      }
      const upgrade = { imei, ...body, timestamp: region.clock.now() };
      // New entries go to the front, and the upgrade log relies on this for its newest-first
      // order.
      region.devices.upgrades.unshift(upgrade);
      return ok({ result: upgrade });
    }),
  ),

  get(
    'idevice/:imei/upgradelogslistV2',
    z.strictObject({
      ...pageQuery,
      sort: z.enum(['__lastcreatedtime desc', '__lastcreatedtime asc']),
      upgrade_status: idList.pipe(z.array(z.enum(['pending', 'success', 'aborted']))),
    }),
    aboutDevice((device, { region, query }) => {
      // An upgrade counts as done once it is at least UPGRADE_TIME old: one asked for at 0 is
      // pending at 59,999 ms and a success at 60,000.
      const doneUntil = region.clock.now() - UPGRADE_TIME;
      const logs = region.devices.upgrades
        .filter(({ imei }) => imei === device.imei)
        .map((log) => ({ ...log, upgrade_status: log.timestamp <= doneUntil ? 'success' : 'pending' }))
        .filter(({ upgrade_status }) => isAmong(query.upgrade_status, upgrade_status));
      // Reversing in place is harmless here because the filters above have made a new array; the
      // region's own list keeps its order.
      const { page, paging } = pageOf(query.sort.endsWith('asc') ? logs.reverse() : logs, query);
      return ok({ result: page, paging });
    }),
  ),
];
