import { Refusal } from '../server/refusal';
import { ALERT_KINDS, alertTypeNamed } from '../tables/alertKinds';
import { alertLog } from '../tables/alerts';
import type { Account } from '../world/accounts';
import type { DriverRegister } from '../world/driverRegister';
import { DAY, localDaysBetween } from '../world/fleet/calendar';
import type { Period } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import type { Geofence } from '../world/geofences';
import type { Visit } from '../world/visits';
import { columnAt, type QueryColumn } from './columns';
import { isConstraint, meets } from './conditions';
import type { Output } from './outputs';
import type { Condition, Query } from './querySchema';
import type { Row, Scope } from './table';

/** Who asks, and when. */
export interface Asker {
  /** The vehicles that are open to them. */
  vehicles: readonly Vehicle[];
  hubs: readonly Geofence[];
  drivers: Pick<DriverRegister, 'find'>;
  /** The accounts whose visits, engagement and usage are open to them. */
  accounts?: readonly Account[];
  visits?: readonly Visit[];
  timeZone: string;
  now: number;
}

interface Clause {
  path: string;
  column: QueryColumn;
  condition: NonNullable<Condition>;
}

const clausesOf = ({ filter }: Query): Clause[] =>
  filter
    .flatMap((group) => Object.entries(group))
    .flatMap(([path, condition]) =>
      isConstraint(condition) ? { path, column: columnAt(path), condition } : [],
    );

const USUAL_PERIOD = 30 * DAY;
const LONGEST_PERIOD = 800 * DAY;

function periodOf(clauses: readonly Clause[], now: number): Period {
  let from = Number.NEGATIVE_INFINITY;
  let to = now;
  for (const { path, column, condition } of clauses) {
    if (!column.isTime) continue;
    if (Array.isArray(condition)) throw new Refusal(400, `"${path}" takes bounds`);
    const { gt = from - 1, gte = from, lt = to, lte = to } = condition;
    from = Math.max(from, gt + 1, gte);
    to = Math.min(to, lt, lte + 1);
  }
  return { from: Number.isFinite(from) ? Math.max(from, to - LONGEST_PERIOD) : to - USUAL_PERIOD, to };
}

const ALERT_TYPE = 'alert_log.type';

/** What happens to a tank or a battery is listed only when asked for by name. */
const LOGGED_TYPES = Object.values(ALERT_KINDS)
  .map(({ type }) => type)
  .filter((type) => !/^(fuel|def|ev)_/.test(type));

/** The types that the query asks for. Failing that, a log has all of its types, and a sum those of its tables. */
function alertTypesOf(clauses: readonly Clause[], outputs: readonly Output[]): Set<unknown> {
  const asked = clauses.find(({ path }) => path === ALERT_TYPE)?.condition;
  if (Array.isArray(asked)) return new Set(asked.map(alertTypeNamed));
  const isLog = outputs.some(({ path }) => path === ALERT_TYPE);
  return new Set(isLog ? LOGGED_TYPES : outputs.flatMap(({ column }) => column.alertType ?? []));
}

/** Rows that stand for nothing but their vehicle and time. */
const blankRow = (vehicle: Vehicle, time: number): Row => ({
  vehicle,
  account: vehicle.owner,
  time,
  read: () => undefined,
});

/**
 * The rows of all tables that a query names, one after the other: tables meet in groups, not in joins. A query that
 * names none gets a row for each vehicle.
 */
export function selectRows(
  query: Query,
  outputs: readonly Output[],
  asker: Asker,
): { rows: Row[]; scope: Scope } {
  const clauses = clausesOf(query);
  const period = periodOf(clauses, asker.now);
  const days = period.from < period.to ? localDaysBetween(asker.timeZone, period.from, period.to) : [];
  const scope = { ...period, days, now: asker.now, hubs: asker.hubs, visits: asker.visits ?? [] };

  const tables = [...new Set([...outputs, ...clauses].flatMap(({ column }) => column.table ?? []))];
  const vehicles = asker.vehicles.filter((vehicle) =>
    clauses.every(
      ({ column, condition }) => !column.ofVehicle || meets(column.ofVehicle(vehicle), condition),
    ),
  );
  if (tables.length === 0) return { rows: vehicles.map((vehicle) => blankRow(vehicle, asker.now)), scope };

  const alertTypes = alertTypesOf(clauses, outputs);
  const rowClauses = clauses.filter(
    ({ path, column, condition }) =>
      !column.ofVehicle && !column.isTime && !(path === ALERT_TYPE && Array.isArray(condition)),
  );
  const isWanted = (row: Row) =>
    (row.table !== alertLog || alertTypes.size === 0 || alertTypes.has(row.read('type'))) &&
    rowClauses.every(({ column, condition }) => !column.isIn(row) || meets(column.read(row), condition));
  const gaps = outputs.some(({ fill_gap }) => fill_gap) ? days : [];

  const rows = vehicles.flatMap((vehicle) => [
    ...tables.flatMap((table) => table.rowsOf?.(vehicle, scope).filter(isWanted) ?? []),
    ...gaps.map((midnight) => blankRow(vehicle, midnight)),
  ]);
  const accountRows = (asker.accounts ?? [])
    .filter((account) =>
      clauses.every(
        ({ column, condition }) => !column.ofAccount || meets(column.ofAccount(account), condition),
      ),
    )
    .flatMap((account) =>
      tables.flatMap((table) => table.accountRowsOf?.(account, scope).filter(isWanted) ?? []),
    );
  return { rows: rows.concat(accountRows), scope };
}
