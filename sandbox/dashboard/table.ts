import type { Period } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import type { Geofence } from '../world/geofences';

/** What a query is about. Tables compute the rows of this period only; it never reaches beyond now. */
export interface Scope extends Period {
  now: number;
  /** The midnights that begin the period's days, in the asker's time zone. */
  days: readonly number[];
  hubs: readonly Geofence[];
}

export interface Row {
  vehicle: Vehicle;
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
  rowsOf(vehicle: Vehicle, scope: Scope): Row[];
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
        time: timeOf(item),
        table,
        read: (column, forSum) => ((forSum && summed[column]) || columns[column])?.(item, vehicle, scope),
      })),
  };
  return table;
}
