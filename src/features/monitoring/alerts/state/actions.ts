import type { AlertLog } from '@/core/records/alert';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type {
  AlertLogFilters,
  AlertLogsQuery,
  AlertLogsResult,
} from '@/features/data/alertLogs/api/alertLogs';
import type { ProcessedAlert } from '../alertDataProcessor';
import type { AlertCountsQuery, AlertIssue, RelatedAlertsQuery } from '../api/alertRequests';

export type StoredAlertFilters = AlertLogFilters & { accountId?: string | null };
export type AlertLabel = string | readonly { value: string }[];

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
export const setAlertsForDetails = flatAction('alert/SET_ALERTS_FOR_DETAILS', (alerts: AlertLogsResult) => ({
  alerts,
}));
export const clearAlertLogsForDetails = flatAction('alert/CLEAR_ALERT_LOGS_FOR_DETAILS');

export const getAlertLogCounts = flatAction('alert/GET_ALERT_LOG_COUNTS', (options: AlertCountsQuery) => ({
  options,
}));
export const getAlertLogCountsSuccess = flatAction(
  'alert/GET_ALERT_LOG_COUNTS_SUCCESS',
  (alertCounts: unknown) => ({ alertCounts }),
);
export const getAlertLogCountsFailure = failureAction('alert/GET_ALERT_LOG_COUNTS_FAILURE');

// The alerts screen.

/** Counts only until a period is picked. */
export const setDefaultAlertsTime = flatAction('filter/SET_DEFAULT_ALERTS_TIME', (value: AlertsTime) => ({
  value,
}));

export const setAlertsFiltersTime = flatAction('filter/SET_ALERTS_FILTERS_TIME', (value: AlertsTime) => ({
  value,
}));
export const setAlertsFilters = flatAction('filter/SET_ALERTS_FILTERS', (filters: readonly string[]) => ({
  filters,
}));

// One alert.

export const setAlertDetails = flatAction(
  'alert/SET_ALERT_DETAILS',
  (alert: ProcessedAlert | AlertLog | null | undefined) => ({ alert }),
);
export const setMoreKeysInAlert = flatAction(
  'alert/SET_MORE_KEYS_IN_ALERT',
  (payload?: Record<string, unknown>) => ({ payload }),
);
export const toggleAlertDetailsWindow = flatAction(
  'alert/TOGGLE_ALERT_DETAILS_WINDOW',
  (showDetails: boolean) => ({ showDetails }),
);

export const setAlertAsResolved = flatAction('alert/SET_RESOLVED', (body: AlertIssue) => ({ body }));
export const setAlertAsResolvedSuccess = flatAction('alert/SET_RESOLVED_SUCCESS');
export const setAlertAsResolvedFailed = flatAction('alert/SET_RESOLVED_FAILED', (error: string) => ({
  error,
}));
export const toggleAlertResolveDialog = flatAction(
  'alert/TOGGLE_ALERT_RESOLVE_DIALOG',
  (payload: boolean) => ({ payload }),
);

export const getAddressForLoc = flatAction('alert/GET_ADDRESS_FOR_LOC', (lat: number, lng: number) => ({
  lat,
  lng,
}));
export const getAddressForLocSuccess = flatAction(
  'alert/GET_ADDRESS_FOR_LOC_SUCCESS',
  (address?: string) => ({ address }),
);
export const getAddressForLocFailure = failureAction('alert/GET_ADDRESS_FOR_LOC_FAILURE');

export const updateAlertLog = flatAction(
  'alert/UPDATE_ALERT_LOG',
  (alertId: string, updates: object, tempToken?: string) => ({ alertId, updates, tempToken }),
);
export const updateAlertLogSuccess = flatAction('alert/UPDATE_ALERT_LOG_SUCCESS');
export const updateAlertLogFailed = failureAction('alert/UPDATE_ALERT_LOG_FAILED');

export const getRelatedAlerts = flatAction(
  'alert/GET_RELATED_ALERTS',
  (payload: RelatedAlertsQuery & { alertId?: string }) => ({ payload }),
);
export const getRelatedAlertsSuccess = flatAction(
  'alert/GET_RELATED_ALERTS_SUCCESS',
  (payload?: { logs: AlertLog[] }) => ({ payload }),
);
export const getRelatedAlertsFailure = flatAction(
  'alert/GET_RELATED_ALERTS_FAILURE',
  (payload?: { error?: unknown }) => ({ payload }),
);

export const getVehicleForPreviewAlert = flatAction(
  'alert/GET_VEHCILE_FOR_PREVIEW_ALERT',
  (payload: { vids: string[] }) => ({ payload }),
);
export const getVehicleForPreviewAlertFailure = flatAction(
  'alert/GET_VEHCILE_FOR_PREVIEW_ALERT_FAILURE',
  (payload?: string) => ({ payload }),
);
