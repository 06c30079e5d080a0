import type { FilterValues, LocalFilter } from '../types';

/** The values of a widget's own filters; 0, false and an empty text give way to the default too. */
export const filterMapper = (
  localFilters: readonly LocalFilter[] | undefined,
  values: FilterValues,
): FilterValues =>
  Object.fromEntries(
    (localFilters ?? []).map(({ filterKey, defaultValue }) => [filterKey, values[filterKey] || defaultValue]),
  );
