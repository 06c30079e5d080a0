/*
 * Answers a dashboard query: selectRows finds the rows, which are put into groups, sorted and cut
 * to one page, and the groups of that page are written out as named values. A single evaluate
 * closure, bound to the days of the selected scope, serves grouping, sorting and writing, so a day
 * means the same midnight in all three. Paging counts groups, not rows, and therefore has to
 * follow the grouping.
 */
import { pageOf } from '../requests/paging';
import { ratioOf } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';
import { isAggregate, type Output, outputOf, outputsOf, outputValue, roundedTo } from './outputs';
import type { Query } from './querySchema';
import { type Asker, selectRows } from './selectRows';
import type { Row } from './table';

type Group = readonly Row[];
type Evaluate = (output: Output, group: Group) => unknown;

function groupsOf(rows: Row[], keys: Output[], outputs: Output[], evaluate: Evaluate): Group[] {
  if (keys.length > 0) {
    // Each key is evaluated on the row alone, as a group of one. valueOf turns a Date into its
    // milliseconds, so equal days give equal texts, such as "1741631400000|v1" for a day and a
    // vehicle; a missing value joins as an empty text.
    const keyOf = (row: Row) => keys.map((key) => evaluate(key, [row])?.valueOf()).join('|');
    const groups = new Map<string, Row[]>();
    for (const row of rows) {
      const key = keyOf(row);
      const group = groups.get(key);
      if (group) group.push(row);
      else groups.set(key, [row]);
    }
    return [...groups.values()];
  }
  // Without keys or aggregates each row answers for itself; a single aggregate is enough to fold
  // all rows into one group.
  if (!outputs.some(isAggregate)) return rows.map((row) => [row]);
  // Nothing can be counted as 0, but it has no sum.
  return rows.length > 0 || outputs.some(({ count }) => count) ? [rows] : [];
}

/** Numbers and times by size, texts by the alphabet; what is missing counts as smallest. */
function compare(one: unknown, other: unknown): number {
  // A missing value on one side gives 0 - 1 = -1 or 1 - 0 = 1, and on both sides 0, so that the
  // next order key decides. Number(undefined) would be NaN and leave the order undefined.
  if (one === undefined || other === undefined)
    return Number(one !== undefined) - Number(other !== undefined);
  return typeof one === 'string' ? one.localeCompare(String(other)) : Number(one) - Number(other);
}

function sorted(
  groups: Group[],
  order: { output: Output; direction: number }[],
  evaluate: Evaluate,
): Group[] {
  // Keys are computed once for each group, before sorting, and not again in each comparison. The
  // first key that differs decides; groups equal in all keys stay in the order of their rows.
  return groups
    .map((group) => ({ group, keys: order.map(({ output }) => evaluate(output, group)) }))
    .sort((one, other) =>
      order.reduce(
        (found, { direction }, index) => found || direction * compare(one.keys[index], other.keys[index]),
        0,
      ),
    )
    .map(({ group }) => group);
}

function withSeries(row: Record<string, unknown>, { series }: Query): Record<string, unknown> {
  if (!series) return row;
  const computed = series.series_info.map(({ property: { name, round, params } }) => {
    const ratio = ratioOf(Number(row[params[0]]), Number(row[params[1]]));
    return [name, ratio === undefined ? null : roundedTo(ratio, round)];
  });
  // Computed values are spread last, so a series replaces an output of the same name.
  return { ...(series.ignore_non_series_props ? {} : row), ...Object.fromEntries(computed) };
}

const titleOf = (name: string) =>
  name.replace(/[._-]+/g, ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

/** How an answer writes a value; a file writes some of them differently. */
export type Format = (value: unknown, output: Output, vehicle: Vehicle | undefined) => unknown;

const forJson: Format = (value, { count, time_format }) => {
  if (value instanceof Date) return time_format === 'epoch' ? value.getTime() : value.toISOString();
  // Counts are 64-bit numbers in the database, which travel as text.
  return count ? String(value) : (value ?? null);
};

export function evaluateQuery(query: Query, asker: Asker, format: Format = forJson) {
  const outputs = outputsOf(query, asker.drivers);
  const { rows, scope } = selectRows(query, outputs, asker);
  const evaluate: Evaluate = (output, group) => outputValue(output, group, scope.days);
  // An output's own name wins over a path, and a name that no output has is read as a plain
  // column. Grouping by "day" thus finds the output that is called so.
  const named = (name: string) =>
    outputs.find((output) => output.name === name) ??
    outputs.find(({ path }) => path === name) ??
    outputOf(name);

  // A column that is both counted and grouped by is grouped by its plain value.
  const keys = query.group_by.map(named).map((key) => (isAggregate(key) ? outputOf(key.path) : key));
  const order = Object.entries(query.order_by).map(([name, direction]) => ({
    output: named(name),
    direction,
  }));
  const groups = sorted(groupsOf(rows, keys, outputs, evaluate), order, evaluate);

  // A limit that is missing or 0 puts all groups on one page.
  const { page, paging } = pageOf(groups, { pnum: query.pnum, psize: query.limit || groups.length });
  const output = page.map((group) => {
    const values = outputs.map((each) => [each.name, format(evaluate(each, group), each, group[0]?.vehicle)]);
    return withSeries(Object.fromEntries(values), query);
  });
  const fields = Object.keys(output[0] ?? Object.fromEntries(outputs.map(({ name }) => [name, null])));
  return {
    fields,
    output,
    titles: Object.fromEntries(fields.map((name) => [name, titleOf(name)])),
    group_by: query.group_by,
    paging,
  };
}
