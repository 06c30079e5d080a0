/*
 * Turns the faults of a filtered fleet into logs, rankings and counts. The rankings and the active
 * logs start at faultsOf, which pairs each fault with its vehicle, and then go through tally or
 * logOf. The region's clock is read once per request, and a fault counts as active while its
 * cleared time lies after that moment. The health count works on sightings instead, and the
 * history route on a single vehicle.
 */
import { z } from 'zod';
import { aboutVehicle } from '../requests/aboutVehicle';
import { type FleetFilters, filteredFleet, fleetFilters, hasHealthAsked } from '../requests/fleetFilters';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { rowsAndExport } from '../requests/rowsAndExport';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { codeStringOf, isNamedBy } from '../world/faultCatalogue';
import { DAY } from '../world/fleet/calendar';
import { type Fault, faultsRaisedIn } from '../world/fleet/faults';
import { Sighting } from '../world/fleet/sighting';
import type { Vehicle } from '../world/fleet/vehicles';

/** A fault code this young may still go away by itself. */
const GRACE_PERIOD = 10 * 60_000;

const flag = z.enum(['true', 'false']).optional();
/**
 * The limit obeys the rule for a page size but may be left out; slice(0, undefined) then keeps
 * every row.
 */
const ranked = { ...fleetFilters, __read_from_secondary: idList, limit: pageQuery.psize.optional() };

type FleetCall = SignedInCall<FleetFilters, undefined>;
type Found = Fault & { vehicle: Vehicle };

/**
 * The caller's find decides which faults of a vehicle matter, those raised in a period or those
 * active now. Severity is checked for each fault, because one vehicle can have faults of several
 * severities.
 */
const faultsOf = (call: FleetCall, find: (vehicle: Vehicle) => Fault[]): Found[] =>
  filteredFleet(call)
    .flatMap((vehicle) => find(vehicle).map((fault) => ({ ...fault, vehicle })))
    .filter(({ info }) => isAmong(call.query.code_severity, info.severity_level));

/**
 * Reads the period from the path, so it suits only routes that have :from and :to in their
 * address.
 */
function raisedIn(call: FleetCall): Found[] {
  const period = periodOf(call.params, call.region.clock.now());
  return faultsOf(call, (vehicle) => faultsRaisedIn(vehicle, period));
}

/** One fault of each kind with the number of its kind, the most frequent first. */
function tally(faults: readonly Found[], kindOf: (fault: Found) => string) {
  const kinds = new Map<string, Found & { count: number }>();
  for (const fault of faults) {
    // The count goes on from the stored entry, while the other fields come from the current fault.
    // Faults of kinds A, B, A therefore give A with count 2 and the details of its second fault,
    // and B with count 1.
    kinds.set(kindOf(fault), { ...fault, count: (kinds.get(kindOf(fault))?.count ?? 0) + 1 });
  }
  // The sort is stable, so kinds with equal counts stay in the order in which they first turned
  // up. Callers cut to their limit afterwards, which keeps the most frequent kinds.
  return [...kinds.values()].sort((one, other) => other.count - one.count);
}

const logOf = ({ info, raised, vehicle: { id, plate, owner, spec } }: Found) => ({
  type: info.code,
  fmi: info.fmi,
  mid: String(info.dtc_mid),
  description: info.description,
  timestamp: new Date(raised).toISOString(),
  vehicle_id: id,
  vehicle_tag: plate,
  account_id: owner.id,
  account_name: owner.display_name,
  manufacturer: spec.manufacturer,
  model: spec.model,
  emmission_standard: spec.emmission_standard,
});

/**
 * Makes the routes for one ranking of active faults by age. Direction 1 puts the earliest raised
 * first and -1 the latest.
 */
const activeLogs = (name: string, direction: 1 | -1) =>
  rowsAndExport(
    `livedtclogs/${name}`,
    z.strictObject({ ...ranked, in_grace_period: flag }),
    (call) => {
      const now = call.region.clock.now();
      const { in_grace_period } = call.query;
      // The flag is compared as text with the outcome of the age test: a fault raised 5 minutes
      // ago gives "true", one raised exactly 10 minutes ago gives "false", and without the flag
      // both stay. The limit must come after the sort, or it would cut off faults before their
      // rank is known.
      return faultsOf(call, (vehicle) =>
        new Sighting(vehicle, now).health.faults.filter(({ cleared }) => cleared > now),
      )
        .filter(({ raised }) => !in_grace_period || in_grace_period === String(now - raised < GRACE_PERIOD))
        .sort((one, other) => direction * (one.raised - other.raised))
        .slice(0, call.query.limit)
        .map(logOf);
    },
    {
      Vehicle: (log) => log.vehicle_tag,
      Model: (log) => log.model,
      Code: (log) => `${log.type}-${log.fmi}`,
      Description: (log) => log.description,
      Since: (log) => log.timestamp,
    },
  );

const healthCountQuery = z.strictObject({
  ...fleetFilters,
  health: idList,
  lastloc: flag,
  obd: flag,
  algo_issues: flag,
  or_filter: flag,
});

/** `or_filter` makes either of the two conditions enough. */
function isCounted(sighting: Sighting, query: z.output<typeof healthCountQuery>): boolean {
  // Unless algo_issues is "true", this alone decides, and or_filter has no effect.
  const hasHealth = hasHealthAsked(sighting, query);
  if (query.algo_issues !== 'true') return hasHealth;
  // Findings of severity 0 do not count, and a sighting without a check-up is treated as having
  // none.
  const hasFindings = sighting.health.checkUp?.findings.some(({ severity }) => severity > 0) ?? false;
  return query.or_filter === 'true' ? hasHealth || hasFindings : hasHealth && hasFindings;
}

export const faultAggregationEndpoints = [
  get(
    'vehicle/health/count',
    healthCountQuery,
    signedIn((call) => {
      const now = call.region.clock.now();
      const scores = filteredFleet(call)
        .map((vehicle) => new Sighting(vehicle, now))
        .filter((sighting) => isCounted(sighting, call.query))
        .map(({ health }) => health.score);
      // Scores 1, 2, 1 become one entry for 1 with count 2 and one for 2 with count 1. A score
      // that no counted vehicle has gets no entry at all, not a zero.
      const count = [...new Set(scores)].map((_id) => ({
        _id,
        count: scores.filter((score) => score === _id).length,
      }));
      return ok({ count });
    }),
  ),

  ...rowsAndExport(
    'aggregation/most_frequent_dtcs/:from/:to',
    z.strictObject({ ...ranked, ignored_mid: idList, man: idList }),
    (call) => {
      const { ignored_mid, man, limit } = call.query;
      // The ids in ignored_mid are texts, so dtc_mid is turned into one before the comparison. An
      // empty list ignores nothing.
      const faults = raisedIn(call).filter(
        ({ info, vehicle }) =>
          !ignored_mid.includes(String(info.dtc_mid)) && isAmong(man, vehicle.spec.manufacturer),
      );
      return tally(faults, ({ info }) => codeStringOf(info))
        .slice(0, limit)
        .map(({ info: { code, fmi, dtc_mid, description }, count }) => ({
          dtc_fault_codes_count: count,
          type: code,
          fmi,
          mid: dtc_mid,
          description,
        }));
    },
    {
      Code: (row) => `${row.type}-${row.fmi}`,
      Description: (row) => row.description,
      Count: (row) => row.dtc_fault_codes_count,
    },
  ),

  ...rowsAndExport(
    'aggregation/active_dtcs_by_dtcinfo/:from/:to',
    z.strictObject({ ...ranked, group_by: z.enum(['system', 'subsystem']) }),
    (call) => {
      const { group_by, limit } = call.query;
      const now = call.region.clock.now();
      // A fault must be raised within the period and still be active now, even if the period ended
      // long ago.
      const active = raisedIn(call).filter(({ cleared }) => cleared > now);
      // Faults without a value for the chosen field share one key, so they are counted together as
      // a kind of their own.
      return tally(active, ({ info }) => info[group_by] ?? '')
        .slice(0, limit)
        .map(({ info, count }) => ({
          dtc_count: count,
          system: info.system,
          subsystem: group_by === 'subsystem' ? info.subsystem : undefined,
        }));
    },
    { System: (row) => row.system, Subsystem: (row) => row.subsystem, Count: (row) => row.dtc_count },
  ),

  ...activeLogs('oldest_active', 1),
  ...activeLogs('latest_active', -1),

  get(
    'dtc/:code/vehicle/:vid/historyV2',
    z.strictObject({
      ...pageQuery,
      start_time: z.string().optional(),
      end_time: z.string().optional(),
      no_paging: flag,
      status: idList,
      dtc_info_with_fmi: flag,
    }),
    aboutVehicle((vehicle, { region, params, query }) => {
      const now = region.clock.now();
      // Without times the history covers the 365 days up to now. The defaults are made into texts
      // because times from the query are texts too.
      const { start_time = String(now - 365 * DAY), end_time = String(now) } = query;
      // Status is 1 for a fault that is still active and 0 for one that is cleared. It exists only
      // after the mapping, so its filter has to follow. Reversing before the paging makes the
      // first page start with the last fault that faultsRaisedIn gave.
      const logs = faultsRaisedIn(vehicle, periodOf({ from: start_time, to: end_time }, now))
        .filter(({ info }) => isNamedBy(info, params.code ?? ''))
        .map((fault) => ({ ...logOf({ ...fault, vehicle }), status: Number(fault.cleared > now) }))
        .filter(({ status }) => isAmong(query.status, status))
        .reverse();
      const { page, paging } = pageOf(logs, query);
      // With no_paging all logs go out and the paging field is left out.
      return ok(query.no_paging === 'true' ? { dtc_log: logs } : { dtc_log: page, paging });
    }),
  ),
];
