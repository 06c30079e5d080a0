/*
 * Defines the actions that change the alert state or ask for the log. Each creator turns its
 * arguments into named fields, which the reducer in `alert.ts` reads. `getAlertLogs` also starts a
 * worker, which ends with the success, the details or the failure action.
 */
import type { AlertLog } from '@/core/records/alert';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type {
  AlertLogFilters,
  AlertLogsQuery,
  AlertLogsResult,
} from '@/features/data/alertLogs/api/alertLogs';
import type { ProcessedAlert } from '../alertDataProcessor';
export type StoredAlertFilters = AlertLogFilters & { accountId?: string | null };
/**
 * Either one label or a list of picked ones, such as `[{ value: 'fuel_filled' }, { value:
 * 'fault_codes' }]`.
 */
export type AlertLabel = string | readonly { value: string }[];

/**
 * Both ends are in milliseconds, as `getLastTwoDays` makes them.
 */
export interface AlertsTime {
  startTime: number;
  endTime: number;
  timeString?: string;
}

// The log of one vehicle's alerts.

export const setAlertTypes = flatAction(
  'alert/SET_ALERT_TYPES',
  (alertTypes: Record<string, readonly string[]>) => ({ alertTypes }),
);
/**
 * The filters are merged over the stored ones, so pass only what changes. `noLoader` is not kept
 * from the last call: left out, it goes back to false.
 */
export const setAlertFilters = flatAction(
  'alert/SET_ALERT_FILTERS',
  (filters?: StoredAlertFilters, noLoader: boolean = false) => ({ filters, noLoader }),
);
export const setSelectedLabel = flatAction('alert/SET_SELECTED_LABLE', (label: AlertLabel) => ({ label }));
export const getAlertLogs = flatAction('alert/GET_ALERT_LOGS', (options: AlertLogsQuery = {}) => ({
  options,
}));
export const getAlertLogsSuccess = flatAction('alert/GET_ALERT_LOGS_SUCCESS', (alerts: AlertLogsResult) => ({
  alerts,
}));
export const getAlertLogsFailure = failureAction('alert/GET_ALERT_LOGS_FAILURE');
/**
 * Ends a fetch as the success action does, but fills `alertLogsForDetails` and leaves the log
 * itself alone.
 */
export const setAlertsForDetails = flatAction('alert/SET_ALERTS_FOR_DETAILS', (alerts: AlertLogsResult) => ({
  alerts,
}));
// The alerts screen.

/** Counts only until a period is picked. */
export const setDefaultAlertsTime = flatAction('filter/SET_DEFAULT_ALERTS_TIME', (value: AlertsTime) => ({
  value,
}));

/**
 * Also marks the period as picked, after which the default no longer replaces it.
 */
export const setAlertsFiltersTime = flatAction('filter/SET_ALERTS_FILTERS_TIME', (value: AlertsTime) => ({
  value,
}));
/**
 * Replaces the whole selection, so pass the types to keep as well.
 */
export const setAlertsFilters = flatAction('filter/SET_ALERTS_FILTERS', (filters: readonly string[]) => ({
  filters,
}));

// One alert.

export const setAlertDetails = flatAction(
  'alert/SET_ALERT_DETAILS',
  (alert: ProcessedAlert | AlertLog | null | undefined) => ({ alert }),
);
/**
 * Without a payload the related alerts become an empty list.
 */
export const getRelatedAlertsSuccess = flatAction(
  'alert/GET_RELATED_ALERTS_SUCCESS',
  (payload?: { logs: AlertLog[] }) => ({ payload }),
);
export const getRelatedAlertsFailure = flatAction(
  'alert/GET_RELATED_ALERTS_FAILURE',
  (payload?: { error?: unknown }) => ({ payload }),
);
