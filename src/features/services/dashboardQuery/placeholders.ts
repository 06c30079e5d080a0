/*
 * Replaces placeholders such as "<id>" in query templates with parameter values. Filters, orders
 * and whole-text selects all end in `handleFilters`, which writes an entry into a fresh group or
 * leaves it out when no value is usable. Selects are walked recursively, because an aggregation
 * can hold filters or a select of its own. Templates are shared between calls, so results are
 * built as new objects and the template must never be written to.
 */
import { isRecord } from '@/core/shared/isRecord';
import { getAtPath } from '@/core/store/path';
import type { ConditionGroup, OrderMap, QueryParameters, QueryTemplate, SelectMap } from './types';

type Members = Record<string, unknown>;

/**
 * Zero, false and an empty text count as empty too, as do a list or an object without members.
 */
const isEmpty = (value: unknown) => !value || (typeof value === 'object' && Object.keys(value).length === 0);

/**
 * Matches only when the whole text is one placeholder: "<id>" gives "id", while "<a>.<b>" and
 * "x<id>" give undefined.
 */
const placeholderName = (value: unknown) =>
  typeof value === 'string' ? /^<([^>]*)>$/.exec(value)?.[1] : undefined;

const splitText = (value: unknown) => (typeof value === 'string' ? value.split(',') : value);

/**
 * Drops members that map to undefined but keeps null and false, which are values a query can ask
 * for.
 */
const mapMembers = (record: Members, map: (value: unknown) => unknown): Members =>
  Object.fromEntries(
    Object.entries(record)
      .map(([key, value]) => [key, map(value)])
      .filter(([, value]) => value !== undefined),
  );

/** Writes the key "vehicle.tag.like" as `{ 'vehicle.tag': { like: value } }`. */
export function handleNestedFilters(key: string, group: Members, value: unknown): void {
  // The first two parts form the column path and stay together, so "vehicle.tag.like" is walked as
  // "vehicle.tag" and then "like". With "x,y" it ends as `{ 'vehicle.tag': { like: ['x', 'y'] }
  // }`.
  const parts = key.split('.');
  let level = group;
  for (const step of [parts.slice(0, 2).join('.'), ...parts.slice(2)]) {
    if (step === 'like') {
      level.like = splitText(value);
      return;
    }
    // A copy, since what stands there may be the template's own condition.
    const held = level[step];
    // Conditions already held at this step are kept, so `{ not_null: true }` gains a `like` beside
    // it.
    const next = isRecord(held) ? { ...held } : {};
    level[step] = next;
    level = next;
  }
}

/**
 * Text becomes a list, "a,b" giving ['a', 'b'], except under the name `order_by`, where "-1"
 * becomes the number -1. Objects, lists, booleans and null pass as they are, null because its
 * `typeof` is "object". Anything else, such as the number 42, gives undefined and so drops the
 * entry.
 */
function valueOfPlaceholder(name: string, parameters: QueryParameters): unknown {
  const value = getAtPath(parameters, name);
  if (typeof value === 'string') return name === 'order_by' ? Number.parseInt(value, 10) : value.split(',');
  return typeof value === 'object' || typeof value === 'boolean' ? value : undefined;
}

const LIST_OPERATORS = ['like', 'notIn'];

/** Writes one resolved entry into the group, or none when its parameter has no usable value. */
export function handleFilters(
  key: string,
  value: unknown,
  group: Members,
  parameters: QueryParameters,
): void {
  const name = placeholderName(value);
  if (name !== undefined) {
    if (key.includes('like')) {
      const given = getAtPath(parameters, name);
      // An empty value adds nothing, but conditions that the group already holds for the column
      // stay.
      if (!isEmpty(given)) handleNestedFilters(key, group, given);
      return;
    }
    const resolved = valueOfPlaceholder(name, parameters);
    if (resolved !== undefined) group[key] = resolved;
    return;
  }

  for (const operator of LIST_OPERATORS) {
    const operand = isRecord(value) ? value[operator] : undefined;
    if (typeof operand !== 'string') continue;
    // The name is looked up directly among the parameters, not as a dotted path.
    const parts = parameters[operand.replace('<', '').replace('>', '')];
    if (isEmpty(parts)) return;
    const list = splitText(parts);
    group[key] = Array.isArray(list) ? { [operator]: list } : {};
    return;
  }
  // Everything else is taken over by reference and unresolved, so a placeholder deeper inside, as
  // in `{ gte: '<a>' }`, stays as text.
  group[key] = value;
}

/** The parameter behind each bound. */
const TIME_RANGES = new Map<unknown, Readonly<Record<string, string>>>([
  ['<timeRange>', { gt: 'startTime', lt: 'endTime' }],
  ['<timeRange>.<startTime>', { gt: 'startTime' }],
  ['<timeRange>.<endTime>', { lt: 'endTime' }],
]);

export function resolveQueryFilters(
  groups: readonly ConditionGroup[] | undefined,
  parameters: QueryParameters,
): ConditionGroup[] {
  // Entries are written in the template's order, and that order counts: "vehicle.tag.like" after
  // "vehicle.tag" is merged into it, whereas a plain "vehicle.tag" coming later would replace what
  // was merged. A group that loses all its entries remains in the list as an empty object.
  return (groups ?? []).map((template) => {
    const group: Members = {};
    for (const [key, value] of Object.entries(template)) {
      // The ranges must be tried first, since "<timeRange>" also reads as an ordinary placeholder
      // and would be looked up as a parameter of that name. With only `startTime` 1 given, it
      // becomes `{ gt: 1 }`.
      const bounds = TIME_RANGES.get(value);
      if (bounds) group[key] = mapMembers(bounds, (name) => parameters[String(name)]);
      else handleFilters(key, value, group, parameters);
    }
    return group;
  });
}

/**
 * Borrows the filter rules through a throwaway group. A placeholder without a usable value writes
 * nothing, so undefined comes back; text that is no placeholder returns unchanged.
 */
function resolveText(text: string, parameters: QueryParameters): unknown {
  const group: Members = {};
  handleFilters('select', text, group, parameters);
  return group.select;
}

/** An aggregation may have conditions or a select of its own; nothing else in it is resolved. */
function resolveAggregation(aggregation: unknown, parameters: QueryParameters): unknown {
  if (!isRecord(aggregation)) return aggregation;
  const { filter, select } = aggregation;
  if (Array.isArray(filter)) return { ...aggregation, filter: resolveQueryFilters(filter, parameters) };
  return select ? { ...aggregation, select: resolveSelect(select, parameters) } : aggregation;
}

/**
 * Falsy selections become undefined, which `mapMembers` then removes, so `off: false` isn't sent.
 * In `{ fuel: { sum: { filter } } }` the record under `fuel` is a member and the one under `sum`
 * an aggregation, whose filter is resolved in turn.
 */
function resolveSelect(select: unknown, parameters: QueryParameters): unknown {
  if (!select) return undefined;
  if (typeof select === 'string') return resolveText(select, parameters);
  const resolveMember = (member: unknown) =>
    isRecord(member)
      ? mapMembers(member, (aggregation) => resolveAggregation(aggregation, parameters))
      : resolveSelect(member, parameters);
  if (Array.isArray(select)) return select.map(resolveMember);
  return isRecord(select) ? mapMembers(select, resolveMember) : select;
}

/** What a select map holds is the back end's to judge. */
const isSelectMap = (value: unknown): value is SelectMap => typeof value === 'object' && value !== null;

/**
 * Anything that resolves to no object, such as plain text or a placeholder without a value, gives
 * undefined, which is how the caller learns that the select isn't known.
 */
export function querySelectHandler(
  select: QueryTemplate['select'],
  parameters: QueryParameters,
): SelectMap | undefined {
  const resolved = resolveSelect(select, parameters);
  return isSelectMap(resolved) ? resolved : undefined;
}

/**
 * A text order is resolved like a text select, and `orderBy` isn't looked at. Otherwise a filled
 * `orderBy` replaces the whole template order, while an empty one leaves it in force.
 */
export function queryOrderByHandler(
  order: QueryTemplate['order_by'],
  parameters: QueryParameters,
): OrderMap | undefined {
  if (typeof order === 'string') return querySelectHandler(order, parameters);
  const { orderBy } = parameters;
  if (isRecord(orderBy) && !isEmpty(orderBy)) return orderBy;
  const resolved: Members = {};
  for (const [key, value] of Object.entries(order ?? {})) handleFilters(key, value, resolved, parameters);
  return resolved;
}

export function addGroupByToSelect(
  select: QueryTemplate['select'] = {},
  groupBy: readonly string[] = [],
): SelectMap | string {
  if (typeof select === 'string') return select;
  // Each grouped name must also be selected. An existing selection is kept, so `day: { per_time:
  // 'day' }` survives grouping by `day`, while a missing or false one becomes true.
  return { ...select, ...Object.fromEntries(groupBy.map((name) => [name, select[name] || true])) };
}
