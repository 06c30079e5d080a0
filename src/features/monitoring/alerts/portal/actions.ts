/*
 * Defines the plain actions with which the portal's alert features ask for work and report how it
 * went. A worker takes a request action, calls the back end and dispatches the outcome, and the
 * cases turn requests and outcomes into state. What the second argument of flatAction returns lies
 * directly on the action, so consumers read options or body from it and find a payload only where
 * one is named so.
 */
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { AlertCountsQuery, AlertIssue, RelatedAlertsQuery } from './alertRequests';

export const clearAlertLogsForDetails = flatAction('alert/CLEAR_ALERT_LOGS_FOR_DETAILS');

export const getAlertLogCounts = flatAction('alert/GET_ALERT_LOG_COUNTS', (options: AlertCountsQuery) => ({
  options,
}));

export const getAlertLogCountsSuccess = flatAction(
  'alert/GET_ALERT_LOG_COUNTS_SUCCESS',
  (alertCounts: unknown) => ({ alertCounts }),
);

export const getAlertLogCountsFailure = failureAction('alert/GET_ALERT_LOG_COUNTS_FAILURE');

/**
 * The payload is merged over the details of the shown alert, key by key. Without a payload nothing
 * changes in them.
 */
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

/**
 * Takes a finished text, unlike the failure actions that are handed the caught error. The worker
 * picks the text.
 */
export const setAlertAsResolvedFailed = flatAction('alert/SET_RESOLVED_FAILED', (error: string) => ({
  error,
}));

export const toggleAlertResolveDialog = flatAction(
  'alert/TOGGLE_ALERT_RESOLVE_DIALOG',
  (payload: boolean) => ({ payload }),
);

/**
 * Latitude comes first, and the worker passes both on in this order.
 */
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

/**
 * The alertId is not part of the query. The worker uses it to find the alert itself among the
 * related ones.
 */
export const getRelatedAlerts = flatAction(
  'alert/GET_RELATED_ALERTS',
  (payload: RelatedAlertsQuery & { alertId?: string }) => ({ payload }),
);

/**
 * A vehicle that is found comes back through setMoreKeysInAlert, as vehicleDetails.
 */
export const getVehicleForPreviewAlert = flatAction(
  'alert/GET_VEHCILE_FOR_PREVIEW_ALERT',
  (payload: { vids: string[] }) => ({ payload }),
);

export const getVehicleForPreviewAlertFailure = flatAction(
  'alert/GET_VEHCILE_FOR_PREVIEW_ALERT_FAILURE',
  (payload?: string) => ({ payload }),
);
