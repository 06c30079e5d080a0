import type { Account } from '../world/accounts';
import type { Period } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import type { Geofence } from '../world/geofences';
import type { Visit } from '../world/visits';

/** What a query is about. Tables compute the rows of this period only; it never reaches beyond now. */
export interface Scope extends Period {
  now: number;
  /** The midnights that begin the period's days, in the asker's time zone. */
  days: readonly number[];
  hubs: readonly Geofence[];
  visits: readonly Visit[];
}

export interface Row {
  /** Absent in the rows that are about an account as a whole. */
  vehicle?: Vehicle;
  account: Account;
  time: number;
  /** Rows that only stand for a vehicle or for an empty day belong to no table. */
  table?: Table;
  /** Times are dates. A sum asks with `forSum`, for the few columns that are added up in another unit. */
  read(column: string, forSum?: boolean): unknown;
}

/** A figure that can't be added up: it is worked out from the sums of a group's rows. */
export type Ratio = (sum: (column: string) => number | undefined) => number | undefined;

export interface Table {
  /** The column that tells when a row happened; a condition on it sets the query's period. */
  timeColumn: string;
  columns: ReadonlySet<string>;
  ratios: Readonly<Record<string, Ratio>>;
  /** A table has its rows either by vehicle or by account. */
  rowsOf?(vehicle: Vehicle, scope: Scope): Row[];
  accountRowsOf?(account: Account, scope: Scope): Row[];
}

export type Column<Item> = (item: Item, vehicle: Vehicle, scope: Scope) => unknown;

interface Definition<Item> {
  timeColumn: string;
  itemsOf(vehicle: Vehicle, scope: Scope): readonly Item[];
  timeOf(item: Item): number;
  /** Read only when a query asks for them. A field of a JSON column is named "data.field". */
  columns: Record<string, Column<Item>>;
  summed?: Record<string, Column<Item>>;
  ratios?: Record<string, Ratio>;
}

/** Every table has `vehicle_id`, `account_id` and its time column without naming them. */
export function defineTable<Item>(definition: Definition<Item>): Table {
  const { timeColumn, itemsOf, timeOf, summed = {}, ratios = {} } = definition;
  const columns: Record<string, Column<Item>> = {
    vehicle_id: (_, { id }) => id,
    account_id: (_, { owner }) => owner.id,
    [timeColumn]: (item) => new Date(timeOf(item)),
    ...definition.columns,
  };
  const table: Table = {
    timeColumn,
    columns: new Set([...Object.keys(columns), ...Object.keys(ratios)]),
    ratios,
    rowsOf: (vehicle, scope) =>
      itemsOf(vehicle, scope).map((item) => ({
        vehicle,
        account: vehicle.owner,
        time: timeOf(item),
        table,
        read: (column, forSum) => ((forSum && summed[column]) || columns[column])?.(item, vehicle, scope),
      })),
  };
  return table;
}

interface AccountDefinition<Item> {
  timeColumn: string;
  /** Those outside the period are dropped. */
  itemsOf(account: Account, scope: Scope): readonly Item[];
  timeOf(item: Item): number;
  columns: Record<string, (item: Item) => unknown>;
}

/** A table about accounts as a whole, with or without vehicles. It has `entity_type`, `entity_id` and its time column. */
export function defineAccountTable<Item>({
  timeColumn,
  itemsOf,
  timeOf,
  ...definition
}: AccountDefinition<Item>): Table {
  const columns: Record<string, (item: Item, account: Account) => unknown> = {
    entity_type: () => 'account_id',
    entity_id: (_, { id }) => id,
    [timeColumn]: (item) => new Date(timeOf(item)),
    ...definition.columns,
  };
  const table: Table = {
    timeColumn,
    columns: new Set(Object.keys(columns)),
    ratios: {},
    accountRowsOf: (account, scope) =>
      itemsOf(account, scope)
        .map(
          (item): Row => ({
            account,
            time: timeOf(item),
            table,
            read: (column) => columns[column]?.(item, account),
          }),
        )
        .filter(({ time }) => time >= scope.from && time < scope.to),
  };
  return table;
}
