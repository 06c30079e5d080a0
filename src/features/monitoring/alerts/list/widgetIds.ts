/**
 * Identifies the widgets for the alert counts and the log.
 */
export const COUNTS_WIDGET = 'alerts-list/alert-counts';
export const LOG_WIDGET = 'alerts/alert-logs';
