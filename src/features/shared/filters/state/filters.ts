/*
 * Holds the applied filters and the actions that change them. Single values are written by key,
 * while initializing replaces nearly everything at once. The three uptime actions follow one
 * request: its start clears an old error, and its end stores either the data or a new error. The
 * fields lie on the action itself, not under `payload`.
 */
import type { Reducer } from '@reduxjs/toolkit';
import { flatAction } from '@/core/store/flatAction';
import type { Filters } from '../types';
import { getAlertLogFilters } from './alertLogFilters';

/** The fields of `actualValueObj` are written as well. */
export const setFilterValue = flatAction(
  'filter/SET_FILTER_VALUE',
  (key: string, value?: unknown, actualValueObj?: Filters) => ({ key, value, actualValueObj }),
);
/** Toggles one alert type in `alerts`, whatever the key; null stands for all types. */
export const setFilterAlertsValue = flatAction(
  'filter/SET_FILTER_ALERTS_VALUE',
  (key: string, value: string | null) => ({ key, value }),
);
/** Replaces all applied filters by the given ones. */
export const initializeFilters = flatAction('filter/INITIALIZE_FILTERS', (filters?: Filters) => ({
  filters,
}));
export const getUptimeFilters = flatAction('filter/GET_UPTIME_FILTERS');
export const getUptimeFiltersSuccess = flatAction(
  'filter/GET_UPTIME_FILTERS_SUCCESS',
  (data: Record<string, unknown> = {}) => ({ data }),
);
export const getUptimeFiltersFailed = flatAction('filter/GET_UPTIME_FILTERS_FAILED', (error: unknown) => ({
  error,
}));

/**
 * Returns a new list in both cases and leaves the given one as it was, as a reducer must.
 */
function toggle(list: readonly string[], item: string): string[] {
  const position = list.indexOf(item);
  return position < 0 ? [...list, item] : list.filter((_, index) => index !== position);
}

export const filtersReducer: Reducer<Filters> = (filters = { filtersInitialized: false }, action) => {
  if (setFilterValue.match(action)) {
    const { key, value, actualValueObj } = action;
    // Either false, which adds nothing when spread, or the query settings that follow from the
    // chosen alert types.
    const implied =
      key === 'selected_alert_types' &&
      Array.isArray(value) &&
      getAlertLogFilters(value, filters.currentAccountId);
    // Later spreads win: `actualValueObj` can override both the implied settings and the value
    // under `key`.
    return { ...filters, [key]: value, ...implied, ...actualValueObj };
  }
  if (setFilterAlertsValue.match(action)) {
    // After null, which means all types, toggling starts from an empty list: 'idling' then gives
    // ['idling'], not all types but that one.
    return { ...filters, alerts: action.value === null ? null : toggle(filters.alerts ?? [], action.value) };
  }
  if (initializeFilters.match(action)) {
    // Uptime filters survive unless the given filters bring their own. The flag comes last, so
    // they cannot unset it.
    return { uptimeFilters: filters.uptimeFilters ?? {}, ...action.filters, filtersInitialized: true };
  }
  // Without an error the same object is returned, so readers see no change.
  if (getUptimeFilters.match(action)) return filters.error ? { ...filters, error: undefined } : filters;
  if (getUptimeFiltersSuccess.match(action)) return { ...filters, uptimeFilters: action.data };
  if (getUptimeFiltersFailed.match(action)) return { ...filters, error: action.error };
  return filters;
};
