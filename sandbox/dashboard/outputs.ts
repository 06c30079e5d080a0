/*
 * Binds the selections of a query to columns and computes their values. outputsOf makes the
 * outputs from the select, and outputValue later takes one of them with a group of rows and gives
 * a midnight, a ratio, an aggregate or a plain value. Missing values stay undefined on the way, so
 * that they are not mistaken for zeros; only a count of nothing is 0.
 */
import type { DriverRegister } from '../world/driverRegister';
import { rounded } from '../world/fleet/fixRecord';
import { sumOf } from '../world/fleet/totals';
import { columnAt, findColumn, type QueryColumn } from './columns';
import type { Aggregation, Query } from './querySchema';
import type { Row } from './table';

/** One named value of an answer's rows. */
export interface Output extends Aggregation {
  name: string;
  path: string;
  column: QueryColumn;
}

/**
 * The order is a precedence: with both sum and max set, sum is used.
 */
const AGGREGATES = ['sum', 'count', 'avg', 'max'] as const;

const aggregateOf = (aggregation: Aggregation) => AGGREGATES.find((name) => aggregation[name]);

export const isAggregate = (output: Output): boolean => Boolean(aggregateOf(output) ?? output.column.ratio);

/**
 * Without an alias the aggregate goes in front: a sum of "trip.fuel" is named "sum-trip.fuel",
 * while a plain value keeps its path.
 */
export function outputOf(path: string, aggregation: Aggregation = {}): Output {
  const aggregate = aggregateOf(aggregation);
  const name = aggregation.as ?? (aggregate ? `${aggregate}-${path}` : path);
  return { ...aggregation, name, path, column: columnAt(path) };
}

/** An output, followed by what it asks about the driver whom it names. */
function withProps(output: Output, drivers: Pick<DriverRegister, 'find'>): Output[] {
  const { column, path, props } = output;
  const name = props?.['driver.name']?.as;
  if (!name) return [output];
  // The second output has the same column except for its read, which looks up the driver by the id
  // found in the row.
  const read = (row: Row) => drivers.find(String(column.read(row)))?.name;
  return [output, { name, path, column: { ...column, read } }];
}

export function outputsOf({ select, group_by }: Query, drivers: Pick<DriverRegister, 'find'>): Output[] {
  return Object.entries(select).flatMap(([path, selection]) => {
    // The fields of a JSON column become separate outputs, so "bhl_fc.data" with the field
    // "total_dur" is looked up as the column "bhl_fc.data.total_dur".
    if ('fields' in selection) {
      return Object.entries(selection.fields).map(([field, each]) => outputOf(`${path}.${field}`, each));
    }
    // Clients repeat what they group by in the select, also where that is the name of another output.
    return group_by.includes(path) && !findColumn(path)
      ? []
      : withProps(outputOf(path, selection.whole), drivers);
  });
}

const isPresent = (value: unknown) => value !== undefined && value !== null;

/**
 * Has to run before Number, which would turn null into 0 and so lower an average.
 */
const numbersIn = (rows: readonly Row[], read: (row: Row) => unknown): number[] =>
  rows.map(read).filter(isPresent).map(Number);

const sumOrNothing = (numbers: number[]) => (numbers.length > 0 ? sumOf(numbers, Number) : undefined);

function aggregated(output: Output, rows: readonly Row[]): unknown {
  const { column } = output;
  // The column gets a function that sums another column by name over its own rows, so the ratio is
  // one of sums and not a mean of each row's ratio.
  if (column.ratio) {
    const own = rows.filter(column.isIn);
    return column.ratio((name) => sumOrNothing(numbersIn(own, (row) => row.read(name))));
  }
  const aggregate = aggregateOf(output);
  if (!aggregate) {
    const row = rows.find(column.isIn);
    return row && column.read(row);
  }
  if (aggregate === 'count') return rows.filter((row) => isPresent(column.read(row))).length;
  const numbers = numbersIn(rows, (row) => column.read(row, aggregate === 'sum'));
  // Must come before the reduce, which throws on an empty list, and before the average, which
  // would divide by zero.
  if (numbers.length === 0) return undefined;
  if (aggregate === 'max') return numbers.reduce((one, other) => Math.max(one, other));
  return sumOf(numbers, Number) / (aggregate === 'avg' ? numbers.length : 1);
}

export const roundedTo = (value: number, round: number | true | undefined): number =>
  round === undefined ? value : rounded(value, round === true ? 0 : round);

/** What a group of rows gives for an output; `days` are the midnights of the query's period. */
export function outputValue(output: Output, rows: readonly Row[], days: readonly number[]): unknown {
  // The first row speaks for its group. With midnights 0, 100 and 200, a time of 150 gives 100; a
  // time before the first midnight stands for itself. The days have to ascend for findLast to pick
  // the nearest one.
  if (output.per_time) {
    const time = rows[0]?.time ?? 0;
    return new Date(days.findLast((midnight) => midnight <= time) ?? time);
  }
  const value = aggregated(output, rows);
  // Division comes before rounding: 12345 with div 1000 and round 1 is 12.345, then 12.3.
  return typeof value === 'number' ? roundedTo(value / (output.div ?? 1), output.round) : value;
}
