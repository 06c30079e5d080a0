import type { FilterValues, FollowedFilters } from './types';

/** The followed keys with their values. A key without a value stays: that is how a cleared filter reaches the query. */
export const pickFollowed = (keys: readonly string[], filters: FilterValues): FilterValues =>
  Object.fromEntries(keys.map((key) => [key, filters[key]]));

function periodOf({ timeRange }: FollowedFilters): FilterValues {
  if (!timeRange?.start || !timeRange.end) return {};
  return { startTime: new Date(timeRange.start).getTime(), endTime: new Date(timeRange.end).getTime() };
}

interface Comparison {
  keys: readonly string[];
  filters: FollowedFilters;
  followsPeriod: boolean;
  recorded: FilterValues | undefined;
}

/** What to fetch with, and whether it differs from what was recorded. A new list with the same members differs. */
export function compareFilters({ keys, filters, followsPeriod, recorded }: Comparison) {
  const next = { ...pickFollowed(keys, filters), ...(followsPeriod && periodOf(filters)) };
  const hasChanged = recorded
    ? Object.entries(next).some(([key, value]) => recorded[key] !== value)
    : keys.length > 0;
  return { next, hasChanged };
}
