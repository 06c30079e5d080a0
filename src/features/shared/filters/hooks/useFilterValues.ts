import { shallowEqual, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getAtPath, type PathValue } from '@/core/store/path';
import type { Filters } from '../types';

type FilterValues<Key extends string> = { [Name in Key]: PathValue<Filters, Name> } & ('timeRange' extends Key
  ? { startTime?: number; endTime?: number }
  : unknown);

function pickFilters(filters: Filters | undefined, keys: readonly string[]): Record<string, unknown> {
  const values: Record<string, unknown> = {};
  for (const key of keys) {
    values[key] = getAtPath(filters, key);
    if (key === 'timeRange' && filters?.timeRange?.start && filters.timeRange.end) {
      values.startTime = new Date(filters.timeRange.start).getTime();
      values.endTime = new Date(filters.timeRange.end).getTime();
    }
  }
  return values;
}

/**
 * The applied filters of these keys; "timeRange" brings its bounds in milliseconds along. The record stays the same
 * object while its values do: lists fetch again when it changes.
 */
export function useFilterValues<const Key extends string>(keys: readonly Key[]): FilterValues<Key>;
export function useFilterValues(keys: readonly string[]): Record<string, unknown> {
  return useSelector(({ filters }: AppState) => pickFilters(filters, keys), shallowEqual);
}
