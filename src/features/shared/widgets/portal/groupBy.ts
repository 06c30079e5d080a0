import type { GroupByConfig, GroupByOption } from '../types';

type Criteria = readonly string[];

const insertAt = (list: Criteria, index: number, value: string) => [
  ...list.slice(0, index),
  value,
  ...list.slice(index),
];

/** A fixed option sits at its own index of the options, also when it was missing. */
function placeFixed(criteria: Criteria, options: readonly GroupByOption[] = []): Criteria {
  const fixed = options.flatMap(({ value, position }, index) =>
    position === 'fixed' ? { value, index } : [],
  );
  const free: Criteria = criteria.filter((criterion) => !fixed.some(({ value }) => value === criterion));
  return fixed.reduce((list, { value, index }) => insertAt(list, index, value), free);
}

/** The newest of the earlier criteria that isn't locked makes room; if all are, the one just added goes. */
function evictOne(criteria: Criteria, options: readonly GroupByOption[] = []): Criteria {
  const isFree = (criterion: string) =>
    !options.some(({ value, deselectable }) => value === criterion && deselectable === false);
  const earlier = criteria.slice(0, -1);
  const evicted = earlier.map(isFree).lastIndexOf(true);
  return evicted < 0 ? earlier : criteria.filter((_, index) => index !== evicted);
}

/** Nothing when fewer than the minimum would be left. */
export function toggleCriterion(
  criteria: Criteria,
  criterion: string,
  config: GroupByConfig = {},
): Criteria | undefined {
  const { list, minGroupbys, maxGroupbys } = config;
  const next = criteria.includes(criterion)
    ? criteria.filter((one) => one !== criterion)
    : [...criteria, criterion];
  if (minGroupbys && next.length < minGroupbys) return undefined;
  return placeFixed(maxGroupbys && next.length > maxGroupbys ? evictOne(next, list) : next, list);
}

/** A place beyond the end is the last one. */
export function moveCriterion(
  criteria: Criteria,
  from: number,
  to: number,
  config: GroupByConfig = {},
): Criteria {
  const moved = criteria[from];
  const others = criteria.filter((_, index) => index !== from);
  return placeFixed(moved === undefined ? criteria : insertAt(others, to, moved), config.list);
}
