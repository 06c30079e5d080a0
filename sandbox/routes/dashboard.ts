/*
 * Answers dashboard queries for signed-in callers, as JSON through fetch or as a spreadsheet
 * through export. Both first build an asker, the part of the world that the caller may query, and
 * hand it to evaluateQuery with the query. Export also passes a formatter that turns values into
 * local times and the caller's units. The same units map then labels the headings, so the figures
 * and their symbols agree.
 */
import { z } from 'zod';
import { columnUnitsOf } from '../dashboard/columnUnits';
import { evaluateQuery, type Format } from '../dashboard/evaluateQuery';
import { outputsOf } from '../dashboard/outputs';
import { type Query, querySchema } from '../dashboard/querySchema';
import type { Asker } from '../dashboard/selectRows';
import { type SheetColumns, tableSheet } from '../files/tableSheet';
import { fileUnitsOf } from '../requests/fileUnitsOf';
import { timeZoneOf } from '../requests/timeZoneOf';
import { post, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { localTimeText } from '../world/fleet/calendar';
import { HARDWARE_PARTS } from '../world/hardware';
import { hubsOf } from '../world/hubs';

const dashboardQuery = z.strictObject({
  account_id: z.string().optional(),
  is_alert_export: z.literal('true').optional(),
});

/**
 * The account in the query can only narrow the vehicles that are already open to the person, never
 * add to them. `accounts` and `visits` are present only for a person with `is_marsolv_user`; for
 * others the spread adds no keys at all.
 */
function askerOf(call: SignedInCall<z.output<typeof dashboardQuery>, unknown>): Asker {
  const { person, region, query } = call;
  return {
    vehicles: vehiclesOpenTo(person, region.vehicles).filter(
      ({ accountsWithAccess }) => !query.account_id || accountsWithAccess.includes(query.account_id),
    ),
    hubs: hubsOf({ region, person, accountId: query.account_id }),
    ...(person.record.is_marsolv_user && { accounts: region.accounts, visits: region.visits.all }),
    drivers: region.drivers,
    timeZone: timeZoneOf(call),
    now: region.clock.now(),
  };
}

/**
 * The dot is required, so `trip.start_time` matches but a bare `start_time` doesn't.
 */
const IS_MOMENT = /\.(start_time|end_time|timestamp)$/;

const forPeopleIn =
  (timeZone: string, units: ReturnType<typeof columnUnitsOf>): Format =>
  (value, output, vehicle) => {
    // The order matters: dates go first, other non-numbers pass through untouched, and numeric
    // moments are caught before units so that a timestamp is never converted as if it were a
    // measurement. A number without a unit, or whose unit has no `convert`, stays as it is.
    if (value instanceof Date) return localTimeText(timeZone, value.getTime());
    if (typeof value !== 'number') return value;
    if (IS_MOMENT.test(output.path)) return localTimeText(timeZone, value);
    return units.get(output.name)?.convert?.(value, vehicle) ?? value;
  };

/** Whoever asks where a stoppage was is told its address too. */
const withStoppageAddress = (query: Query): Query =>
  'alert_stoppage.location' in query.select
    ? { ...query, select: { 'alert_stoppage.address': { whole: { as: 'address' } }, ...query.select } }
    : query;

/** The store's parts belong to no vehicle, account or time, as the rows of every other table do. */
function hardwarePartsFor({ select }: Query) {
  const columns = Object.entries(select);
  // Undefined, unlike an empty output, lets the caller's `??` fall through to evaluateQuery.
  if (!columns.some(([column]) => column.startsWith('ihw_component.'))) return undefined;
  // Fields are keyed by their alias if they have one, otherwise by the full column name: a column
  // selected with `whole: { as: 'price' }` comes out as `price`.
  const output = HARDWARE_PARTS.map((part) =>
    Object.fromEntries(
      columns.map(([column, how]) => [('whole' in how && how.whole.as) || column, part.get(column)]),
    ),
  );
  return { output };
}

export const dashboardEndpoints = [
  post(
    'dashboard_apis/fetch',
    dashboardQuery,
    z.union([querySchema, z.strictObject({ queries: z.array(querySchema) })]),
    signedIn((call) => {
      const { body } = call;
      const asker = askerOf(call);
      // A list of queries gives a list of results in the same order. Only a single query can be
      // answered from the hardware parts or gain the stoppage address.
      return ok({
        result:
          'queries' in body
            ? body.queries.map((query) => evaluateQuery(query, asker))
            : (hardwarePartsFor(body) ?? evaluateQuery(withStoppageAddress(body), asker)),
      });
    }),
  ),

  post(
    'dashboard_apis/export',
    dashboardQuery,
    querySchema,
    signedIn((call) => {
      const asker = askerOf(call);
      const outputs = outputsOf(call.body, asker.drivers);
      const units = columnUnitsOf(outputs, fileUnitsOf(call, call.query.account_id));
      const { titles, output } = evaluateQuery(call.body, asker, forPeopleIn(asker.timeZone, units));
      const columns: SheetColumns<Record<string, unknown>> = {};
      // The sheet's columns are keyed by heading, and each value is a function that picks the cell
      // from a row. A title "Distance" whose unit has the symbol "km" becomes "Distance (km)"; a
      // field without a unit keeps its plain title.
      for (const [field, title] of Object.entries(titles)) {
        const unit = units.get(field);
        columns[unit ? `${title} (${unit.symbol})` : title] = (row) => row[field];
      }
      return tableSheet('Report', columns, output);
    }),
  ),
];
